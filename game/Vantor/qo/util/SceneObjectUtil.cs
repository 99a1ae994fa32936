/*
 * Searches breadth-first for components below an object, leaving out the object itself; layers and
 * root canvases find their children with it.
 */
namespace qo;

public static class SceneObjectUtil
{
    /// <summary>Level by level below the parent, down to a depth; 0 means all.</summary>
    public static T[] GetComponentsInChildrenDepth<T>(Transform parent, bool includeInactive, int depth, bool onlyFirstComponent) where T : class
    {
        var found = new List<T>();
        IEnumerable<SceneObject> level = parent.SceneObject.Children;
        for (var at = 1; level.Any(); at++)
        {
            // A child left out here takes its whole subtree with it, because the next level is
            // built from this array.
            var counted = level.Where(child => includeInactive || child.Active).ToArray();
            foreach (var child in counted)
            {
                var components = child.Components.OfType<T>();
                found.AddRange(onlyFirstComponent ? components.Take(1) : components);
            }
            // Counting starts at 1, so depth 1 ends after the direct children, while 0 never
            // matches and the loop runs until a level is empty.
            if (at == depth) break;
            level = counted.SelectMany(child => child.Children).ToArray();
        }
        return [.. found];
    }
}
