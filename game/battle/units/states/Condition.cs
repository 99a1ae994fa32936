/// <summary>A test that a state can make.</summary>
public abstract class Condition<T>
{
    public abstract bool IsPass(T data);
}
