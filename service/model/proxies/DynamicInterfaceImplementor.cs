using System.Reflection;
using System.Reflection.Emit;

namespace DynamicProxyImplementation;

/// <summary>Writes a class whose accessors tell their proxy of each read and write. Only properties are implemented.</summary>
public class DynamicInterfaceImplementor : IDynamicInterfaceImplementor
{
    const MethodAttributes Accessor = MethodAttributes.Public | MethodAttributes.Virtual | MethodAttributes.HideBySig | MethodAttributes.SpecialName;

    /// <summary>Reads of these are never told: they are how proxies tell.</summary>
    static readonly Type[] IGNORE_PROPERTY_TYPES = [typeof(KolDataAccessMonitor), typeof(KolUserGameData)];

    static readonly MethodInfo typeFromHandle = typeof(Type).GetMethod(nameof(Type.GetTypeFromHandle));
    static readonly MethodInfo tryGetMember = typeof(DynamicProxy).GetMethod(nameof(DynamicProxy.TryGetMember));
    static readonly MethodInfo trySetMember = typeof(DynamicProxy).GetMethod(nameof(DynamicProxy.TrySetMemberInternal));

    readonly ModuleBuilder module = AssemblyBuilder.DefineDynamicAssembly(new AssemblyName(nameof(DynamicInterfaceImplementor)), AssemblyBuilderAccess.Run).DefineDynamicModule(Guid.NewGuid().ToString("N"));
    readonly Dictionary<string, Type> dynamicTypes = [];
    readonly Lock dynamicTypeEmitSyncRoot = new();

    public Type FindType(Type interfaceType, IEnumerable<Type> classTypes) => throw new NotImplementedException("Classes are written, not found.");

    /// <param name="interfaceType">An interface, or an abstract class that derives from the base itself.</param>
    public Type CreateType(Type interfaceType, Type dynamicProxyBaseType)
    {
        ArgumentNullException.ThrowIfNull(interfaceType);
        ArgumentNullException.ThrowIfNull(dynamicProxyBaseType);
        if (!typeof(DynamicProxy).IsAssignableFrom(dynamicProxyBaseType)) throw new ArgumentException("dynamicProxyType must be a child of DynamicProxy");
        var name = $"{nameof(DynamicInterfaceImplementor)}+{interfaceType.FullName}";
        lock (dynamicTypeEmitSyncRoot)
            return dynamicTypes.TryGetValue(name, out var known) ? known : dynamicTypes[name] = Write(name, interfaceType, dynamicProxyBaseType);
    }

    Type Write(string name, Type interfaceType, Type proxy)
    {
        var parent = interfaceType.IsInterface ? proxy : interfaceType;
        var type = module.DefineType(name, TypeAttributes.Public | TypeAttributes.Class, parent, interfaceType.IsInterface ? [interfaceType] : []);
        CopyAttributes(interfaceType, type.SetCustomAttribute);
        foreach (var constructor in parent.GetConstructors(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)) WriteConstructor(type, constructor);
        HashSet<string> written = [];
        foreach (var declaring in interfaceType.GetInterfaces().Prepend(interfaceType).Where(declaring => declaring.IsInterface && declaring != typeof(IDisposable) && interfaceType.IsInterface))
            foreach (var property in declaring.GetProperties())
                WriteProperty(type, property, written.Add(property.Name) ? declaring
                    : throw new ArgumentException($"Error in interface {declaring}! Property name '{property.Name}' already used in other child interface!"));
        if (!interfaceType.IsInterface)
            foreach (var property in interfaceType.GetProperties().Where(property => (property.GetMethod ?? property.SetMethod)!.IsAbstract)) WriteProperty(type, property, property.DeclaringType);
        return type.CreateType();
    }

    static void WriteConstructor(TypeBuilder type, ConstructorInfo parent)
    {
        var parameters = parent.GetParameters();
        if (parameters.Length > 0 && parameters[^1].IsDefined(typeof(ParamArrayAttribute))) throw new InvalidOperationException("Variadic constructors are not supported");
        var constructor = type.DefineConstructor(MethodAttributes.Public, parent.CallingConvention, Array.ConvertAll(parameters, parameter => parameter.ParameterType));
        var code = constructor.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        for (var i = 0; i < parameters.Length; i++)
        {
            var parameter = constructor.DefineParameter(i + 1, parameters[i].Attributes, parameters[i].Name);
            if (parameters[i].HasDefaultValue) parameter.SetConstant(parameters[i].RawDefaultValue);
            code.Emit(OpCodes.Ldarg, i + 1);
        }
        code.Emit(OpCodes.Call, parent);
        code.Emit(OpCodes.Ret);
    }

