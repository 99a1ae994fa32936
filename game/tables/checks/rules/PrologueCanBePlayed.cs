/*
 * Goes through the steps of the prologue twice: first each step by itself, for known words, its
 * drawing and, in a dialogue, text and speaker; then all together, to count the steps that may
 * come only once.
 */
namespace KOL.Vantor.Table.Checks;

/// <summary>The opening story gives each new player a name and a creature, and shows only what there is.</summary>
sealed class PrologueCanBePlayed : ContentRule
{
    /// <summary>
    /// Dialogue has to stay first: the count at the end of Check skips the first entry and wants
    /// exactly one step of each other.
    /// </summary>
    static readonly string[] actions = ["Dialogue", "SetName", "SetCostume", "Battle", "SelectStartingCreature"];
    static readonly string[] fades = ["FadeIn", "FadeOut", "WakeUp"];

    protected override void Check()
    {
        foreach (var step in Table.Prologue.Values)
        {
            Require(string.IsNullOrEmpty(step.type) || actions.Contains(step.type), step, "type", $"\"{step.type}\" is none of {string.Join(", ", actions)}");
            Require(string.IsNullOrEmpty(step.fadeType) || fades.Contains(step.fadeType), step, "fadeType", $"\"{step.fadeType}\" is none of {string.Join(", ", fades)}");
            Require(string.IsNullOrEmpty(step.bg) || ResourceManager.GetSprite(step.bg) is not null, step, "bg", $"there is no drawing \"{step.bg}\"");
            // Text and speaker matter only here; the player speaks without an npcKey.
            if (step.type != "Dialogue") continue;
            Require(!string.IsNullOrEmpty(step.dialogue), step, "dialogue", "nobody knows what to say");
            Require(step.speaker == SpeakerType.Player || !string.IsNullOrEmpty(step.npcKey), step, "npcKey", "nobody speaks");
        }
        foreach (var once in actions.Skip(1))
            if (Table.Prologue.Values.Count(step => step.type == once) != 1) Complain("Prologue", $"it needs exactly one step {once}.");
    }
}
