/// <summary>An artifact as lists show it.</summary>
public partial class UISetterArtifactElement : UISetter
{
    public UISetterAscendStar starSetter;
    public Label textLv;
    public Image imageBg;
    public Image imageIcon;

    /// <summary>The sign of its set, on the stone where the shape leaves room for it.</summary>
    public Image imageShortIcon;

    /// <summary>Who wears it, on a badge of its own.</summary>
    public Image imageEquipCreature;

    public Transform trTrianglePos;
    public Transform trMoonPos;
    public Transform trNormalPos;

    public void Set(ArtifactData data)
    {
        if (starSetter != null) starSetter.Set(data.Rank, 0);
        SetText(textLv, data.Level > 0 ? $"+{data.Level}" : "");
        SetSprite(imageBg, ResourceManager.GetItemBackgroundSprite(data.Rarity));
        SetSprite(imageIcon, data.Icon);
        SetSprite(imageShortIcon, data.ShortIcon);
        var place = GetArtifactPartIconPos(data.PartType).LocalPosition;
        imageShortIcon.Transform.LocalPosition = place with { Z = 0 };
        imageEquipCreature.SceneObject.Parent.Active = false;
    }

    public void SetOwner(ArtifactData data)
    {
        var owner = User.Creature.GetCreatureData(data.ownerGuid);
        imageEquipCreature.SceneObject.Parent.Active = owner is not null;
        if (owner is not null) SetSprite(imageEquipCreature, owner.TableCreatureEvoData.GetIcon());
    }

    Transform GetArtifactPartIconPos(ArtifactPartType part) => part switch
    {
        ArtifactPartType.Triangle => trTrianglePos,
        ArtifactPartType.Moon => trMoonPos,
        _ => trNormalPos,
    };
}
