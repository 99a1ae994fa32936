/*
 * Shows up to four of the user's creatures in a formation strip and takes one out on a press. The
 * press arrives as an event at the Listener, which changes the team and sets the strip again.
 */
using Gallery;

namespace Devtools;

public class FieldFormationPage : BoardPage
{
    public override string Hint => "The team of the field, place by place. A press sends a creature away.";

    protected override IEnumerable<SceneObject> Panels()
    {
        var strip = Look.Element(Place.TopStrip(150), out UISetterFieldFormation formation);
        // What follows runs when the caller asks for the next panel, so the sequence must be read
        // to its end for the team to appear.
        yield return Panel(0, 760, [strip]);
        var team = new FormationData("Field");
        foreach (var (creature, i) in User.Creature.GetSortedListByCreatureList().Take(4).Select(static (creature, i) => (creature, i))) team.Place(i, SlotInfo.Convert(i, creature));
        formation.Set(team);
        formation.SceneObject.Add(new Listener { Team = team, Strip = formation });
    }

    class Listener : Component, IEventListener
    {
        public FormationData Team;
        public UISetterFieldFormation Strip;

        protected override void WhenEnabled() => EventManager.UI.Add(this);
        protected override void WhenDisabled() => EventManager.UI.Remove(this);

        public void OnEvent(EventMessage msg)
        {
            // Other UI events arrive here as well, and a Remove without an int is passed over.
            if (msg.Msg != EventName.Formation.Remove || !msg.InParams.TryCast(out int slot)) return;
            Team.Remove(slot);
            Strip.Set(Team);
        }
    }
}
