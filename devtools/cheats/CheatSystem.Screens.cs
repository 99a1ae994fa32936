using System.Globalization;

namespace Devtools;

public partial class CheatSystem
{
    /// <summary>Where the particles of widgets lie.</summary>
    void ParZ(string arg)
    {
        if (!float.TryParse(ToString(arg, 0), CultureInfo.InvariantCulture, out var z)) return;
        foreach (var effect in World.FindAll<UIEffectObject>(inactive: true)) effect.Transform.LocalPosition = effect.Transform.LocalPosition with { Z = z };
    }

    void GUI() => Templates.Find(nameof(DeveloperGUIConsole)).Copy();

    void OpenPopup(string arg) => UIPopupManager.Instance.OpenPopup(ToString(arg, 0));

    void OpenCurrencyLack(string arg) => UIPopupManager.Instance.OpenPopup<UICurrencyLackPopup>(new UICurrencyLackPopupParam { currencyData = User.Currency.GetCurrencyData(ToString(arg, 0)) });

    void AddAreaSymbol(string arg)
    {
        User.Stage.AddAreaSymbol(ToString(arg, 0));
        UIPopupManager.Instance.Refresh();
    }

    /// <summary>For players who never chose one. It counts from the next start of the texts.</summary>
    void DefaultLanguage(string arg) => App.DefaultLanguage = Enum.Parse<SystemLanguage>(ToString(arg, 0));
}
