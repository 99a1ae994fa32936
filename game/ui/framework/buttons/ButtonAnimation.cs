/// <summary>The library's, for layouts of the game.</summary>
public class ButtonAnimation : Vantor.ButtonAnimation;
