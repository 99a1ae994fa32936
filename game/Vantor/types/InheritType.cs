namespace KOL.Base;

/// <summary>A service interface and the class that implements it.</summary>
public record InheritType(Type InterfaceType, Type InheritClassType);
