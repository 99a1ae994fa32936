using Vantor.Experimentals;

public partial class ObjectManager
{
    /// <summary>The pools with the templates that each hands out. A new template joins its pool here.</summary>
    public static SceneObject Layout() => new(nameof(ObjectManager))
    {
        new ObjectManager
        {
            buff = Hold("Buff"),
            effect = Hold("Effect"),
            item = Hold("Item"),
            map = Hold("Map"),
            sequence = Hold("Sequence"),
            skill = Hold("Skill"),
            ui = Hold("UI", [.. GameTypes.Of<IPooledWidget>().Select(Widget)]),
            unit = Hold("Unit"),
        },
    };

    static Pool Hold(string name, params Spawner[] spawners) =>
        new Template(name, () => new SceneObject(name) { new Pool { spawners = [.. spawners] } }).Prototype.Get<Pool>();

    static Spawner Widget(Type type) => new()
    {
        component = (Component)new Template(type.Name, () => ((IPooledWidget)Activator.CreateInstance(type)).Layout()).Prototype.Get<IPooledWidget>(),
    };
}
