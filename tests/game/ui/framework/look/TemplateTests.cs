/*
 * Runs TemplateFaults over popups, pooled widgets and list rows, with a test case for each, and
 * over one tree that is broken on purpose. The test runner reads Names and Rows to make the cases,
 * so a new template is covered without a change here.
 */
namespace Tests;

public class TemplateTests : WorldTests
{
    /// <summary>All popups, and all widgets that come from the pool.</summary>
    public static TheoryData<string> Names
    {
        get
        {
            // Static members run without the constructors of a test, so the resources have to be
            // initialized here.
            UIResource.Initialize();
            // The class of the last component decides: templates whose class lives in the test
            // assembly are left out.
            return [.. UIResource.resources.Concat(Pooled).Where(template => template.Prototype.Components[^1].GetType().Assembly != typeof(TemplateTests).Assembly).Select(template => template.Name)];
        }
    }

    static IEnumerable<Template> Pooled => ObjectManager.Layout().Get<ObjectManager>().ui.spawners.Select(spawner => spawner.component.SceneObject.Template);

    /// <summary>
    /// A case carries only the name, so the template is looked up again, first in the resources,
    /// then in the pool, where Single throws if the name is unknown or there twice.
    /// </summary>
    [Theory, MemberData(nameof(Names))]
    public void NothingIsMissing(string name) =>
        Assert.Empty(TemplateFaults.Of((UIResource.Get(name) ?? Pooled.Single(template => template.Name == name)).Prototype));

    /// <summary>
    /// Rows must be able to lay themselves out, and need a constructor without parameters, because
    /// the test creates them through Activator.
    /// </summary>
    public static TheoryData<Type> Rows => [.. GameTypes.Of<ListCell>().Where(type => type.IsAssignableTo(typeof(IWidget)) && type.Assembly == typeof(Look).Assembly)];

    /// <summary>Lists build them only when they have something to show.</summary>
    [Theory, MemberData(nameof(Rows))]
    public void NothingIsMissingInRowsOfLists(Type row) => Assert.Empty(TemplateFaults.Of(((IWidget)Activator.CreateInstance(row)).Layout()));

    [Fact]
    public void WhatIsMissingIsNamed()
    {
        var faults = TemplateFaults.Of(new SceneObject("Broken", Place.Fill)
        {
            new UIToastMessage(),
            new ClipPlayer { new Clip("Wave").Child("Flag").Rotation((0, 0), (1, 90)).Event(1, "OnWaved") },
            new Animator { new AnimatorState("Close") { new AnimatorCloseDetector() } },
            Look.MainButton(Place.Fill),
            new UILockContent { m_Key = "Unlock_Nothing" },
        });
        // Collection wants exactly these six faults in this order, so a new check in
        // TemplateFaults.Of needs its line at the same place here.
        Assert.Collection(faults,
            fault => Assert.Contains("textMessage", fault),
            fault => Assert.Contains("MainButton", fault),
            fault => Assert.Contains("Unlock_Nothing", fault),
            fault => Assert.Contains("OnWaved", fault),
            fault => Assert.Contains("Flag", fault),
            fault => Assert.Contains("Close", fault));
    }
}
