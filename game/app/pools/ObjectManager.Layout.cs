/*
 * Builds the object of the ObjectManager with one pool prototype for each kind of thing.
 * Initialize copies these prototypes, and the copies are the pools that hand things out.
 */
using Vantor.Experimentals;

public partial class ObjectManager
{
    /// <summary>The pools with the templates that each hands out. Each is built when the first copy is asked for.</summary>
    public static SceneObject Layout() => new(nameof(ObjectManager))
    {
        new ObjectManager
        {
            buff = Hold("Buff", EffectTemplates.Auras),
            effect = Hold("Effect", EffectTemplates.All),
            item = Hold("Item", [ObjectItem.Template]),
            map = Hold("Map", MapTemplates.All),
            sequence = Hold("Sequence", SequenceTemplates.All),
            skill = Hold("Skill", SkillTemplates.All),
            ui = Hold("UI", [.. GameTypes.Of<IPooledWidget>().Select(Widget), .. FloatingText.Templates]),
            unit = Hold("Unit", [.. UnitTemplates.All, .. FieldActorTemplates.All]),
        },
    };

    /// <summary>
    /// Taking the pool from a prototype gives a pattern for World.Copy, with one spawner for each
    /// template.
    /// </summary>
    static Pool Hold(string name, IEnumerable<Template> templates) =>
        new Template(name, () => new SceneObject(name) { new Pool { spawners = [.. templates.Select(template => new Spawner { template = template })] } }).Prototype.Get<Pool>();

    /// <summary>
    /// The class name is the key for Spawn. Activator needs a public constructor without
    /// parameters.
    /// </summary>
    static Template Widget(Type type) => new(type.Name, () => ((IPooledWidget)Activator.CreateInstance(type)).Layout());
}