    static void WriteProperty(TypeBuilder type, PropertyInfo declared, Type declaring)
    {
        if (declaring.IsInterface && declared.GetMethod is { IsAbstract: false })
            Console.WriteLine($"Interface default method of property '{declared.Name}' will not be called. Use extension method instead.");
        var field = type.DefineField("_" + declared.Name, declared.PropertyType, FieldAttributes.Private);
        var property = type.DefineProperty(declared.Name, declared.Attributes, declared.PropertyType, null);
        CopyAttributes(declared, property.SetCustomAttribute);
        var tells = !IGNORE_PROPERTY_TYPES.Any(ignored => ignored.IsAssignableFrom(declared.PropertyType));
        if (declared.GetMethod is { } get) property.SetGetMethod(WriteGetter(type, get, field, declaring, tells ? declared.Name : null));
        if (declared.SetMethod is { } set) property.SetSetMethod(WriteSetter(type, set, field, declaring, tells ? declared.Name : null));
    }

    static MethodBuilder WriteGetter(TypeBuilder type, MethodInfo declared, FieldInfo field, Type declaring, string told)
    {
        var getter = type.DefineMethod(declared.Name, Accessor, field.FieldType, []);
        CopyAttributes(declared, getter.SetCustomAttribute);
        var code = getter.GetILGenerator();
        if (told is not null)
        {
            var result = code.DeclareLocal(typeof(object));
            Tell(code, declaring, told);
            code.Emit(OpCodes.Ldloca, result);
            code.Emit(OpCodes.Callvirt, tryGetMember);
            code.Emit(OpCodes.Pop);
        }
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldfld, field);
        code.Emit(OpCodes.Ret);
        if (declaring.IsInterface) type.DefineMethodOverride(getter, declared);
        return getter;
    }

    static MethodBuilder WriteSetter(TypeBuilder type, MethodInfo declared, FieldInfo field, Type declaring, string told)
    {
        var setter = type.DefineMethod(declared.Name, Accessor, typeof(void), [field.FieldType]);
        CopyAttributes(declared, setter.SetCustomAttribute);
        var code = setter.GetILGenerator();
        if (told is not null)
        {
            Tell(code, declaring, told);
            code.Emit(OpCodes.Ldarg_1);
            if (field.FieldType.IsValueType) code.Emit(OpCodes.Box, field.FieldType);
            code.Emit(OpCodes.Call, trySetMember);
            code.Emit(OpCodes.Pop);
        }
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldarg_1);
        code.Emit(OpCodes.Stfld, field);
        code.Emit(OpCodes.Ret);
        if (declaring.IsInterface) type.DefineMethodOverride(setter, declared);
        return setter;
    }

    /// <summary>The proxy, the owner, the declaring type and the name.</summary>
    static void Tell(ILGenerator code, Type declaring, string name)
    {
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldarg_0);
        code.Emit(OpCodes.Ldtoken, declaring);
        code.Emit(OpCodes.Call, typeFromHandle);
        code.Emit(OpCodes.Ldstr, name);
    }

    static void CopyAttributes(MemberInfo from, Action<CustomAttributeBuilder> add)
    {
        // What the compiler notes for itself means nothing here, and may not be reachable.
        foreach (var attribute in from.GetCustomAttributesData().Where(attribute => attribute.AttributeType.IsVisible && attribute.AttributeType.Namespace != "System.Runtime.CompilerServices"))
        {
            CustomAttributeNamedArgument[] properties = [.. attribute.NamedArguments.Where(argument => !argument.IsField)];
            CustomAttributeNamedArgument[] fields = [.. attribute.NamedArguments.Where(argument => argument.IsField)];
            add(new CustomAttributeBuilder(attribute.Constructor, [.. attribute.ConstructorArguments.Select(argument => argument.Value)],
                Array.ConvertAll(properties, argument => (PropertyInfo)argument.MemberInfo), Array.ConvertAll(properties, argument => argument.TypedValue.Value),
                Array.ConvertAll(fields, argument => (FieldInfo)argument.MemberInfo), Array.ConvertAll(fields, argument => argument.TypedValue.Value)));
        }
    }
}
