/*
 * Offers the public ways to listen to play data: a group by its path, a group by its object, or a
 * field of a group. Each finds its node through Group or FindGroup, and Field where needed, and
 * then works on that node's OnEvent. Subscribe methods return an object that ends the subscription
 * when disposed; what an Add method added is taken out by the matching Remove with an equal
 * callback. The callbacks run later, from DataDiff or InvokeAllEvent.
 */
namespace qo;

/// <summary>Listening to the game's progress, in the same ways.</summary>
public partial class KolGameRuleEventSystem
{
    // A group by its path.
    public static ISubscription SubscribePlayData<T>(Action<T> callback, string path) where T : KolPlayData => Subscribed(Group<T>(path).OnEvent, callback);
    /// <summary>
    /// The callback is kept beside its wrapper, so it can still be found when the subscription
    /// ends.
    /// </summary>
    public static ISubscription SubscribePlayData<T>(Action callback, string path) where T : KolPlayData => Subscribed(Group<T>(path).OnEvent, callback);
    /// <summary>
    /// Adding the same callback twice makes it run twice, and each removal takes out one entry.
    /// </summary>
    public static void AddPlayDataEvent<T>(Action<T> callback, string path) where T : KolPlayData => Group<T>(path).OnEvent.Add(callback);
    public static void AddPlayDataEvent<T>(Action callback, string path) where T : KolPlayData => Group<T>(path).OnEvent.Add(callback);
    /// <summary>
    /// Looks without making a group, and gives false when none of type T stands at the path. A
    /// lambda has to be kept by the caller: one written anew is not sure to equal the one added.
    /// </summary>
    public static bool RemovePlayDataEvent<T>(Action<T> callback, string path) where T : KolPlayData => Removed(FindGroup<T>(path)?.OnEvent, callback);
    public static bool RemovePlayDataEvent<T>(Action callback, string path) where T : KolPlayData => Removed(FindGroup<T>(path)?.OnEvent, callback);
    /// <summary>
    /// Makes the group if it is missing, so node is never null.
    /// </summary>
    public static void GetPlayDataEvent<T>(string path, out GameRuleDataChangeEvent_PlayData<T> node) where T : KolPlayData => node = Group<T>(path);

    // A group.
    public static ISubscription SubscribePlayData<T>(Action<T> callback, T group) where T : KolPlayData => Subscribed(Group<T>(group._PathName).OnEvent, callback);
    /// <summary>
    /// Only the path of the group is used, not the object: the subscription goes on when another
    /// object takes its place in the data. The group itself must not be null.
    /// </summary>
    public static ISubscription SubscribePlayData<T>(Action callback, T group) where T : KolPlayData => Subscribed(Group<T>(group._PathName).OnEvent, callback);
    public static void AddPlayDataEvent<T>(Action<T> callback, T group) where T : KolPlayData => Group<T>(group._PathName).OnEvent.Add(callback);
    public static void AddPlayDataEvent<T>(Action callback, T group) where T : KolPlayData => Group<T>(group._PathName).OnEvent.Add(callback);
    /// <summary>
    /// T is the declared type of the argument and has to be the one used when adding; under another
    /// type the group isn't found.
    /// </summary>
    public static bool RemovePlayDataEvent<T>(Action<T> callback, T group) where T : KolPlayData => Removed(FindGroup<T>(group._PathName)?.OnEvent, callback);
    public static bool RemovePlayDataEvent<T>(Action callback, T group) where T : KolPlayData => Removed(FindGroup<T>(group._PathName)?.OnEvent, callback);
    public static void GetPlayDataEvent<T>(T group, out GameRuleDataChangeEvent_PlayData<T> node) where T : KolPlayData => node = Group<T>(group._PathName);

    // A field of a group. A value only says which type the field has.
    public static ISubscription SubscribePlayData<T, Tkol>(Action<T> callback, Tkol group, string fieldName) where Tkol : KolPlayData => Subscribed(Group<Tkol>(group._PathName).Field<T>(fieldName).OnEvent, callback);
    /// <summary>
    /// The type has to match exactly: an int given for a long field throws an ArgumentException.
    /// </summary>
    public static ISubscription SubscribePlayData<T, Tkol>(Action<T> callback, Tkol group, string fieldName, T value) where Tkol : KolPlayData => Subscribed(Group<Tkol>(group._PathName).Field<T>(fieldName).OnEvent, callback);
    /// <summary>
    /// Nothing in the arguments tells T here, so callers have to write out both type arguments.
    /// </summary>
    public static ISubscription SubscribePlayData<T, Tkol>(Action callback, Tkol group, string fieldName) where Tkol : KolPlayData => Subscribed(Group<Tkol>(group._PathName).Field<T>(fieldName).OnEvent, callback);
    public static ISubscription SubscribePlayData<T, Tkol>(Action callback, Tkol group, string fieldName, T value) where Tkol : KolPlayData => Subscribed(Group<Tkol>(group._PathName).Field<T>(fieldName).OnEvent, callback);
    public static void AddPlayDataEvent<T, Tkol>(Action<T> callback, Tkol group, string fieldName) where Tkol : KolPlayData => Group<Tkol>(group._PathName).Field<T>(fieldName).OnEvent.Add(callback);
    public static void AddPlayDataEvent<T, Tkol>(Action<T> callback, Tkol group, string fieldName, T value) where Tkol : KolPlayData => Group<Tkol>(group._PathName).Field<T>(fieldName).OnEvent.Add(callback);
    public static void AddPlayDataEvent<T, Tkol>(Action callback, Tkol group, string fieldName, T value) where Tkol : KolPlayData => Group<Tkol>(group._PathName).Field<T>(fieldName).OnEvent.Add(callback);
    /// <summary>
    /// Only the group is merely looked up. Field makes a missing node, so the result is true
    /// whenever the group is known, and a wrong name or type throws as it does when adding.
    /// </summary>
    public static bool RemovePlayDataEvent<T, Tkol>(Action<T> callback, Tkol group, string fieldName) where Tkol : KolPlayData => Removed(FindGroup<Tkol>(group._PathName)?.Field<T>(fieldName)?.OnEvent, callback);
    public static bool RemovePlayDataEvent<T, Tkol>(Action<T> callback, Tkol group, string fieldName, T value) where Tkol : KolPlayData => Removed(FindGroup<Tkol>(group._PathName)?.Field<T>(fieldName)?.OnEvent, callback);
    public static bool RemovePlayDataEvent<T, Tkol>(Action callback, Tkol group, string fieldName) where Tkol : KolPlayData => Removed(FindGroup<Tkol>(group._PathName)?.Field<T>(fieldName)?.OnEvent, callback);
    public static bool RemovePlayDataEvent<T, Tkol>(Action callback, Tkol group, string fieldName, T value) where Tkol : KolPlayData => Removed(FindGroup<Tkol>(group._PathName)?.Field<T>(fieldName)?.OnEvent, callback);
    /// <summary>
    /// The field's node is of the same kind as a group's, with the stored name added to the group's
    /// path.
    /// </summary>
    public static void GetPlayDataEvent<T, Tkol>(Tkol group, string fieldName, out GameRuleDataChangeEvent_PlayData<T> node) where Tkol : KolPlayData => node = Group<Tkol>(group._PathName).Field<T>(fieldName);
}
