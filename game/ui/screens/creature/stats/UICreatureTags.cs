/*
 * Shows a creature's role as text and icon; the text is the enum member's own name, not a
 * localized one.
 */
using KOL.Vantor.Table;

/// <summary>What a creature does in a team.</summary>
public partial class UICreatureTags : Component
{
    public UIText textRole;
    public Image imageRoleIcon;

    public void Refresh(TableCreatureData tableCreatureData)
    {
        textRole.text = tableCreatureData.role.ToString();
        imageRoleIcon.Sprite = ResourceManager.GetSprite(tableCreatureData.role);
    }
}
