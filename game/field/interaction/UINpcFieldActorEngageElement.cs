/// <summary>The button for one state: a small sign from afar, a large button for whoever stands there.</summary>
public class UINpcFieldActorEngageElement : Component, IKeyIndexer
{
    public Toggler toggleEngaged;

    public FieldObjectData Data { get; set; }

    public string Key => Data?.Key ?? "";
}
