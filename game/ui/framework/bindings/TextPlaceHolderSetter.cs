namespace QW.Binding;

public class TextPlaceHolderSetter : ValueSetter<Label, string>
{
    /// <summary>With "{0}" where the value belongs; otherwise the value stands alone.</summary>
    public string _placeHolderText;

    public override void UpdateTargetValue(Label target, string value) =>
        target.Text = _placeHolderText?.Contains("{0}", StringComparison.Ordinal) == true ? string.Format(_placeHolderText, value) : value;
}
