using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KOL.Base;

public partial class KolPlayDataJsonConverter
{
    public KolUserGameData Deserialize(Type type, KolUserGameData originData, Dictionary<string, string> deserialDic)
    {
        var categories = deserialDic.ToDictionary(category => category.Key, category => Parse(category.Value));
        return (KolUserGameData)Read(type, originData, categories.GetValueOrDefault(PlayDataHierarchy.Root), null);

        // Answers the object with what was found, or null when there was none and nothing was found.
        KolData Read(Type type, KolData target, JObject source, string categoryId)
        {
            foreach (var member in MembersOf(type))
            {
                if (ReadMember(member, target, source, categoryId) is not { } value) continue;
                target ??= Make(type);
                if (value is KolData data) data._RootUserGameData = originData;
                member.Property.SetValue(target, value);
            }
            return target;
        }

        object ReadMember(Member member, KolData owner, JObject source, string categoryId)
        {
            if (member.IsGroup) source = categories.GetValueOrDefault(categoryId = PlayDataHierarchy.Inside(categoryId, member.Name));
            var memberType = member.Property.PropertyType;
            var form = FormOf(memberType);
            var inner = member.IsGroup || form is Form.Value or Form.Dictionary ? source : source?[member.Name] as JObject;
            if (form != Form.Data) return inner?[member.Name]?.ToObject(memberType, serializer);
            var present = owner is null ? null : (KolData)member.Property.GetValue(owner);
            // A group that was stored exists, even with nothing in it.
            return Read(memberType, present ?? (inner is null ? null : Make(memberType)), inner, categoryId);
        }

        KolData Make(Type dataType)
        {
            var data = (KolData)KolDataFactory.DefaultFactory.Create(dataType);
            data._RootUserGameData = originData;
            return data;
        }
    }

    // Dates stay the texts that they are until the type of the member is known.
    static JObject Parse(string text) => JsonConvert.DeserializeObject<JObject>(text, new JsonSerializerSettings { DateParseHandling = DateParseHandling.None });
}
