namespace KOL.Base;

/// <summary>Marks what the platform's inventories hold.</summary>
public interface KolItem;
