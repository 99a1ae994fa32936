/// <summary>What is on the screen during a battle.</summary>
public class UIGame : SceneUI;
