/*
 * Turns a player's game data into one JSON text per category id. Serialize walks the members
 * recursively: a group member opens an object of its own under an id built from its parent's, data
 * that is no group nests in its parent's object, and the rest goes through Written, which puts
 * references in the place of items. The objects stay open in a dictionary during the walk and
 * become text at its end, because a group's object is listed before its members are filled in.
 */
using System.Collections;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace KOL.Base;

public partial class KolPlayDataJsonConverter
{
    public Dictionary<string, string> Serialize(KolUserGameData data, ICollection<string> categoryIds)
    {
        // Holds the objects of the groups as they are met. The root joins after the walk, and not
        // at all when it stayed empty, while an empty group is kept as {}.
        Dictionary<string, JObject> categories = [];
        var root = IsWanted(PlayDataHierarchy.Root) ? new JObject() : null;
        Write(data, root, null);
        if (root is { Count: > 0 }) categories.Add(PlayDataHierarchy.Root, root);
        return categories.ToDictionary(category => category.Key, category => category.Value.ToString(Formatting.None));

        // Null ids mean that everything is wanted; an empty collection means that nothing is.
        bool IsWanted(string category) => categoryIds?.Contains(category) != false;

        // Without a target nothing is written, but a category that is wanted may stand further in.
        void Write(KolData from, JObject target, string categoryId)
        {
            foreach (var member in MembersOf(from.GetType()))
            {
                // A null member leaves no trace, so a group that is null gets no category either.
                if (member.Property.GetValue(from) is not { } value) continue;
                if (!member.IsGroup)
                {
                    WriteMember(member, value, target, categoryId);
                    continue;
                }
                if (from is KolUserGameData && value is not KolPlayData) throw new JsonSerializationException($"Not KolPlayData Type : {value.GetType()}");
                var id = PlayDataHierarchy.Inside(categoryId, member.Name);
                var category = IsWanted(id) ? new JObject() : null;
                if (category is not null && !categories.TryAdd(id, category)) throw new JsonSerializationException($"PlayData {id} already exists");
                WriteMember(member, value, category, id);
            }
        }

        void WriteMember(Member member, object value, JObject target, string categoryId)
        {
            // For example, data in Hero with a Level of 3 becomes {"Hero":{"Level":3}}, an item in
            // Hero becomes {"Hero":{"Hero":...}}, and a list in Scores stays {"Scores":[1,2]}.
            var form = FormOf(value.GetType());
            // What could be mistaken for a value stands one level deeper, except in a category of its own.
            var inner = member.IsGroup || target is null || form is Form.Value or Form.Dictionary ? target : (JObject)(target[member.Name] = new JObject());
            if (form == Form.Data)
            {
                Write((KolData)value, inner, categoryId);
                return;
            }
            // This must come after the branch for data, which goes on without a target to reach
            // wanted groups inside.
            if (inner is null) return;
            if (value is IIdentifiable { Id: null }) throw new JsonSerializationException($"member name : {member.Name} IIdentifiable Id Can't be Null");
            inner[member.Name] = Written(value, member.Property.PropertyType, form == Form.Dictionary ? dicSerializer : serializer);
        }
    }

    /// <summary>The value alone doesn't tell which other items the member could hold.</summary>
    JToken Written(object value, Type type, JsonSerializer serializer)
    {
        // The declared type decides here, not the class of the value, so pass the property's type.
        if (KolItemJsonConverter.In(type) is { } reference) return reference.Refer(value, inven);
        if (ItemReferences.ElementOf(type) is { } element && KolItemJsonConverter.In(element) is { } references)
            return new JArray(((IEnumerable)value).Cast<object>().Select(item => item is null ? null : references.Refer(item, inven)));
        return JToken.FromObject(value, serializer);
    }
}
