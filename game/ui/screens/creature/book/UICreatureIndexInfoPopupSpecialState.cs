/*
 * Shows the forms of one creature, with a figure, name, story, height and weight for the selected
 * one. OnInitialize loads the forms and selects the first; OnRefresh then fills the cells and
 * draws the selected form. Each cell is handed this panel and its own index, which is the index
 * that Select takes. SelectIndex must lie within m_Datas, since the figure and the text both read
 * the form there.
 */
using System.Globalization;
using KOL.Vantor.Table;

/// <summary>The forms of the creature, with what is told about each.</summary>
public partial class UICreatureIndexInfoPopupSpecialState : UICreatureIndexInfoPopupState, ISelectablePanel
{
    public UIText textName;
    public UIText textStory;
    public UIText textHeight;
    public UIText textWeight;
    public Skeleton skeleton;

    /// <summary>On for forms that the player has had.</summary>
    public ActiveToggler toggleUnlock;
    public UICreatureIndexEvoElement[] uiElements;

    List<TableCreatureEvoData> m_Datas = [];

    public int SelectIndex { get; private set; }

    public override void OnInitialize(IEventParam eventParam)
    {
        base.OnInitialize(eventParam);
        SelectIndex = 0;
        // Data is set by the base call above, so the forms can't be loaded before it.
        m_Datas = Table.CreatureEvo.GetDatas(Data.Key);
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        UIUtility.ActivateElements(uiElements, m_Datas, (i, element, form) => element.Initialize(this, i, form));
        RefreshSkeleton();
        RefreshDescription();
    }

    public void Select(int dataIndex)
    {
        SelectIndex = dataIndex;
        OnRefresh();
    }

    public void RefreshSkeleton()
    {
        skeleton.SetSkeletonAnimation(m_Datas[SelectIndex].spine, loop: true, "Idle");
        skeleton.FitInto(FigureWidth, FigureHeight);
    }

    public void RefreshDescription()
    {
        var form = m_Datas[SelectIndex];
        textName.text = Localize.Get(form.name);
        textStory.text = Localize.Get(form.story);
        textHeight.text = string.Create(CultureInfo.InvariantCulture, $"{form.height}m");
        textWeight.text = string.Create(CultureInfo.InvariantCulture, $"{form.weight}kg");
        var isFirst = SelectIndex == 0;
        // At evolution step 2 a form of step 2 is known and one of step 3 is not. The first form
        // asks only for ownership.
        var isKnown = isFirst ? Data.Owned : Data.EvolutionStep >= form.evoStep;
        toggleUnlock.SetToggle(isKnown);
        // An unowned first form keeps its colours and only its text is locked; later unknown forms
        // become black shapes.
        skeleton.Tint = isFirst || isKnown ? Color.White : Color.Black;
    }
}
