/// <summary>A row of marks, one for each chance that is left.</summary>
public class UICaptureChance : Component
{
    public Toggler[] toggles;

    public void Refresh(int count)
    {
        for (var i = 0; i < toggles.Length; i++) toggles[i].SetToggle(i < count);
    }
}
