// What the tamer owns and wears.
public partial class UserAccount
{
    /// <summary>One for each part of the body that ever wore something; null for one that is bare now.</summary>
    public List<string> UsingSkins => [.. m_UsingSkins.Values];

    public bool HasSkin(string costumeKey) => m_TamerSkins.ContainsKey(costumeKey);

    /// <param name="forceUse">Puts it on too.</param>
    public void AddSkin(string costumeKey, bool forceUse)
    {
        m_TamerSkins.TryAdd(costumeKey, new AccountSkinData(costumeKey));
        if (forceUse) SetCostume(costumeKey);
    }

    public void AddSkins(params string[] costumeKeys)
    {
        foreach (var costume in costumeKeys) AddSkin(costume, forceUse: true);
    }

    public void SetCostume(string costumeKey)
    {
        if (Table.TamerCostume.GetData(costumeKey) is { } costume) m_UsingSkins[costume.part] = costumeKey;
    }

    public bool IsEquiped(string costumeKey) => GetCostumeKey(PartOf(costumeKey)) == costumeKey;

    public string GetCostumeKey(SkinPart part) => m_UsingSkins[part];

    public void RemoveSkin(SkinPart skinPart) => m_UsingSkins[skinPart] = null;

    public void RemoveSkin(string costumeKey) => RemoveSkin(PartOf(costumeKey));

    static SkinPart PartOf(string costumeKey) => Table.TamerCostume.GetData(costumeKey).part;
}
