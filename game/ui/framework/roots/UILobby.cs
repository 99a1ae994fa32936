/// <summary>What is on the screen in the lobby and on the field.</summary>
public class UILobby : SceneUI;
