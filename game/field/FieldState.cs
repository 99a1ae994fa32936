/// <summary>The player explores a field.</summary>
public class FieldState(int field) : IState
{
    SceneObject map;

    /// <summary>The level of the field.</summary>
    public int Field { get; } = field;

    public void OnEnter()
    {
        var pet = User.Creature.PetInfo;
        map = new SceneObject("Field") { new Meadow { Visitors = [Table.CreatureEvo.GetDataByAscend(pet.key, pet.ascend).spine], Stroll = true } };
        map.SetParent(RootManager.Root.Map.SceneObject);
        UIManager.SetRoot(UIRootSettingType.Field);
        EventManager.Send(EventName.Field.Start, Field.ToString());
    }

    public void OnExit() => World.Destroy(map);

    public void OnUpdate(float deltaTime) { }
}
