/*
 * Checks that a text path is followed through an object to a value, and that DropdownAttribute
 * uses such a path for the name it shows. Shelf, Item and Shop supply the members that the paths
 * pass through.
 */
using qo;

namespace Tests;

public class ReflectionSystemTests
{
    class Shelf
    {
        /// <summary>
        /// The dot in "jar.old" shows that a quoted argument is not split like the path around it.
        /// </summary>
        public List<Item> items = [new("cup", 2), new("jar.old", 5)];
        readonly int wanted = 5;
        public int Wanted => wanted;
        public Item Find(string name, int size) => items.Find(item => item.name == name && item.Size == size);
        public int Sum(int a, int b) => a + b;
    }

    record Item(string name, int Size)
    {
        public string name = name;
    }

    public static class Shop
    {
        public static string Title = "Corner";
    }

    /// <summary>
    /// Arguments are paths too: Sum(Sum(1, 2), items[0].Size) is 3 + 2 = 5. An index out of range
    /// or an unknown name gives null and no exception.
    /// </summary>
    [Theory]
    [InlineData("Wanted", 5)]
    [InlineData("items[1].Size", 5)]
    [InlineData("items[0].name[2]", 'p')]
    [InlineData("Find('jar.old', wanted).Size", 5)]
    [InlineData("Sum(Sum(1, 2), items[0].Size)", 5)]
    [InlineData("Shop.Title", "Corner")]
    [InlineData("items[7].Size", null)]
    [InlineData("nothing.at.all", null)]
    public void ReadsByPath(string path, object expected) => Assert.Equal(expected, ReflectionSystem.GetValue(new Shelf(), path));

    [Fact]
    public void AChoiceShowsTheNameThatItsPathLeadsTo()
    {
        Assert.Equal("cup", new DropdownAttribute("items", "name").GetItemName(null, new Item("cup", 1)));
        Assert.Equal("7", new DropdownAttribute("items").GetItemName(null, 7));
    }
}
