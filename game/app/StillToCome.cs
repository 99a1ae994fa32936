// What the start of the game calls and nobody has built yet, with the least that it asks. Whoever builds one takes it out of here.

/// <summary>Says what a won stage brought.</summary>
public abstract class UIStageClearPopup : BaseUIPopup;

/// <summary>How much the player has of a currency. It has its layout already.</summary>
public partial class UICurrencyElement : UIEntity
{
    public Transform offsetDest;
    public Image imageIcon;
    public UIText textAmount;
    public Canvas canvas;
    public SceneObject objPurchase;

    public KOL.Vantor.Table.TableCurrencyData CurrencyData { get; private set; }

    public void Initialize(string key)
    {
        CurrencyData = Table.Currency.Get(key);
        imageIcon.Sprite = CurrencyData.GetIcon();
        textAmount.text = User.Currency.GetValue(key).ToString();
        objPurchase.Active = key == "Currency_Energy";
    }

    public override void Release() => CurrencyData = null;
    public void TweenCurrency() { }
    public void OnClickPurchase() => UIPopupManager.Instance.TryOpenPopup("UIPurchaseEnergyPopup");
}

/// <summary>Name, level and experience of the player, at the left of the top bar.</summary>
public class UITamerInfo : Component, IWidget
{
    public SceneObject Layout() => new("TamerInfo", Place.TopLeft(280, 80)) { this };
    public void Refresh() { }
    public void RefreshLevel(int level) { }
    public void PlayAnimation(int from, int to) { }
}

/// <summary>Where the player is in the world.</summary>
public class UIStageInfo : UIEntity;

/// <summary>What the player is to do next.</summary>
public class UIMission : UIEntity;

/// <summary>Announces a stage.</summary>
public class UIStageStart : Component
{
    public void Play() { }
    public void Clear() { }
}

public class InputManager : Vantor.MonoSingleton<InputManager>
{
    public void Initialize() { }
    public void Release() { }
}

public class TutorialManager : Vantor.MonoSingleton<TutorialManager>
{
    /// <summary>The step that the player is led through, or null.</summary>
    public KOL.Vantor.Table.TableTutorialData TableTutorialData => null;

    public void Initialize() { }
    public void Release() { }
}

public class RechargeManager : Vantor.MonoSingleton<RechargeManager>
{
    public void Initialize() { }
    public void Release() { }
}

public class PackageManager : Vantor.MonoSingleton<PackageManager>
{
    public void Initialize() { }
    public void Release() { }
}
