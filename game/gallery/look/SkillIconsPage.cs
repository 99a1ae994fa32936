/*
 * Lays out icons for skills, buffs and stats in one panel, a row for each entry of a fixed list.
 * Open splits the names of an entry and joins its prefix to them to find the art.
 */
namespace Gallery;

public class SkillIconsPage : GalleryPage
{
    public override string Hint => "The signs of skills, of buffs and debuffs, and of stats.";

    /// <summary>
    /// "Skill_" and "Anger" make Skill_Anger. Names are parted by exactly one space; a second one
    /// would produce an empty name. Sixteen icons of 62 with gaps of 6 take 1082 of the 1144 inside
    /// the padding, and a seventeenth would need 1150.
    /// </summary>
    static readonly (string Kind, string Names)[] rows =
    [
        ("Skill_", "Anger Bell Bolt Boulder Can Cap Chain Cloud Clover Dig Drop Energy Eye Feather Fist Flame"),
        ("Skill_", "FlameDash Guard Gust Hand Hat IceShield Key Leaf Moon Mouth News Note Petal Pot Puddle Ray"),
        ("Skill_", "Revive Roll Scoop Seed Sigh Snout Splash Spores Storm Stun Sun Taunt"),
        ("Buff_", "AttackDown AttackUp Blind Burn Confuse Critical DefenceDown DefenceUp Dispel EnergyDown EnergyUp Evade Free Guard"),
        ("Buff_", "Heal Hidden Ice Longer NoBuff Pass Poison Protect Purify Push Reflect Revive Root Shield"),
        ("Buff_", "Silence Sleep Slow Sour SpeedUp Steal Stun Summon Swallow Taunt Tired Tribe"),
        ("Img_Icon_Stat_", "Acc Aspd Atk Cdmg Crate Def Dtm Eva Hp Hr Mspd Pre Res Rng Sspd"),
    ];

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // Seven rows of 64, six gaps of 10 and the padding of 28 at both ends take 564 of 580, so
        // there is no room for an eighth row.
        var panel = new SceneObject("Icons", Place.Center(1200, 580).Offset(0, -40)) { Look.Panel(), new ColumnLayout { Padding = 28, Spacing = 10 } };
        foreach (var (kind, names) in rows)
        {
            var row = new SceneObject("Row", Place.TopStrip(64)) { new RowLayout { Spacing = 6, Align = Align.Left } };
            foreach (var name in names.Split(' ')) row.Add(new SceneObject(name, Place.Left(62, 62)) { new Image { Sprite = Look.Art(kind + name), KeepsShape = true } });
            panel.Add(row);
        }
        canvas.Add(panel);
    }
}
