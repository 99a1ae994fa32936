/// <summary>Lies there. A boss stays visible, all others fade.</summary>
public class CreatureStateDead(CreatureStateMachine fsm) : CreatureState(fsm)
{
    public override void OnEnter()
    {
        var isBoss = Owner.TableCreatureData.boss;
        Owner.Stop(true);
        Owner.SetAnimationInternal(CreatureAnimations.Stun, !isBoss, null);
        if (!isBoss) Owner.PlayFadeOutTween();
    }
}
