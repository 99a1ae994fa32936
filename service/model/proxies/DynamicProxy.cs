/*
 * Sets the contract for objects that hand each access to a method returning success and, for reads
 * and calls, a result. A write enters through TrySetMemberInternal, which asks TypeHelper whether
 * the name is an event and picks TrySetEvent or TrySetMember. KolDefaultDynamicProxy answers with
 * success and null, so a subclass overrides only what it needs.
 */
using System.Reflection;

namespace DynamicProxyImplementation;

/// <summary>The base of objects whose accessors tell about themselves.</summary>
public abstract class DynamicProxy : IDisposable
{
    ~DynamicProxy() => Dispose(false);

    public virtual void Dispose()
    {
        Dispose(true);
        // Without this the finalizer would later run Dispose(false) on an object that is already
        // disposed.
        GC.SuppressFinalize(this);
    }

    public abstract bool TryInvokeMember(Type interfaceType, string name, object[] args, out object result);
    public abstract bool TrySetMember(object owner, Type interfaceType, string name, object value);
    public abstract bool TryGetMember(object owner, Type interfaceType, string name, out object result);
    public abstract bool TrySetEvent(object owner, Type interfaceType, string name, object value);

    protected virtual void Dispose(bool disposing) { }

    /// <summary>Events are set in their own way.</summary>
    public bool TrySetMemberInternal(object owner, Type interfaceType, string name, object value) =>
        TypeHelper.HasEvent(interfaceType, name) ? TrySetEvent(owner, interfaceType, name, value) : TrySetMember(owner, interfaceType, name, value);

    /// <summary>
    /// Finds public properties only and gives null when none has the name.
    /// </summary>
    public static PropertyInfo GetProperty(Type type, string name) => type.GetProperty(name);
}

/// <summary>Nobody listens.</summary>
public class KolDefaultDynamicProxy : DynamicProxy
{
    public override bool TryInvokeMember(Type interfaceType, string name, object[] args, out object result) => Nothing(out result);
    public override bool TrySetMember(object owner, Type interfaceType, string name, object value) => true;
    public override bool TryGetMember(object owner, Type interfaceType, string name, out object result) => Nothing(out result);
    public override bool TrySetEvent(object owner, Type interfaceType, string name, object value) => true;

    static bool Nothing(out object result)
    {
        result = null;
        return true;
    }
}
