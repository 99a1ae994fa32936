namespace Engine;

enum DebugKind { Text, Button, Toggle, Field, Slider, Title, Space, Column, Row, Scroll }

/// <summary>A widget or a group as it was last asked for, and where it stands. Kept from frame to frame, so that unchanged texts stay ready.</summary>
sealed class DebugNode
{
    public DebugKind Kind;
    public ulong Id;
    public DebugStyle Style = DebugStyle.None;
    public Matrix3x2 ToPixels;

    /// <summary>The group that it is in; -1 for none.</summary>
    public int Parent;

    /// <summary>The number of the node behind all that is in it.</summary>
    public int End;
    public int Children;

    /// <summary>Has a place of its own instead of one in the order of its group.</summary>
    public bool Floats;

    /// <summary>Takes the room that the others leave.</summary>
    public bool Stretches;

    /// <summary>0 where it is as large as it needs.</summary>
    public Vector2 Wanted;

    /// <summary>Of a slider, how far it is from 0 to 1; of a toggle, 1 when it is on.</summary>
    public float Value;

    /// <summary>How far what is inside has been scrolled.</summary>
    public Vector2 Scrolled;

    public DebugText Text { get; } = new();

    /// <summary>What is inside needs, and with it the node itself.</summary>
    public Vector2 Content, Needs;

    /// <summary>From the upper left corner down.</summary>
    public Rect Area;

    /// <summary>What can be seen of it, in pixels.</summary>
    public Rect Clip;

    public Rect Inner => Area.Grown(-Style.Padding);

    /// <summary>The room of the text, beside the mark of a toggle.</summary>
    public Rect TextArea => Rect.Between(new Vector2(Inner.Left + Mark, Inner.Bottom), Inner.Max);

    /// <summary>Its size without what is inside.</summary>
    public Vector2 Least => Kind is DebugKind.Field or DebugKind.Slider or DebugKind.Toggle ? new Vector2(Mark, Style.TextSize * TextLines.Height) : Vector2.Zero;

    public bool IsRow => Kind == DebugKind.Row;
    public bool IsGroup => Kind >= DebugKind.Column;

    /// <summary>Says beside what is inside how far it has been scrolled.</summary>
    public bool HasBar => Kind == DebugKind.Scroll && Content.Y > Inner.Height;

    public bool CanBePressed => Kind is > DebugKind.Text and < DebugKind.Space or DebugKind.Scroll;

    /// <summary>What can't be seen hides nothing of the game from the pointer.</summary>
    public bool IsSeen => Style.Fill.A > 0 || Text.Size.X > 0;

    float Mark => Kind == DebugKind.Toggle ? Style.TextSize + 8 : 0;
}
