/// <summary>Something that a lesson lays over the screen.</summary>
public abstract class UITutoBase : Component
{
    public virtual void Play() => SceneObject.Active = true;

    public virtual void Clear() => SceneObject.Active = false;
}

/// <summary>Darkens the screen.</summary>
public class UITutoDim : UITutoBase;

/// <summary>Keeps the player from everything else while somebody speaks. A press anywhere is one on what is said.</summary>
public class UITutoBlock : UITutoBase, IPointerClick
{
    public UITutoDialogue dialogue;

    public void OnPointerClick(PointerEvent eventData)
    {
        if (dialogue.imageTouch.TakesPointer) dialogue.OnNextClick();
    }
}
