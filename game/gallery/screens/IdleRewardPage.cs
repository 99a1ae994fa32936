/*
 * Shows the idle rewards of seven hours, by moving the game's clock on before production is
 * brought up to date.
 */
namespace Gallery;

public class IdleRewardPage : PopupPage<UIIdleRewardPopup>
{
    protected override void Prepare()
    {
        FixedDateTime.AddOffset(TimeSpan.FromHours(7));
        User.IdleReward.UpdateProduction();
    }
}
