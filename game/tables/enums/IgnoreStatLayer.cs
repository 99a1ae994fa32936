/// <summary>Stats that a mode of battle leaves out. None does.</summary>
public enum IgnoreStatLayer;
