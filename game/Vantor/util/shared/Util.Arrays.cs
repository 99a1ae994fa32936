namespace Vantor;

public partial class Util
{
    /// <summary>One new array with the elements of all arrays in order.</summary>
    public static T[] ConcatArrays<T>(T[][] list)
    {
        var joined = new T[list.Sum(array => array.Length)];
        var end = 0;
        foreach (var array in list)
        {
            array.CopyTo(joined, end);
            end += array.Length;
        }
        return joined;
    }
}
