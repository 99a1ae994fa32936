namespace KOL.Vantor.Table;

public partial class TableNpcData
{
    /// <summary>What the character wears, six parts in the order in which they are put on. Empty ones are left out then.</summary>
    public IReadOnlyList<string> Skins => [skin, eye, hair, deco, top, net];

    public TamerProfileData TamerProfileData => new(Localize.Get(name), skeletonData, Skins);
}
