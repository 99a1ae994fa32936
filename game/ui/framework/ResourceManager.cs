/// <summary>Drawings, skeletons, sounds and materials by name, and the art, colours and names of the game's values. What there isn't yields nothing.</summary>
public class ResourceManager : Vantor.MonoSingleton<ResourceManager>
{
    /// <summary>Reads all skeletons ahead, so that none holds up a frame when it first appears.</summary>
    public void Initialize() => ReadSkeletons().Forget();

    /// <summary>
    /// The typed helpers below load through here, so a name is looked up together with the type of
    /// asset that is wanted.
    /// </summary>
    public static T Get<T>(string name) where T : class => Assets.Load<T>(name);

    public static Sprite GetSprite(string name) => Get<Sprite>(name);
    public static Material GetMaterial(string name) => Get<Material>(name);
    public static SoundClip GetClip(string name) => Get<SoundClip>(name);

    public static Material UIGrayscale => GetMaterial("Common_UI_Grayscale");

    /// <summary>Greys out what the player can't pay.</summary>
    public static Material GetPurchasableMaterial(Price price) => PurchaseManager.CanPurchase(price) ? null : UIGrayscale;
    /// <summary>
    /// Null stands for no greying, when PurchaseManager accepts the prices together as one
    /// purchase.
    /// </summary>
    public static Material GetPurchasableMaterial(Price[] prices) => PurchaseManager.CanPurchase(prices) ? null : UIGrayscale;

    /// <summary>The figure that all tamers are dressed on.</summary>
    public static SkeletonData TamerDefault => Get<SkeletonData>("Tamer");

    /// <summary>
    /// The member's name is part of the drawing's name, so renaming a tribe means renaming its
    /// drawing. An undefined number throws here instead of asking for a drawing named after a
    /// number.
    /// </summary>
    public static Sprite GetSprite(TribeType tribe) =>
        GetSprite("Img_Icon_Tribe_" + (Enum.IsDefined(tribe) ? tribe : throw NoArt(tribe)));

    /// <summary>
    /// Defence has an arm of its own because its drawing is spelled "Defense"; the other roles use
    /// their member names. None has no drawing and gives null.
    /// </summary>
    public static Sprite GetSprite(RoleType role) => role switch
    {
        RoleType.None => null,
        RoleType.Defence => GetSprite("Img_Icon_RoleType_Defense"),
        RoleType.Attack or RoleType.Special or RoleType.Support => GetSprite("Img_Icon_RoleType_" + role),
        _ => throw NoArt(role),
    };

    /// <param name="step">From 0 to 4.</param>
    public static string GetEvoStar(int step) => step is >= 0 and <= 4 ? $"Icon_Evo_Star_{step + 1}" : throw NoArt(step);

    /// <summary>
    /// Steps count from 0 and drawings from 1: step 0 shows Icon_Evo_Star_1, step 4 shows
    /// Icon_Evo_Star_5. Any other step throws in GetEvoStar.
    /// </summary>
    public static Sprite GetEvoStarSprite(int step) => GetSprite(GetEvoStar(step));
    public static Sprite GetRankStarSprite() => GetSprite("Icon_CreStar02");
    public static Sprite GetAscendStarSprite() => GetSprite("Icon_CreStar01");

    /// <summary>
    /// The number is the rarity's value plus one, in two digits, so value 0 asks for "_01". The
    /// order of the enum's values therefore decides which drawing is shown.
    /// </summary>
    public static Sprite GetFormationSprite(Rarity rarity) => GetSprite($"Img_Icon_Formation_{(int)rarity + 1:D2}");
    public static Sprite GetRarityFrameSprite(Rarity rarity) => GetSprite($"Img_Icon_RarityText_BG_{(int)rarity + 1:D2}");

    /// <summary>
    /// Here the name comes from the rarity table instead of the enum's value, so each rarity in use
    /// needs a row there.
    /// </summary>
    public static Sprite GetItemBackgroundSprite(Rarity rarity) => GetSprite(Table.Rarity.GetData(rarity).itemBg);

    public static Sprite GetNetIconSprite(NetRarity net) => GetSprite($"Icon_CreatureNet{(int)net + 1:D2}");
    public static Sprite GetNetImageSprite(NetRarity net) => GetSprite($"Img_Capture_Net_{(int)net + 1:D2}");

