public partial class UICreatureGrowthSlider : IWidget
{
    public SceneObject Layout()
    {
        var amount = Look.Amount(Place.TopStrip(52), slider = new Slider { WholeNumbers = true }, OnClickChangeAmount, OnClickMaxAmount);
        // Joins the strip it controls, so OnActiveSlider shows or hides the whole strip.
        amount.Add(this);
        return amount;
    }
}
