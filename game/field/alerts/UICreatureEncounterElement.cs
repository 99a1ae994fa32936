/*
 * Shows one creature with its icon and a sign, then fades and switches itself off. PlayAnimation
 * starts the timed routine, and Initialize only fills in the content, so the two can follow each
 * other within the same call in either order.
 */
using KOL.Vantor.Table;

public partial class UICreatureEncounterElement : UKolTableItemElement<TableCreatureData>
{
    public SceneObject goNew;
    public SceneObject goRare;
    public Image imageIcon;
    public Animator aniamtor;

    /// <summary>Seconds.</summary>
    public float lifeTime = 3;
    public float animationTime = 0.33f;

    Routine m_Showing;

    public void Initialize(TableCreatureData row, EncounteringType encounteringType)
    {
        base.Initialize(row);
        imageIcon.Sprite = ResourceManager.GetSprite(Table.CreatureEvo.GetDataByAscend(row.Key, 1).icon);
        goNew.Active = encounteringType == EncounteringType.New;
        goRare.Active = encounteringType == EncounteringType.Rare;
    }

    public void PlayAnimation()
    {
        SceneObject.Active = true;
        SceneObject.MoveToBack();
        // A reused element may still be counting down; the old routine would switch it off in the
        // middle of its new showing.
        StopRoutine(m_Showing);
        m_Showing = StartRoutine(Show());
    }

    public void EndAnimation()
    {
        SceneObject.Active = false;
        StopRoutine(m_Showing);
    }

    IEnumerator<Wait> Show()
    {
        aniamtor.Set("Active", true);
        yield return Wait.Seconds(lifeTime);
        aniamtor.Set("Active", false);
        // Gives the fade of 0.3 seconds time to end before the element goes off, 3.33 seconds
        // after it came with the default times.
        yield return Wait.Seconds(animationTime);
        EndAnimation();
    }
}
