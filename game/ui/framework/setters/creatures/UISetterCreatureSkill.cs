/// <summary>The skill that an ascension gives a creature.</summary>
public partial class UISetterCreatureSkill : UISetter
{
    public Image imageIcon;
    public Label textName;
    public Label textDesc;

    /// <summary>Stays as it is when there is none.</summary>
    public void Set(string creatureKey, int evo)
    {
        var creature = Table.Creature.GetData(creatureKey);
        if (Table.CreatureAscend.GetData(evo).GetSkill(creature) is not { } skill) return;
        SetSprite(imageIcon, ResourceManager.GetSprite(skill.icon));
        SetText(textName, Localize.Get(skill.name));
        SetText(textDesc, Localize.Get(skill.desc));
    }
}
