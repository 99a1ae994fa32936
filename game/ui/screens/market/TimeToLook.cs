/// <summary>After a purchase something else is for sale under the pointer. It has to be seen before a press counts again.</summary>
public struct TimeToLook
{
    const float Seconds = 1;

    double end;

    public readonly bool IsRunning => Time.UnscaledNow < end;

    public void Begin() => end = Time.UnscaledNow + Seconds;
}
