/*
 * Calls an action on components in the order they joined. An int reached through slotOf holds each
 * one's index, negative while it is out, so Add and Remove need no search. Remove only blanks the
 * entry, which keeps indices steady under a running loop; Run closes the gaps afterwards.
 */
namespace Engine;

/// <summary>Components to call in each frame. Those that join while it runs have their turn in the next one.</summary>
sealed class FrameList(FrameList.SlotOf slotOf)
{
    public delegate ref int SlotOf(Component component);

    Component?[] items = new Component?[64];
    int count, gaps;
    bool running;

    public void Add(Component component)
    {
        if (slotOf(component) >= 0) return;
        if (count == items.Length) Array.Resize(ref items, count * 2);
        slotOf(component) = count;
        items[count++] = component;
    }

    public void Remove(Component component)
    {
        ref var slot = ref slotOf(component);
        if (slot < 0) return;
        items[slot] = null;
        // Allows joining again at once, in a new entry at the end.
        slot = -1;
        gaps++;
    }

    public void Run(Action<Component> call)
    {
        if (running) throw new InvalidOperationException("A frame can't be made inside a frame.");
        running = true;
        try
        {
            for (int i = 0, end = count; i < end; i++)
                if (items[i] is { } component) call(component);
        }
        finally
        {
            running = false;
        }
        if (gaps > 0) Close();
    }

    void Close()
    {
        var kept = 0;
        // With A, null, C, C moves from 2 to 1, its slot follows and count becomes 2.
        for (var i = 0; i < count; i++)
        {
            if (items[i] is not { } component) continue;
            items[kept] = component;
            slotOf(component) = kept++;
        }
        Array.Clear(items, kept, count - kept);
        count = kept;
        gaps = 0;
    }
}
