using KOL.Vantor.Table;

/// <summary>Leaves the map of the dungeons a frame to stand.</summary>
public class TutoImpl_DungeonMapScroll(TableTutorialData row) : TutoImpl(row)
{
    public override IEnumerator<Wait> OnExecute()
    {
        yield return Wait.EndOfFrame;
    }
}

/// <summary>The same for the doors.</summary>
public class TutoImpl_ForceOpenElementalDungeon(TableTutorialData row) : TutoImpl(row)
{
    public override IEnumerator<Wait> OnExecute()
    {
        yield return Wait.EndOfFrame;
    }
}
