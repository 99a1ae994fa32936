using qo;

namespace Tests;

public class DataImplCodeGenTests
{
    abstract class Purse;
    interface IPurse;
    interface IBag<T>;

    static FieldSchema Gold() => new() { propertyName = "Gold", PropertyType = typeof(long), AttributeName = "Field", AttributeValue = "g" };

    [Theory]
    [InlineData(typeof(int[,]), "int[,]")]
    [InlineData(typeof(string[]), "string[]")]
    [InlineData(typeof(Dictionary<string, List<Purse>>), "Dictionary<string, List<Purse>>")]
    public void TypesAreWrittenAsInCode(Type type, string text) => Assert.Equal(text, DataImplCodeGen.TypeParser(type));

    [Fact]
    public void AClassReportsItsProperties()
    {
        var schema = new ClassSchema { Owner_ClassType = typeof(Purse), Namespace = "Data", IsContainsCollection = true };
        schema.FieldSchemaDatas.Add("Gold", Gold());
        schema.FieldSchemaDatas.Add("Owner", new FieldSchema { propertyName = "Owner", PropertyType = typeof(string), IsGetVirtual = true, IsSetVirtual = true });
        Assert.Equal("""
            using System.Collections.Generic;

            namespace Data
            {
                public class Purse_Impl : Purse
                {
                    private long _gold;
                    [Field("g")]
                    public override long Gold
                    {
                        get
                        {
                            TryGetMember(this, typeof(Purse), "Gold", out _);
                            return _gold;
                        }
                        set
                        {
                            _gold = value;
                            TrySetMember(this, typeof(Purse), "Gold", value);
                        }
                    }
                }
            }

            """, DataImplCodeGen.GenerateCode(schema, true));
    }

    [Fact]
    public void AnInterfaceKeepsItsConstraints()
    {
        var schema = new InterfaceSchema { Owner_InerfaceType = typeof(IBag<>), Inherit_InterfaceType = typeof(IPurse), Namespace = "Data" };
        schema.FieldSchemaDatas.Add("Gold", Gold());
        schema.GenericConstraintsDic.Add("T", [typeof(IPurse), typeof(IDisposable)]);
        Assert.Equal("""
            #if !EDITOR
            namespace Data
            {
                public class IBag_Impl<T> : IPurse_Impl, IBag<T> where T : IPurse, IDisposable
                {
                    [Field("g")]
                    public long Gold { get; set; }
                }
            }
            #endif

            """, DataImplCodeGen.GenerateCode(schema, false));
    }
}
