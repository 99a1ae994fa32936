/// <summary>What a creature wears. A place or a stone that is touched opens the list of stones beside it.</summary>
/// <remarks>Popups that ask before a swap only take stones off. Then they send the message of the button again, and this page puts the stone on.</remarks>
public partial class UICreatureInfoNavPanelEquip : UICreatureInfoNavPanel
{
    const float SecondsBetweenSets = 0.15f;

    public UIArtifactSlot[] slots;
    public UICreatureInfoArtifactInfoView artifactInfoView;
    public UICreatureTotalStats totalStats;
    public UIArtifactSetIcon[] uiArtifactSetIcons;
    public UIRuneSetsPopover UIRuneSetsPopover;
    public UIArtifactScrollerView uiArtifactScrollerView;

    /// <summary>The whole sets that the player has seen light up.</summary>
    List<string> m_CachedSets = [];

    public override void SetData(CreatureData creatureData)
    {
        base.SetData(creatureData);
        m_CachedSets = CompleteSets();
        artifactInfoView.Initialize(creatureData);
        if (creatureData is not null) totalStats.OnEnter(creatureData);
        uiArtifactScrollerView.Initialize(new ScrollSortingArtifactData(null), artifactInfoView.uiSelectArtifactData, creatureData);
        OnRefresh();
    }

    public override void OnEnter()
    {
        base.OnEnter();
        if (Data is not null) totalStats.OnEnter(Data);
        UIRuneSetsPopover.OnBtnExit();
        OnRefresh();
    }

    public override void OnExit()
    {
        base.OnExit();
        totalStats.OnExit();
        artifactInfoView.OnExit();
        uiArtifactScrollerView.OnExit();
        UIRuneSetsPopover.OnBtnExit();
        StopRoutines();
    }

    public override void OnRelease()
    {
        base.OnRelease();
        artifactInfoView.OnRelease();
        uiArtifactScrollerView.Release();
    }

    public override void OnRefresh()
    {
        base.OnRefresh();
        if (Data is null) return;
        foreach (var slot in slots)
        {
            slot.OnRefresh(Data.GetArtifactGuid(slot.partType), Data);
            slot.OnActiveSelectObj(artifactInfoView.uiSelectArtifactData);
        }
        if (artifactInfoView.IsShown)
        {
            artifactInfoView.RefreshDetailPopup();
            uiArtifactScrollerView.ReloadData(true);
        }
        uiArtifactScrollerView.Refresh();
        OnRefreshArtifactSetIcon();
    }

    public void OnRefreshArtifactSetIcon() => UIUtility.ActivateElements(uiArtifactSetIcons, CompleteSets(), static (_, icon, key) => icon.OnRefresh(key));

    /// <summary>Back to the creature. Sets that have become whole meanwhile light up.</summary>
    public void OnBtnCloseArtifactInfoView()
    {
        artifactInfoView.OnExit();
        uiArtifactScrollerView.OnExit();
        totalStats.Refresh(Data, artifactInfoView.uiSelectArtifactData);
        StartRoutine(OnPlaySetAnim());
    }

    public IEnumerator<Wait> OnPlaySetAnim()
    {
        var (sets, before, known) = (CompleteSets(), m_CachedSets, 0);
        m_CachedSets = sets;
        for (var i = 0; i < sets.Count && i < uiArtifactSetIcons.Length; i++)
        {
            if (known < before.Count && sets[i] == before[known])
            {
                known++;
                continue;
            }
            uiArtifactSetIcons[i].OnPlaySetAnim();
            yield return Wait.Seconds(SecondsBetweenSets);
        }
    }

    /// <summary>The head of the screen shows it.</summary>
    public void RefreshCreatureInfoCombatPower() => EventManager.UI.Send(EventName.UICreatureInfoPopup.OnRefresh);

    List<string> CompleteSets() => Data is null ? [] : Logic.Artifact.SortingCompleteSets(Data.equipArtifacts.Values);
}
