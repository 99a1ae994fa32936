namespace Gallery;

/// <summary>With somebody who wears stones.</summary>
public class CreatureInfoPage : PopupPage<UICreatureInfoPopup>
{
    protected override object Param => new UICreatureInfoPopupParam(User.Creature.GetStartingCreatureData());
}
