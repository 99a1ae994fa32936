// What the bars show, as parts of the highest health.
public partial class UIHealthBar
{
    /// <summary>Full when there is no highest health to compare with.</summary>
    float HealthRate => m_CurHealth / m_MaxHealth is var rate && float.IsNaN(rate) ? 1 : MathF.Min(rate, 1);

    void RefreshHealthBar() => frontHealthBar.FillAmount = backHealthBar.FillAmount = HealthRate;

    /// <summary>Each new loss lets the pale part wait again.</summary>
    void UpdateHealthBar(bool immediate)
    {
        var rate = frontHealthBar.FillAmount = HealthRate;
        if (!immediate && rate < backHealthBar.FillAmount) (m_IsPause, m_PauseTime) = (true, PAUSE_BEFORE_CHIP);
        else backHealthBar.FillAmount = rate;
        RefreshShieldBar();
    }

    /// <summary>Follows the health, or covers its end when both together are more than the bar can show.</summary>
    void RefreshShieldBar()
    {
        var (health, shield) = (m_CurHealth / m_MaxHealth, m_CurShield / m_MaxHealth);
        if (health + shield > 1) Span(shieldBarRect, MathF.Max(0, 1 - shield), 1, m_CurShield > 0);
        else Span(shieldBarRect, health, health + shield, m_CurShield > 0);
    }

    /// <summary>The health that has to go for a channel to break.</summary>
    void RefreshDamageThresholdBar()
    {
        var health = m_CurHealth / m_MaxHealth;
        Span(damageThresholdRect, health - MathF.Min(health, m_CurDamageThreshold / m_MaxHealth), health, m_CurDamageThreshold > 0);
    }

    static void Span(RectTransform bar, float from, float to, bool isShown)
    {
        if (bar == null) return;
        bar.SceneObject.Active = isShown;
        if (isShown) bar.Place = bar.Place with { AnchorMin = new Vector2(from, 0), AnchorMax = new Vector2(to, 1), Position = Vector2.Zero, ExtraSize = Vector2.Zero };
    }
}
