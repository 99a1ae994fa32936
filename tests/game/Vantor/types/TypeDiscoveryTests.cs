using System.Reflection.Emit;
using KOL.Base;

public class TypeDiscoveryTests
{
    interface IService { }
    interface IAuthService : IService { }
    abstract class BaseService : IService { }
    class AuthService : BaseService, IAuthService { }
    class MockAuthService : IAuthService { }
    class PlainService : IService { }
    class Numbers : List<int> { }

    [Fact]
    public void FindsOnlyConcreteClasses()
    {
        Assert.Equal([typeof(AuthService)], InterfaceImplementationFinder.FindImplementingTypes<BaseService>());
        var error = Assert.Throws<ArgumentException>(() => InterfaceImplementationFinder.FindImplementingTypes<Numbers>());
        Assert.Contains(typeof(Numbers).FullName, error.Message);
    }

    [Fact]
    public void PairsServicesWithTheirClasses()
    {
        InheritType[] expected = [new(typeof(IAuthService), typeof(AuthService)), new(typeof(PlainService), typeof(PlainService))];
        Assert.Equal(expected, Utility.GetInheritClassTypesWithInterface<IService>("SERVICE"));
        Assert.Throws<ArgumentOutOfRangeException>(() => Utility.GetInheritClassTypesWithInterface<IService>("Auth"));
    }

    [Theory]
    [InlineData(typeof(List<>), typeof(Numbers), true)]
    [InlineData(typeof(IEnumerable<>), typeof(Numbers), true)]
    [InlineData(typeof(List<>), typeof(PlainService), false)]
    [InlineData(typeof(IService), typeof(AuthService), true)]
    [InlineData(typeof(AuthService), typeof(IService), false)]
    public void AssignabilityKnowsOpenGenerics(Type super, Type target, bool expected) =>
        Assert.Equal(expected, Utility.IsAssignableFrom(super, target));

    [Fact]
    public void ReadsWhatLoadsOfABrokenModule()
    {
        var assembly = AssemblyBuilder.DefineDynamicAssembly(new("Broken"), AssemblyBuilderAccess.Run);
        var module = assembly.DefineDynamicModule("Broken");
        var good = module.DefineType("Good").CreateType();
        module.DefineType("Unfinished");

        var index = AssemblyUtil.AddAssembly(assembly);
        Assert.Equal([good], AssemblyUtil.GetTypesInAssembly(index));
        Assert.Equal((index, index + 1), (AssemblyUtil.AddAssembly(assembly), AssemblyUtil.GetAssemblyCount()));
    }

    [Fact]
    public void AddedTypesGoToTheirOwnLists()
    {
        var all = AssemblyUtil.GetAllTypes();
        var index = AssemblyUtil.AddAssembly(typeof(Numbers).Assembly);
        var ofModule = AssemblyUtil.GetTypesInAssembly(index);

        AssemblyUtil.AddTypes([typeof(Numbers)]);
        Assert.Equal([.. all, typeof(Numbers)], AssemblyUtil.GetAllTypes());
        Assert.Same(ofModule, AssemblyUtil.GetTypesInAssembly(index));

        AssemblyUtil.AddAssemblies([typeof(Numbers)]);
        Assert.Equal([.. ofModule, typeof(Numbers)], AssemblyUtil.GetTypesInAssembly(index));
        Assert.Equal(all.Length + 1, AssemblyUtil.GetAllTypes().Length);
    }
}
