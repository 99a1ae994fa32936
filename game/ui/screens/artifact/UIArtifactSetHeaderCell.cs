/// <summary>The title above the stones of a set, which folds them in and out.</summary>
public partial class UIArtifactSetHeaderCell : ListCell
{
    public Image image_Icon;
    public Label text_Name;
    public Label text_Option;

    /// <summary>All groups together.</summary>
    public ActiveToggler togglerMulti;
    public ActiveToggler togglerSingle;

    /// <summary>
    /// The list's own object, not a copy: flags changed there are seen here at the next refresh.
    /// </summary>
    ArtifactSetHeaderItem m_headerData;
    Action<ArtifactSetType, TribeType> onIndividualToggle;
    Action onGlobalToggle;

    /// <summary>
    /// Called again whenever the cell gets another header, so it sets or hides all that depends on
    /// the kind of group.
    /// </summary>
    public void Initialize(ArtifactSetHeaderItem headerData, Action onGlobalToggleCallback, Action<ArtifactSetType, TribeType> onIndividualToggleCallback)
    {
        (m_headerData, onGlobalToggle, onIndividualToggle) = (headerData, onGlobalToggleCallback, onIndividualToggleCallback);
        var category = Table.ArtifactCategory.GetData(headerData.SetType, headerData.TribeType);
        var isSet = HasSetType(headerData.SetType);
        image_Icon.Sprite = category.ShortIcon;
        image_Icon.Tint = category.LineColor;
        // Only a set shows how many stones it needs: with a count of 4, " (4)" follows the title.
        text_Name.Text = Localize.Get(category.title) + (isSet ? $" ({category.setRequireCount})" : "");
        // The parent is switched, so that the ground behind the text goes with it.
        text_Option.SceneObject.Parent.Active = isSet;
        if (isSet) text_Option.Text = category.GetSetEffectDesc();
        RefreshButtonStates();
    }

    public override void RefreshCellView()
    {
        // Only the arrows are renewed; title and effect stay as Initialize left them.
        base.RefreshCellView();
        RefreshButtonStates();
    }

    public void RefreshButtonStates()
    {
        // Both flags mean folded in, IsExpanded too despite its name, while the togglers are true
        // for open. Hence the negations.
        togglerMulti.SetToggle(!m_headerData.IsGlobalCollapsed);
        togglerSingle.SetToggle(!m_headerData.IsExpanded);
    }

    public void OnGlobalCollapseClick() => onGlobalToggle?.Invoke();

    /// <summary>
    /// Only reports the wish; the flags are changed by whoever gave the callback. The tribe goes
    /// along because groups of no set share the type NONE.
    /// </summary>
    public void OnIndividualToggleClick() => onIndividualToggle?.Invoke(m_headerData.SetType, m_headerData.TribeType);

    public static bool HasSetType(ArtifactSetType setType) => setType != ArtifactSetType.NONE;
}
