// The colours that all effects of a fight play on: see-through, a tint of the dark parts, a short flash and a fade.
public partial class Unit
{
    const float FlashSeconds = 0.33f;
    const float FadeSeconds = 1;

    /// <summary>Of a flash: as long as so much of it is left, no other one begins, or who is hit again and again stays a white blob.</summary>
    const float Bright = 0.1f;

    const float ShakeSeconds = 0.22f;
    const float ShakeWidth = 0.07f;

    /// <summary>Kept and played again, so that hits cost nothing.</summary>
    Tween<Color> m_TweenFillPhase;
    Tween<float> m_TweenAlphaPhase;
    Tween<float> m_TweenShake;
    Renderer figure;
    SortingGroup sortingGroup;
    int m_InitialSortingOrder;

    Renderer shadow;

    /// <summary>Set by the template.</summary>
    public SceneObject goShadow;

    public Collider Collider { get; private set; }

    public virtual bool Visible
    {
        get => figure.Enabled;
        set => figure.Enabled = value;
    }

    /// <summary>The tint of the dark parts at rest.</summary>
    public virtual Color CurrentColor => Color.Clear;

    public float Alpha
    {
        get => figure.Tint.A;
        set
        {
            figure.Tint = Color.White.WithAlpha(value);
            if (goShadow == null) return;
            goShadow.Active = !Floats.AreClose(value, 0);
            if (shadow is not null) shadow.Tint = Color.White.WithAlpha(value);
        }
    }

    public Color Dark
    {
        get => figure.Dark;
        set => figure.Dark = value;
    }

    public int SortingOrder
    {
        get => sortingGroup.SortingOrder;
        set => sortingGroup.SortingOrder = value;
    }

    public void SetSortingLayer(string layer) => sortingGroup.SortingLayer = layer;

    public void SetSortingLayerID(int layer) => SetSortingLayer(SortingLayerNames.All[layer]);

    public void ResetMeshRenderer() => SetFigureOrder(m_InitialSortingOrder);

    protected void SetFigureOrder(int order) => figure.SortingOrder = order;

    public virtual void ReleaseMaterialProperties()
    {
        figure.Tint = Color.White;
        figure.Dark = Color.Clear;
    }

    /// <summary>Flashes white and shakes, as for a hit.</summary>
    public void PlayColorTween()
    {
        if (m_TweenShake is null) m_TweenShake = Tween.Value(1f, 0, ShakeSeconds, Shake).Ease(Ease.Linear).On(this);
        else m_TweenShake.Restart();
        if (m_TweenFillPhase is null)
            m_TweenFillPhase = Tween.Value(Color.White, CurrentColor, FlashSeconds, color => Dark = color).Ease(Ease.OutQuad).OnComplete(() => Dark = CurrentColor).On(this);
        else if (Dark.R - CurrentColor.R < Bright) m_TweenFillPhase.Restart();
    }

    public void PlayFadeOutTween()
    {
        if (m_TweenAlphaPhase is null)
            m_TweenAlphaPhase = Tween.Value(Alpha, 0, FadeSeconds, alpha => Alpha = alpha).Ease(Ease.InCirc).On(this);
        else m_TweenAlphaPhase.Restart(Alpha, 0);
    }

    public void ResetTween()
    {
        m_TweenFillPhase?.Kill();
        m_TweenAlphaPhase?.Kill();
        m_TweenShake?.Kill();
        m_TweenFillPhase = null;
        m_TweenAlphaPhase = m_TweenShake = null;
        Shake(0);
    }

    void Shake(float left)
    {
        if (figure.SceneObject != SceneObject) figure.Transform.LocalPosition = new Vector3(MathF.Sin(left * 22) * left * ShakeWidth, 0, 0);
    }

    void FindFigure()
    {
        skeleton = InChildren<Skeleton>(inactive: true);
        figure = skeleton ?? InChildren<Renderer>(inactive: true);
        m_InitialSortingOrder = figure.SortingOrder;
        Collider = InChildren<Collider>(inactive: true);
        sortingGroup = InChildren<SortingGroup>(inactive: true);
        shadow = goShadow?.Get<Renderer>();
        if (skeleton is not null) skeleton.ClipEvent += (run, what) => OnAnimEvent?.Invoke(run, what);
    }
}
