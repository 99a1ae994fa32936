/*
 * Checks the classes that DynamicProxyFactory and DynamicInterfaceImplementor generate for
 * interfaces, and the reflection helpers beside them. A generated class derives from the given
 * proxy class and reports property access to TryGetMember and TrySetMember, which NotingProxy
 * writes down in Told for the tests to compare.
 */
using System.Linq.Expressions;
using System.Reflection;
using DynamicProxyImplementation;
using KOL.Base;

namespace Tests;

public interface IPet
{
    [Field("n")] string Name { get; set; }
}

public interface IDragon : IPet, IDisposable
{
    int Heads { get; set; }
    KolDataAccessMonitor Monitor { get; set; }
}

/// <summary>
/// Redeclaring Name gives this interface two properties of one name, which CreateType must reject.
/// </summary>
public interface ITwin : IPet
{
    new string Name { get; set; }
}

/// <summary>Notes what it is told.</summary>
public class NotingProxy(string owner) : KolDefaultDynamicProxy
{
    public string Told { get; private set; } = owner;

    public override bool TryGetMember(object owner, Type interfaceType, string name, out object result)
    {
        Told += $" {interfaceType.Name}.{name}";
        return base.TryGetMember(owner, interfaceType, name, out result);
    }

    public override bool TrySetMember(object owner, Type interfaceType, string name, object value)
    {
        Told += $" {name}={value}";
        // Nothing is stored here and the base isn't called, yet the test reads 3 and Ash back: the
        // values are held outside this override.
        return true;
    }
}

/// <summary>Classes that are written while the program runs.</summary>
public class ServiceProxyTests
{
    static readonly DynamicProxyFactory<NotingProxy> factory = new([typeof(IDragon)]);

    [Fact]
    public void AccessorsTellTheirProxy()
    {
        var dragon = factory.Create<IDragon>("Mira:");
        dragon.Heads = 3;
        dragon.Name = "Ash";
        dragon.Monitor = null;
        Assert.Equal((3, "Ash"), (dragon.Heads, dragon.Name));
        // Reads name the interface that declares the property, hence IPet for Name. Setting
        // Monitor leaves no trace, so it bypasses TrySetMember.
        Assert.Equal("Mira: Heads=3 Name=Ash IDragon.Heads IPet.Name", ((NotingProxy)dragon).Told);
        Assert.Equal("n", dragon.GetType().GetProperty("Name")!.GetCustomAttribute<FieldAttribute>()!.Name);
        Assert.Same(dragon.GetType(), factory.GetImplementationType(dragon.GetType()));
    }

    [Fact]
    public void WhatCantBeWrittenSaysWhy()
    {
        var implementor = new DynamicInterfaceImplementor();
        // The same pair of types must give the same class, not a second one.
        Assert.Same(implementor.CreateType(typeof(IPet), typeof(NotingProxy)), implementor.CreateType(typeof(IPet), typeof(NotingProxy)));
        Assert.Contains("Property name 'Name' already used", Assert.Throws<ArgumentException>(() => implementor.CreateType(typeof(ITwin), typeof(NotingProxy))).Message);
        Assert.Throws<ArgumentException>(() => implementor.CreateType(typeof(IPet), typeof(string)));
    }

    [Fact]
    public void TypesAreAskedOnceAndWell()
    {
        // Open generic types match their closed forms, and a type counts as its own subclass,
        // unlike with Type.IsSubclassOf.
        Assert.True(TypeHelper.IsSubclassOf(typeof(Sample.Potion), typeof(KolStackableItem<>)) && TypeHelper.IsSubclassOf(typeof(string), typeof(string)));
        Assert.True(TypeHelper.IsImplementingInterface(typeof(List<int>), typeof(IEnumerable<>)) && !TypeHelper.IsImplementingInterface(typeof(int), typeof(IEnumerable<>)));
        Assert.Equal(typeof(int), TypeHelper.GetMethodInfo(typeof(Math), "Abs", [-1]).ReturnType);
        // The array holds a single null, which gives the number of arguments but no type to choose
        // an overload of Abs by.
        Assert.Throws<AmbiguousMatchException>(() => TypeHelper.GetMethodInfo(typeof(Math), "Abs", new Type[1]));
        // Reflection on an interface doesn't return inherited properties by itself, so IPet is
        // named to find Name.
        Assert.Equal(typeof(IPet), TypeHelper.GetPropertyInfo(typeof(IDragon), "IPet", "Name").DeclaringType);
        // Returning object boxes the int, so the call sits inside a conversion that the helper has
        // to look through.
        Expression<Func<object>> call = () => Math.Abs(-1);
        Assert.Equal("Abs", ExpressionHelper.GetMethodCallExpressionMethodInfo(call).Name);
    }
}
