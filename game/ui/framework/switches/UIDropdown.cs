/// <summary>Opens a list of texts to choose one from. It only announces the choice: whoever applies it shows it with <see cref="OnRefresh"/>.</summary>
public class UIDropdown : Component
{
    /// <summary>The open list.</summary>
    public SceneObject objList;
    /// <summary>A mark for each option.</summary>
    public ActiveToggler[] toggler;
    public UIText textOption;
    public LocalizedTextComponent[] textOptions;

    /// <summary>Sent to all channels with the number of the chosen option.</summary>
    public string eventName;

    public int curIndex;

    /// <summary>For the back key. False if no list is open.</summary>
    public static bool CloseOpenOne()
    {
        if (World.FindAll<UIDropdown>().Find(static dropdown => dropdown.objList.Active) is not { } open) return false;
        open.OnClickList();
        return true;
    }

    public void Initialize()
    {
        objList.Active = false;
        OnRefresh(0);
    }

    public void OnRefresh(int index)
    {
        curIndex = index;
        for (var i = 0; i < toggler.Length; i++) toggler[i].SetToggle(i == index);
        textOption.text = Localize.Get(textOptions[index].localizeKey);
    }

    public void OnClickList() => objList.Active = !objList.Active;

    public void OnClickDropdownOption(int index)
    {
        if (index == curIndex) return;
        curIndex = index;
        objList.Active = false;
        EventManager.Send(eventName, index);
    }

    protected override void WhenEnabled() => Localize.OnLanguageChanged += ShowAgain;

    protected override void WhenDisabled() => Localize.OnLanguageChanged -= ShowAgain;

    void ShowAgain() => OnRefresh(curIndex);
}
