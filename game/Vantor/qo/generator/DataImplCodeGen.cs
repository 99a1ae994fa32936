using System.Text;

namespace qo;

/// <summary>Writes the source of classes that implement data types and report each read and write of a property.</summary>
public static partial class DataImplCodeGen
{
    const string DataInterface = "KolData";

    /// <param name="isSharIfQuarnAvailable">Off, builds of the authoring tools leave the class out.</param>
    public static string GenerateCode(ClassSchema schema, bool isSharIfQuarnAvailable)
    {
        schema.ImplName = GenericImplParser(schema.Owner_ClassType);
        schema.ClassName = GenericParser(schema.Owner_ClassType);
        return Write(schema, $"{schema.ImplName} : {schema.ClassName}", isSharIfQuarnAvailable, field =>
            field.IsGetVirtual && field.IsSetVirtual ? "" : Reporting(field, schema.ClassName, "override "));
    }

    public static string GenerateCode(InterfaceSchema schema, bool isSharIfQuarnAvailable)
    {
        var type = schema.Owner_InerfaceType;
        schema.ImplName = GenericImplParser(type);
        schema.InterfaceName = GenericParser(type);
        schema.Inherit_InterfaceTypeName = type.Name == DataInterface ? GenericParser(schema.Inherit_InterfaceType) : GenericImplParser(schema.Inherit_InterfaceType);
        var header = $"{schema.ImplName} : {schema.Inherit_InterfaceTypeName}, {schema.InterfaceName} {ConstraintParser(schema)}".TrimEnd();
        return Write(schema, header, isSharIfQuarnAvailable, field =>
            schema.IsInheritKolPlayData ? Reporting(field, schema.InterfaceName, "") : Plain(field));
    }

    /// <summary>"where T : A, B" for each type parameter, up to the first that takes any type.</summary>
    public static string ConstraintParser(DataSchema schema) => string.Join(" ", schema.GenericConstraintsDic
        .TakeWhile(pair => pair.Value is { Length: > 0 })
        .Select(pair => $"where {pair.Key} : {string.Join(", ", pair.Value.Select(TypeParser))}"));

    static string Write(DataSchema schema, string header, bool everywhere, Func<FieldSchema, string> member)
    {
        var code = new StringBuilder();
        if (!everywhere) code.Append("#if !EDITOR\n");
        if (schema.IsContainsCollection) code.Append("using System.Collections.Generic;\n\n");
        code.Append($"namespace {schema.Namespace}\n{{\n    public class {header}\n    {{\n");
        foreach (var field in schema.FieldSchemaDatas.Values) code.Append(member(field));
        if (schema.FieldSchemaDatas.Count == 0) code.Append("\n        \n");
        code.Append("    }\n}\n");
        if (!everywhere) code.Append("#endif\n");
        return code.ToString();
    }

    static string Plain(FieldSchema field) => $"{Attribute(field)}        public {TypeParser(field.PropertyType)} {field.propertyName} {{ get; set; }}\n";

    static string Reporting(FieldSchema field, string owner, string modifier)
    {
        var (type, name, kept) = (TypeParser(field.PropertyType), field.propertyName, "_" + ToCamelCase(field.propertyName));
        return $$"""
                    private {{type}} {{kept}};
            {{Attribute(field)}}        public {{modifier}}{{type}} {{name}}
                    {
                        get
                        {
                            TryGetMember(this, typeof({{owner}}), "{{name}}", out _);
                            return {{kept}};
                        }
                        set
                        {
                            {{kept}} = value;
                            TrySetMember(this, typeof({{owner}}), "{{name}}", value);
                        }
                    }

            """;
    }

    static string Attribute(FieldSchema field) => string.IsNullOrEmpty(field.AttributeName) ? ""
        : $"        [{field.AttributeName}({Newtonsoft.Json.JsonConvert.ToString(field.AttributeValue)})]\n";
}
