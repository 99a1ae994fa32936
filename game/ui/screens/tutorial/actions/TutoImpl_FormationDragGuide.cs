using KOL.Vantor.Table;

/// <summary>The player drags a creature from the first place of the formation to another one. Nothing else can be touched meanwhile.</summary>
public class TutoImpl_FormationDragGuide(TableTutorialData row) : TutoImpl(row)
{
    public const int Source = 0, Destination = 3;

    SceneObject m_OriginalParent;

    public override IEnumerator<Wait> OnExecute()
    {
        Then = static () => { };
        if (UIPopupManager.Instance.GetPopup<UIBattleFormationPopup>() is not { } popup) yield break;
        var formation = popup.Param.FormationData;
        Fill(formation);
        var guid = formation.SlotInfos[Source].unitInfo.guid;
        var slots = popup.uiFormation.uiP1SlotElements;
        slots[Source].uiDeployElement.IsTouchLock = true;
        m_OriginalParent = slots[Source].SceneObject.Parent;
        popup.goDragGuide.Active = true;
        SceneObject[] shown = [popup.uiFormation.uiP1Points[Destination].SceneObject, slots[Destination].SceneObject, slots[Source].SceneObject, popup.goDragGuide];
        var homes = Array.ConvertAll(shown, static part => (part.Parent, part.SiblingIndex));
        try
        {
            Show(shown);
            yield return Wait.Until(() => !IsOpen(popup) || formation.FindFirstSlotIndex(guid) != Source);
        }
        finally
        {
            popup.goDragGuide.Active = false;
            PutBack(shown, homes);
        }
        Then = IsOpen(popup) ? static () => TutorialManager.Instance.SetNext() : static () => TutorialManager.Instance.SetPrev(1);
    }

    static bool IsOpen(UIBattleFormationPopup popup) => ReferenceEquals(UIPopupManager.Instance.GetPopup<UIBattleFormationPopup>(), popup);

    /// <summary>New players have nobody in their team.</summary>
    static void Fill(FormationData formation)
    {
        if (!formation.IsEmpty(Source)) return;
        if (formation.Any()) EventManager.UI.Send(EventName.Formation.Swap, formation.SlotInfos.Keys.First(), Source);
        else EventManager.UI.Send(EventName.Formation.TryInsert, User.Creature.CachedCreatureDatas[0]);
    }

    static void Show(SceneObject[] parts)
    {
        var lesson = TutorialManager.Instance;
        lesson.dim.Play();
        lesson.focus.Play();
        foreach (var part in parts) part.SetParent(lesson.focus.SceneObject);
    }

    /// <summary>Where they were among their neighbours. Their popup may be gone, and they with it.</summary>
    static void PutBack(SceneObject[] parts, (SceneObject Parent, int Index)[] homes)
    {
        // In the order of their places: each one counts on those before it.
        foreach (var (part, home) in parts.Zip(homes).OrderBy(static pair => pair.Second.Index))
        {
            if (home.Parent == null)
            {
                World.Destroy(part);
                continue;
            }
            part.SetParent(home.Parent);
            part.SiblingIndex = home.Index;
        }
    }
}
