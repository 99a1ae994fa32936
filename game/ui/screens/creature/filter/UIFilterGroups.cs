/// <summary>One kind of choices of a filter, which can be folded.</summary>
public class UIFilterBaseGroup : Component
{
    /// <summary>
    /// On while the choices are folded away. A reset switches it off and so opens the group again.
    /// </summary>
    [MayBeMissing] public ActiveToggler toggler;
    [MayBeMissing] public SceneObject objFilterCount;
    [MayBeMissing] public UIText textFilterCount;

    public virtual void Initialize() { }

    public virtual void OnReset()
    {
        if (toggler != null) toggler.SetToggle(false);
    }

    public virtual int GetOnTogglerCount() => 0;

    public void OnBtnFold() => toggler.SetToggle(!toggler._Toggle);

    /// <summary>Shows how much is chosen here.</summary>
    public int SetFilterCount()
    {
        // A group without a badge adds 0 to the panel's sum as well, since
        // UICreatureFilter.OnRefresh adds up these results to decide whether anything is chosen.
        if (objFilterCount == null || textFilterCount == null) return 0;
        var count = GetOnTogglerCount();
        objFilterCount.Active = count > 0;
        textFilterCount.text = count.ToString();
        return count;
    }
}

/// <summary>The same for groups of equal choices.</summary>
public abstract class UIFilterGroup<TToggler, TValue> : UIFilterBaseGroup where TToggler : UIFilterToggler<TValue>
{
    public TToggler[] elements;

    /// <summary>
    /// A choice whose object is switched off does not count, even if its toggle is still on.
    /// </summary>
    public override int GetOnTogglerCount() => elements.Count(static element => element.SceneObject.Active && element.IsOn);

    public override void OnReset()
    {
        base.OnReset();
        foreach (var element in elements) element.OnReset();
    }
}

public class UICreatureIntTypeGroup : UIFilterGroup<UIFilterIntToggler, int>;

public class UICreatureTribeTypeGroup : UIFilterGroup<UIFilterTribeType, TribeType>
{
    public override void Initialize()
    {
        // The enum value 0 gets no choice: element 0 stands for tribe 1, and the last of 18
        // elements for tribe 18.
        for (var i = 0; i < elements.Length; i++) elements[i].Initialize((TribeType)(i + 1));
    }
}

public class UICreatureEffectTypeGroup : UIFilterGroup<UIFilterSkillEffect, string>
{
    public UICreatureFilterType skillFilterType;

    /// <summary>
    /// Pairs the elements with the keys of the type; each key becomes the param that a press sends.
    /// </summary>
    public override void Initialize() => UIUtility.ActivateElements(elements, TableClient.Client(Table.SkillEffectVfx).GetSkillEffectGroup(skillFilterType), static (_, element, key) => element.Initialize(key));
}

/// <summary>What skills do beside buffs: good for friends, bad for enemies.</summary>
public class UIFilterOtherEffectGroup : UIFilterBaseGroup
{
    public UICreatureEffectTypeGroup buffTypeGroup;
    public UICreatureEffectTypeGroup debuffTypeGroup;

    /// <summary>
    /// The panel knows only this outer group, so Initialize, the count and the reset must all be
    /// passed on to both parts. A part left out would have no keys, would be missing from the
    /// count, or would stay chosen after a reset.
    /// </summary>
    public override void Initialize()
    {
        buffTypeGroup.Initialize();
        debuffTypeGroup.Initialize();
    }

    public override int GetOnTogglerCount() => buffTypeGroup.GetOnTogglerCount() + debuffTypeGroup.GetOnTogglerCount();

    public override void OnReset()
    {
        base.OnReset();
        buffTypeGroup.OnReset();
        debuffTypeGroup.OnReset();
    }
}
