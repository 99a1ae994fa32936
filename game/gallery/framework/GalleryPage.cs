namespace Gallery;

/// <summary>A small scene that shows one thing alone. Deriving a class is all that a new page needs.</summary>
public abstract class GalleryPage
{
    /// <summary>What it is opened by: the class name without "Page", in lower case.</summary>
    public virtual string Name => GetType().Name.Replace("Page", "").ToLowerInvariant();

    /// <summary>One line below the name: what is to be seen, and the keys that do something.</summary>
    public abstract string Hint { get; }

    /// <summary>It shows a whole screen with its top bar: the name and the line below it stand at the bottom.</summary>
    public virtual bool IsScreen => false;

    /// <summary>What it was opened at, as in "creatures:Fernip"; usually null.</summary>
    public string Thing { get; internal set; }

    /// <summary>Whether it can be opened at this thing.</summary>
    public virtual bool Knows(string thing) => false;

    /// <summary>Builds the scene. Both objects end when the page is left.</summary>
    /// <param name="stage">At the middle of the world, which is seen 12.8 × 7.2 units large.</param>
    /// <param name="canvas">As large as the window; 1280 × 720 units or more.</param>
    public abstract void Open(SceneObject stage, SceneObject canvas);

    public virtual void Close() { }
}
