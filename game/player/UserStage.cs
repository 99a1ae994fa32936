/// <summary>How far the player has come.</summary>
public class UserStage
{
    public int FieldLevel { get; set; } = 1;
}
