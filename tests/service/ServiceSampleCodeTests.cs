/*
 * Keeps the sample's checked-in accessor file equal to what the generator makes of its data
 * classes. A schema is built from each class by reflection, the generated code is joined and
 * compared with the file, which is written first if the environment variable is set.
 */
using System.Runtime.CompilerServices;
using KOL.Base;
using qo;
using Sample;

namespace Tests;

public class ServiceSampleCodeTests
{
    /// <summary>
    /// ServiceSampleTests names this member in SkipWhen, so it has to stay a public static bool.
    /// </summary>
    public static bool IsWriting => Environment.GetEnvironmentVariable("SERVICE_WRITE_IMPL") is not null;

    /// <summary>SERVICE_WRITE_IMPL=1 writes the file anew after a change of the data.</summary>
    [Fact]
    public void TheAccessorsOfTheSampleAreUpToDate()
    {
        var file = Path.Combine(FolderOfThis(), "sample", "SampleData.Impl.cs");
        var code = "// Written by ServiceSampleCodeTests.\nusing KOL.Base;\n\n" + string.Join("\n", new[] { typeof(SampleData), typeof(Stage), typeof(Boss) }.Select(ImplOf));
        if (IsWriting) File.WriteAllText(file, code);
        // Line endings are evened out because a checkout may change them, while the generated code
        // is compared as it is.
        Assert.Equal(File.ReadAllText(file).ReplaceLineEndings("\n"), code);
    }

    /// <summary>
    /// The compiler fills in the caller's path, so the test needs the sources where they were
    /// built.
    /// </summary>
    static string FolderOfThis([CallerFilePath] string file = null) => Path.GetDirectoryName(file);

    static string ImplOf(Type type)
    {
        var schema = new ClassSchema { Owner_ClassType = type, Namespace = type.Namespace };
        // Only properties with an abstract getter need generated code.
        foreach (var property in type.GetProperties().Where(property => property.GetMethod!.IsAbstract))
        {
            var attribute = KolTypeCache.GetDataAccessAttr(property);
            schema.FieldSchemaDatas.Add(property.Name, new FieldSchema
            {
                propertyName = property.Name,
                PropertyType = property.PropertyType,
                AttributeName = attribute.GetType().Name.Replace("Attribute", ""),
                AttributeValue = attribute.Name,
            });
        }
        return DataImplCodeGen.GenerateCode(schema, isSharIfQuarnAvailable: true);
    }
}
