/// <summary>Counts down over somebody who channels.</summary>
public partial class UIBossSubHud : UIStatus
{
    public Label textRemainTime;

    /// <summary>In the world, from the owner's head.</summary>
    public Vector3 positionOffset;

    float m_Duration;
    int m_Shown;

    public Creature Owner { get; private set; }

    public void Initialize(Creature owner, float channelingDuration)
    {
        Initialize();
        (Owner, m_Duration, m_Shown) = (owner, channelingDuration, -1);
    }

    protected override void EachFrame()
    {
        m_Duration -= App.DeltaTime;
        // A text is only made when it is another one.
        var rounded = (int)MathF.Round(m_Duration, MidpointRounding.AwayFromZero);
        if (rounded == m_Shown || textRemainTime == null) return;
        m_Shown = rounded;
        textRemainTime.Text = StringUtility.ToString(m_Duration, 0);
    }

    protected override void AfterFrame()
    {
        if (Owner != null) Transform.Position = Owner.HeadPosition + positionOffset;
    }
}
