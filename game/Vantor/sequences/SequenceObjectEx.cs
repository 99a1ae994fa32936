namespace Vantor;

/// <summary>A drawing that is sent on its way and taken back when it has arrived. The steps of its flight are still to come.</summary>
public class SequenceObjectEx : Component
{
    protected SpriteRenderer render;

    public SpriteRenderer GetRender() => render;

    protected override void WhenCreated() => render = InChildren<SpriteRenderer>(inactive: true);
}
