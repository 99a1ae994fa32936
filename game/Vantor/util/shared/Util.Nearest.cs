namespace Vantor;

public partial class Util
{
    /// <summary>The one with the smallest distance, of equal ones the first; null when there is none.</summary>
    public static T GetNear<T>(IEnumerable<T> list, Func<T, float> distance) where T : class
    {
        T near = null;
        var smallest = float.MaxValue;
        foreach (var item in list)
        {
            var length = distance(item);
            if (length >= smallest) continue;
            (near, smallest) = (item, length);
        }
        return near;
    }

    /// <summary>The one with the largest distance above 0, of equal ones the first.</summary>
    public static T GetFar<T>(IEnumerable<T> list, Func<T, float> distance) where T : class
    {
        T far = null;
        var largest = 0f;
        foreach (var item in list)
        {
            var length = distance(item);
            if (length <= largest) continue;
            (far, largest) = (item, length);
        }
        return far;
    }

    public static T GetNear<T>(Transform trans, IEnumerable<T> list) where T : Component => GetNear(list, From<T>(trans, way => way.Length()));

    public static T GetFar<T>(Transform trans, IEnumerable<T> list) where T : Component => GetFar(list, From<T>(trans, way => way.Length()));

    public static T GetNearX<T>(Transform trans, IEnumerable<T> list) where T : Component => GetNear(list, From<T>(trans, way => MathF.Abs(way.X)));

    public static T GetFarX<T>(Transform trans, IEnumerable<T> list) where T : Component => GetFar(list, From<T>(trans, way => MathF.Abs(way.X)));

    public static T GetNearY<T>(Transform trans, IEnumerable<T> list) where T : Component => GetNear(list, From<T>(trans, way => MathF.Abs(way.Y)));

    public static T GetFarY<T>(Transform trans, IEnumerable<T> list) where T : Component => GetFar(list, From<T>(trans, way => MathF.Abs(way.Y)));

    static Func<T, float> From<T>(Transform trans, Func<Vector3, float> measure) where T : Component
    {
        var from = trans.Position;
        return item => measure(item.Transform.Position - from);
    }
}
