/*
 * Shows five popups about a creature that the player owns: changing the pet, renaming, a skill's
 * description, unlocking and the detailed stats. All but the first take the starting creature.
 * Some want the whole creature and others only a key or guid.
 */
namespace Gallery;

public class ChangePetPage : PopupPage<UIChangePetPopup>
{
    /// <summary>
    /// Fails when the player has no creature, because Last needs one.
    /// </summary>
    protected override object Param => new UIChangePetPopupParam(User.Creature.CreatureDatas.Keys.Last());
}

public class CreatureRenamePage : PopupPage<UICreatureRenamePopup>
{
    protected override object Param => new UICreatureRenamePopupParam(User.Creature.GetStartingCreatureData());
}

public class CreatureGrowthSkillDescPage : PopupPage<UICreatureGrowthSkillDescPopup>
{
    /// <summary>
    /// The first skill exists only after the creature's Start has filled its list.
    /// </summary>
    protected override object Param => new UICreatureGrowthSkillDescPopupParam(User.Creature.GetStartingCreatureData().SkillDatas[0].Key, 3, false, RootManager.UIPopup, null);
}

public class AskCreatureUnlockPage : PopupPage<UIAskCreatureUnlockPopup>
{
    protected override object Param => new UIAskCreatureUnlockPopupParam(User.Creature.GetStartingCreatureData().Guid, null);
}

public class CreatureStatDetailPage : PopupPage<UICreatureStatDetailPopup>
{
    protected override object Param => new UICreatureStatDetailPopupParam(User.Creature.GetStartingCreatureData());
}
