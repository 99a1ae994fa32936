/*
 * Shows the three small info popups for creatures, each built from a fixed creature key alone, so
 * the player need not own the creature.
 */
namespace Gallery;

public class CreatureInfoMiniBasePage : PopupPage<UICreatureInfoMiniBasePopup>
{
    protected override object Param => new UICreatureInfoMiniBasePopupParam("Creature_10010");
}

public class CreatureInfoMiniCapturePage : PopupPage<UICreatureInfoMiniCapturePopup>
{
    protected override object Param => new UICreatureInfoMiniCapturePopupParam("Creature_10010");
}

public class CreatureInfoMiniProloguePage : PopupPage<UICreatureInfoMiniProloguePopup>
{
    protected override object Param => new UICreatureInfoMiniProloguePopupParam("Creature_10002");
}
