/// <summary>Which badge stands below which other one: content/Settings/NoticeIconConfig.json.</summary>
public class NoticeIconConfig : Vantor.AssetSingleton<NoticeIconConfig>
{
    public List<NoticeIconRelation> Relations = [];

    public class NoticeIconRelation
    {
        public BadgeType Type;
        /// <summary>None for one that stands alone.</summary>
        public BadgeType ParentType;

        // For tools that draw the tree.
        public string IconPath = "";
        public Color IconColor = new(1, 0, 0);
    }
}
