/// <summary>A row of dots: how many steps there are, and how many are done.</summary>
public class UIStep : Component, IWidget
{
    /// <summary>
    /// The number of dots made, and so the most that can be shown. A dot of 28 and a spacing of 6
    /// make the 34 that the width is reckoned with.
    /// </summary>
    const int MostSteps = 8;

    public UIStepElement[] uiElements;

    public SceneObject Layout() => new(nameof(UIStep), Place.Center(MostSteps * 34, 30))
    {
        this,
        new RowLayout { Spacing = 6, Align = Align.Center },
        Look.Elements(MostSteps, out uiElements),
    };

    /// <summary>
    /// With a total of 5 and 2 active, dots 0 and 1 are lit, 2 to 4 are unlit and 5 to 7 are
    /// hidden. A total above 8 shows 8.
    /// </summary>
    public void Refresh(int totalCount, int activeCount)
    {
        for (var i = 0; i < uiElements.Length; i++)
        {
            uiElements[i].SceneObject.Active = i < totalCount;
            // Hidden dots keep their old look, which does no harm: the call that shows them again
            // also sets it.
            if (i < totalCount) uiElements[i].Refresh(i < activeCount);
        }
    }
}

public class UIStepElement : Component, IWidget
{
    public SceneObject goActive;
    public SceneObject goInactive;

    public SceneObject Layout() => new(nameof(UIStepElement), Place.Left(28, 28))
    {
        this,
        Dot(Color.Hex("#b9a097")).As(out goInactive),
        Dot(Look.Accent).As(out goActive),
    };

    /// <summary>
    /// Both dots fill the same place, so exactly one is on at a time.
    /// </summary>
    public void Refresh(bool active)
    {
        goActive.Active = active;
        goInactive.Active = !active;
    }

    static SceneObject Dot(Color color) => new("Dot", Place.Fill) { new Image { Sprite = Look.Art("GaugeFill"), Tint = color, TakesPointer = false } };
}
