/// <summary>The base of the widgets that follow a unit.</summary>
public class UIStatus : UIEntity;
