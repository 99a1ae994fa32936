using Vantor;

namespace Tests;

public class UtilObjectsTests
{
    [Serializable]
    class Animal
    {
        public string Name;
        public Animal Friend;
        public List<Animal> Herd = [];
        public Dictionary<string, int> Ages = [];
        public int Legs { get; set; } = 4;
        public int Eyes => 2;
        [NonSerialized] public object Keeper;
    }

    [Serializable]
    class Bird : Animal
    {
        public float Span;
    }

    public abstract class Step;
    public class Jump(int height) : Step { public int Height = height; }
    public class Wall;

    [Fact]
    public void ADeepCopyHasTheShapeOfTheOriginal()
    {
        var bird = new Bird { Name = "Pip", Span = 0.3f, Legs = 2, Keeper = new object() };
        bird.Friend = new Animal { Name = "Moo", Friend = bird, Ages = { ["Moo"] = 7 } };
        bird.Herd.Add(bird.Friend);

        var copy = Util.DeepClone<Animal>(bird);
        Assert.Equal(("Pip", 0.3f, 2), (copy.Name, ((Bird)copy).Span, copy.Legs));
        Assert.NotSame(bird.Friend, copy.Friend);
        Assert.Same(copy, copy.Friend.Friend);
        Assert.Same(copy.Friend, Assert.Single(copy.Herd));
        Assert.Equal(7, copy.Friend.Ages["Moo"]);
        Assert.Null(copy.Keeper);

        Assert.Null(Util.DeepClone<Animal>(null));
        Assert.Throws<ArgumentException>("source", () => Util.DeepClone<Wall>(null));
    }

    [Fact]
    public void PublicMembersAreCopied()
    {
        var from = new Bird { Name = "Pip", Legs = 2, Span = 1 };
        var to = new Bird();
        Util.CopyAllTo<Animal>(from, to);
        Assert.Equal(("Pip", 2, 0), (to.Name, to.Legs, to.Span));
    }

    [Fact]
    public void OnlyClassesOfTheExpectedBaseAreBuiltByName()
    {
        var step = Util.CreateInstance<Step>(typeof(Jump).FullName, 3);
        Assert.Equal(3, Assert.IsType<Jump>(step).Height);
        Assert.Null(Util.CreateInstance<Step>("System.IO.FileInfo", "x"));
        Assert.Throws<InvalidCastException>(() => Util.CreateInstance<Step>(typeof(Wall).FullName));
    }
}
