/*
 * Keeps a text below one creature, following it in each frame but rewriting the words only in
 * every sixth.
 */
using System.Text;

namespace Gallery;

/// <summary>Health, energy, statuses and buffs of a creature, below its feet.</summary>
class RangeSign(Creature creature) : Component
{
    const int FramesBetween = 6;

    static readonly Status[] statuses = Enum.GetValues<Status>();

    /// <summary>
    /// Cleared and filled again for each new text.
    /// </summary>
    readonly StringBuilder text = new();
    Label label;

    protected override void WhenCreated() => SceneObject.Add(new SceneObject("Text", Place.Fill) { (label = new Label { Size = 18, Tint = Plain.Ink, Outline = Plain.Cream, OutlineWidth = 3, Align = Align.Top, Markup = false }) });

    protected override void AfterFrame()
    {
        // Stands before the early return, so that the sign moves smoothly although its text
        // changes less often.
        Transform.Position = creature.Position + new Vector3(0, -0.85f, 0);
        if (Time.Frame % FramesBetween != 0) return;
        text.Clear().Append($"{creature.healthPoint:0} / {creature.StatSystem.HealthPoint.Value:0}");
        if (creature.ShieldPoint > 0) text.Append($" + {creature.ShieldPoint:0}");
        text.Append($"   {creature.SkillSystem.Energy:0} %");
        // Goes through all values of the enum and writes a line for each status the creature has,
        // leaving out the two named here.
        foreach (var status in statuses)
            if (status is not (Status.NotSet or Status.UnlimitSight) && creature.HasStatus(status)) text.Append('\n').Append(status);
        foreach (var buff in creature.BuffSystem.Buffs) text.Append($"\n{Localize.Get(buff.Data.name)} {buff.RemainingTime:0.0}");
        label.Text = text.ToString();
    }
}
