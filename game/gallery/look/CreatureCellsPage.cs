/*
 * Shows creature cells in the left panel and boss guide rows in the right one, filled from the
 * sample player. BoardPage asks for the panels after its preparation, which is why they can read
 * User.Creature straight away. The rows come from iterators, where code after a yield runs once
 * the next row is asked for.
 */
using KOL.Vantor.Table;

namespace Gallery;

public class CreatureCellsPage : BoardPage
{
    public override string Hint => "Creatures as lists show them, and the rows of a guide to a boss.  Enter: the stars of a new rank come.";

    /// <summary>
    /// Given by middle and width, the panels reach from -620 to 20 and from 30 to 620, which leaves
    /// a gap of 10.
    /// </summary>
    protected override IEnumerable<SceneObject> Panels() => [Panel(-300, 640, Creatures()), Panel(325, 590, Guide())];

    static IEnumerable<SceneObject> Creatures()
    {
        // Converted once into a list that the cells below share. Index 3 is used further down, so
        // the player needs four creatures or more.
        var creatures = User.Creature.CachedCreatureDatas.Take(8).Select(CreatureShortData.Convert).ToList();
        // Comes before the frames are filled, so the first creature already has its notice when
        // they read it.
        User.Creature.GetCreatureData(creatures[0].Guid).SkillTypeNoti.Add(SkillType.Active);
        foreach (var row in new[] { 0, 1 })
        {
            // Each frame gets the whole list together with its row number, 0 or 1.
            yield return Look.Element(Place.TopStrip(118), out UICreatureFrame frame);
            frame.Initialize(row, creatures, static element => UIToast.Show(element.Key));
        }
        // Collected and filled before it is yielded, as its cells come from a loop and two single
        // widgets.
        var small = Row(92);
        foreach (var creature in creatures.Take(3))
        {
            small.Add(Look.Element(Place.Left(84, 88), out UICreatureBaseElement kind));
            kind.Initialize(creature);
        }
        small.Add(Look.Element(Place.Left(72, 72), out UIStageCreatureElement met));
        met.Initialize(creatures[3].Key);
        small.Add(Look.Element(Place.Left(120, 34), out UISkillTagElement tag));
        tag.OnRefresh(Localize.Get(LocalizeKey.Localize_Common_BossGuide_Active), Color.White);
        yield return small;
        yield return Look.Element(Place.TopStrip(40), out UIAscendStarElement stars);
        stars.OnRefresh(4, 2);
        // Sits on the stars' own object and so ends with the page. It can be pressed again and
        // again, with the same 2 and 4.
        stars.SceneObject.Add(new OnEnter { Does = () => stars.OnPlayAnim(2, 4) });
    }

    static IEnumerable<SceneObject> Guide()
    {
        yield return Look.Element(Place.TopStrip(50), out UIBossGuideHeaderElement header);
        header.Initialize(new(LocalizeKey.Localize_Common_BossGuide_Header_1));
        yield return Look.Element(Place.TopStrip(124), out UIBossGuideSkillElement skill);
        skill.Initialize(new(User.Creature.GetStartingCreatureData().SkillDatas[1].Key));
        yield return Look.Element(Place.TopStrip(60), out UIBossGuideDescElement desc);
        desc.Initialize(new(LocalizeKey.Localize_Common_BossGuide_Desc_1_1));
        yield return Look.Element(Place.TopStrip(136), out UIBossGuideCreatureFrameElement good);
        good.Initialize(new([CreatureKey.Creature_10041, CreatureKey.Creature_10043]));
    }

    /// <summary>
    /// Does has to be set on creation, because it is called without a null check.
    /// </summary>
    class OnEnter : Component
    {
        public Action Does;

        protected override void EachFrame()
        {
            if (Input.WasPressed(Key.Enter)) Does();
        }
    }
}
