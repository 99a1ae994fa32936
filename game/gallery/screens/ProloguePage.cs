/*
 * Plays the prologue's rows in the panel that the game uses, from the first row or from the one
 * that Thing names. Open picks the rows and lays out the panel, and Story adapts its start and its
 * end. Close only clears the popups.
 */
namespace Gallery;

public class ProloguePage : GalleryPage
{
    public override string Hint => "The opening story, without its battle. It can be opened at each row: prologue:Prologue_5_2.";

    public override bool IsScreen => true;

    public override bool Knows(string thing) => Table.Prologue.GetData(thing) is not null;

    public override void Open(SceneObject stage, SceneObject canvas)
    {
        // The start is looked for before the battles are taken out. So a battle's own key works
        // too, and the story then begins at the next row that isn't one.
        var panel = new Story { TablePrologueDatas = [.. Table.Prologue.Values.SkipWhile(step => Thing is not null && step.Key != Thing).Where(static step => step.type != "Battle")] };
        GameParts.Prepare(stage, canvas, panel.Layout());
    }

    public override void Close() => UIPopupManager.Instance.ClearPopup();

    /// <summary>It may begin in the middle of a scene, and stays where it is at the end.</summary>
    class Story : UIProloguePanel
    {
        protected override void WhenStarted()
        {
            base.WhenStarted();
            // Fired after the base has started, because a story that begins in the middle may have
            // skipped the row that fades in.
            animatorScreenFader.Fire("FadeIn");
        }

        protected override void Leave() { }
    }
}
