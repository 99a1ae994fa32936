/// <summary>
/// Gives filter choices the value that they send: every class here sees to it that param is set
/// before the base OnBtn flips the toggle and sends the message. The int and string togglers copy
/// it from a field at each press, and the bool toggler works it out from its state. Effects and
/// tribes get it in Initialize, together with icon and text, so that has to run before the first
/// press.
/// </summary>
public class UIFilterIntToggler : UIFilterToggler<int>
{
    public int bit;

    public override void OnBtn()
    {
        param = bit;
        base.OnBtn();
    }
}

public class UIFilterStringToggler : UIFilterToggler<string>
{
    public string key;

    public override void OnBtn()
    {
        param = key;
        base.OnBtn();
    }
}

/// <summary>Sends the state that it has from now on.</summary>
public class UIFilterBoolToggler : UIFilterToggler<bool>
{
    [MayBeMissing] public SceneObject objRedDot;

    public override void OnBtn()
    {
        // Read before the base flips the toggle: a choice that is off sends true.
        param = !IsOn;
        base.OnBtn();
    }

    public override void SetDim(bool isDim)
    {
        base.SetDim(isDim);
        if (objRedDot != null) objRedDot.Active = !isDim;
    }
}

/// <summary>Something that a skill does.</summary>
public class UIFilterSkillEffect : UIFilterToggler<string>
{
    [MayBeMissing] public Image imageIcon;
    [MayBeMissing] public UIText textDesc;

    /// <summary>A press also says what it is.</summary>
    public bool isPopuover;

    public void Initialize(string key)
    {
        param = key;
        if (imageIcon != null) imageIcon.Sprite = ResourceManager.GetSprite(Table.SkillEffectVfx.GetData(key).icon);
        if (textDesc != null) textDesc.text = Description;
    }

    public override void OnBtn()
    {
        base.OnBtn();
        if (isPopuover) UIPopoverManager.Instance.Show(Description, Transform.Position);
    }

    string Description => Localize.Get(Table.SkillEffectVfx.GetData(param).message);
}

public class UIFilterTribeType : UIFilterToggler<TribeType>
{
    public Image imageIcon;
    [MayBeMissing] public UIText textTribe;

    public void Initialize(TribeType tribe)
    {
        param = tribe;
        var row = Table.Tribe.GetData(tribe);
        imageIcon.Sprite = ResourceManager.GetSprite(row.setsIcon);
        if (textTribe != null) textTribe.text = Localize.Get(row.name);
    }
}
