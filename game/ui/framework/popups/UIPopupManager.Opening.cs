public partial class UIPopupManager
{
    public T OpenPopup<T>(object param = null) where T : BaseUIPopup => OpenPopup<T>(GetPopupName<T>(), param);

    public T OpenPopupName<T>(string name, object param = null) where T : BaseUIPopup => OpenPopup<T>(name, param);

    public BaseUIPopup OpenPopup(string name, object param = null) => OpenPopup<BaseUIPopup>(name, param);

    /// <param name="name">Of the template, for classes that have several.</param>
    public T OpenPopup<T>(string name, object param) where T : BaseUIPopup
    {
        var popup = UIResource.Get(name)?.Make().Get<T>() ?? throw new InvalidOperationException($"There is no popup \"{name}\" that is a {typeof(T).Name}.");
        popup.SceneObject.Wake(popup.Parent);
        Begin(popup, param);
        // It may have found that there is nothing to show.
        if (popup.WasClosed) return popup;
        m_PopupContainer.Push(popup);
        EventManager.Send(EventName.UIPopup.Open, name);
        return popup;
    }

    /// <summary>Whoever opens a popup that fails gets the error, and the game goes on without it.</summary>
    static void Begin(BaseUIPopup popup, object param)
    {
        try
        {
            popup.SetParam(param);
            popup.Initialize();
        }
        catch
        {
            popup.Discard();
            throw;
        }
    }

    /// <summary>One that is open already keeps its parameter.</summary>
    public T GetOrOpenPopup<T>(object param = null) where T : BaseUIPopup => GetPopup<T>() ?? OpenPopup<T>(param);

    /// <summary>For buttons: says so in a toast when there is no such popup yet.</summary>
    public BaseUIPopup TryOpenPopup(string name, object param = null)
    {
        if (UIResource.Get(name) is not null) return OpenPopup(name, param);
        UIToast.Show(Localize.Get(LocalizeKey.Localize_Toast_23));
        return null;
    }

    public void OpenPopupAsync(string name) => Run(() => OpenPopup(name)).Forget();

    public void OpenPopupAsync<T>(object param = null) where T : BaseUIPopup => Run(() => OpenPopup<T>(param)).Forget();

    static async Task Run(Func<BaseUIPopup> open) => await open().ToTask();
}
