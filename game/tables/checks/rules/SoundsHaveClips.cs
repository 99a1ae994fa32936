/*
 * Reports each row of Sound whose clip can't be found, by its clip_name.
 */
namespace KOL.Vantor.Table.Checks;

sealed class SoundsHaveClips : ContentRule
{
    protected override void Check()
    {
        foreach (var sound in Table.Sound.Values)
            Require(sound.Clip is not null, sound, "clip_name", $"there is no sound \"{sound.clip_name}\" in content/sounds");
    }
}
