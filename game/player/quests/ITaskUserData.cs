/// <summary>Something that the player gets on with by doing things.</summary>
public interface ITaskUserData
{
    bool IsClaimed();
    bool IsClearAndNotClaimed();
    void Accept(TaskData taskData);
}