    /// <summary>
    /// A rarity added to the enum throws here and in GetBackgroundColor until it has an entry in
    /// both.
    /// </summary>
    public static Color32 GetTextColor(Rarity rarity) => rarity switch
    {
        Rarity.Common => Colors.CreatureGradeText_Common,
        Rarity.Uncommon => Colors.CreatureGradeText_Uncommon,
        Rarity.Rare => Colors.CreatureGradeText_Rare,
        Rarity.Epic => Colors.CreatureGradeText_Epic,
        Rarity.Legendary => Colors.CreatureGradeText_Legendary,
        Rarity.Mythic => Colors.CreatureGradeText_Mythic,
        _ => throw NoArt(rarity),
    };

    public static Color32 GetBackgroundColor(Rarity rarity) => rarity switch
    {
        Rarity.Common => Colors.CREATURE_RARITY_BG_COMMON,
        Rarity.Uncommon => Colors.CREATURE_RARITY_BG_UNCOMMON,
        Rarity.Rare => Colors.CREATURE_RARITY_BG_RARE,
        Rarity.Epic => Colors.CREATURE_RARITY_BG_EPIC,
        Rarity.Legendary => Colors.CREATURE_RARITY_BG_LEGENDARY,
        Rarity.Mythic => Colors.CREATURE_RARITY_BG_MYTHIC,
        _ => throw NoArt(rarity),
    };

    /// <summary>
    /// Unlike the rarity colours this doesn't throw: None and unknown roles get white.
    /// </summary>
    public static Color GetRoleBgColor(RoleType role) => role switch
    {
        RoleType.Attack => new Color32(255, 10, 0),
        RoleType.Defence => new Color32(0, 96, 255),
        RoleType.Special => new Color32(210, 0, 238),
        RoleType.Support => new Color32(138, 229, 0),
        _ => Color.White,
    };

    /// <summary>
    /// An undefined net gives null, whereas GetSkinName throws for an undefined part. Value 0 uses
    /// the key ending in 1.
    /// </summary>
    public static string GetNetName(NetRarity net) => Enum.IsDefined(net) ? Localize.Get($"Localize_Net_{(int)net + 1}") : null;

    public static string GetSkinName(SkinPart part) => Enum.IsDefined(part) ? Localize.Get($"Localize_TamerSkinName_{(int)part + 1}") : throw NoArt(part);

    /// <summary>
    /// None has to come before the general arm, as it is a defined value too and would be given a
    /// key. Text keys lie one below the enum's value: value 1 reads Localize_GrowthType_0.
    /// </summary>
    public static string GetSkillGrowthType(SkillGrowthType type) => type switch
    {
        SkillGrowthType.None => "",
        _ when Enum.IsDefined(type) => Localize.Get($"Localize_GrowthType_{(int)type - 1}"),
        _ => throw NoArt(type),
    };

    /// <summary>The key of the text.</summary>
    public static string GetTypeName(SkillType type) =>
        type != SkillType.None && Enum.IsDefined(type) ? "Localize_Common_BossGuide_" + type : throw NoArt(type);

    /// <summary>
    /// Limited and SecretOffer show their member names untranslated. For the others the name in
    /// capitals completes the key; the invariant form keeps that key the same under cultures with
    /// their own casing, such as the Turkish i.
    /// </summary>
    public static string GetLabelText(ProductLabelType type) => type switch
    {
        ProductLabelType.None => "",
        ProductLabelType.Limited or ProductLabelType.SecretOffer => type.ToString(),
        _ when Enum.IsDefined(type) => Localize.Get("Localize_ShopLabel_" + type.ToString().ToUpperInvariant()),
        _ => throw NoArt(type),
    };

    /// <summary>Not before the game has loaded, and one for each frame: all at once would hold it up.</summary>
    static async Task ReadSkeletons()
    {
        // Polls the loop's state, so that reading starts only once it has stopped hurrying.
        await Tasks.Until(static () => !Loop.Hurries);
        // Task.Run moves the reading off the calling thread, and awaiting it inside the loop keeps
        // the files one after another instead of starting them all together.
        foreach (var file in Assets.FilesOf("Skeletons")) await Task.Run(() => Get<SkeletonData>(file.Path));
    }

    /// <summary>
    /// Returns the exception instead of throwing it, so that callers can write "throw NoArt(...)"
    /// as an arm of an expression. The compiler fills in name with the text of the argument:
    /// NoArt(role) with the value 9 reads "Nothing shows the role 9."
    /// </summary>
    static ArgumentOutOfRangeException NoArt(object value, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(value))] string name = null) =>
        new(name, value, $"Nothing shows the {name} {value}.");
}
