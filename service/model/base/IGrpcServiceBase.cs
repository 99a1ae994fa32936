namespace KOL.Base;

/// <summary>Marks the list of operations that a service offers.</summary>
public interface IGrpcServiceBase;
