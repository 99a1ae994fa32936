namespace Vantor.UI;

/// <summary>Setters that answer the object itself, so that they are written one after the other.</summary>
public static class UIBasePopupContextExtention
{
    public static T SetPoupRoot<T>(this T t, Transform poupRoot) where T : UIBasePopupParam
    {
        t.popupRoot = poupRoot;
        return t;
    }

    public static T SetPopupName<T>(this T t, string popupName) where T : UIBasePopupParam
    {
        t.popupName = popupName;
        return t;
    }

    public static T AddConfirmCallback<T>(this T t, Action callback) where T : UIBasePopupParam
    {
        t.onConfirmCallback += callback;
        return t;
    }

    public static T AddCancelCallback<T>(this T t, Action callback) where T : UIBasePopupParam
    {
        t.onCancelCallback += callback;
        return t;
    }

    public static T AddCloseCallback<T>(this T t, Action callback) where T : UIBasePopupParam
    {
        t.onCloseCallback += callback;
        return t;
    }

    public static T SetConfirmCallback<T>(this T t, Action callback) where T : UIBasePopupParam
    {
        t.onConfirmCallback = callback;
        return t;
    }

    public static T SetCancelCallback<T>(this T t, Action callback) where T : UIBasePopupParam
    {
        t.onCancelCallback = callback;
        return t;
    }

    public static T SetCloseCallback<T>(this T t, Action callback) where T : UIBasePopupParam
    {
        t.onCloseCallback = callback;
        return t;
    }

    public static T SetLockClose<T>(this T t, bool isLockClose) where T : UIBasePopupParam
    {
        t.isLockClose = isLockClose;
        return t;
    }
}
