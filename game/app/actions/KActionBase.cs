namespace qo;

/// <summary>An event that publishers and listeners share, so that neither has to know the other.</summary>
public abstract class KActionBase;
