/*
 * Checks singletons that are plain objects: Service is built by the first request, while Guest
 * exists only once somebody constructs it.
 */
using Vantor;

public class SingletonTests
{
    class Service : Singleton<Service> { }
    class CopiedService : KOL.Vantor.Singleton<CopiedService> { }
    class Guest : SingletonDontCreate<Guest> { }

    [Fact]
    public void IsBuiltOnFirstUseAndAnewAfterClear()
    {
        Assert.False(Service.IsValid());
        var first = Service.Instance;
        Assert.Same(first, Service.Instance);
        first.Clear();
        // Clear only forgets the instance; the next request builds another.
        Assert.False(Service.IsValid());
        Assert.NotSame(first, Service.Instance);
        Assert.IsType<CopiedService>(CopiedService.Instance);
    }

    [Fact]
    public void TheFirstConstructedGuestStays()
    {
        Assert.Null(Guest.Instance);
        var first = new Guest();
        // Constructing registers a guest only while none is registered, so this second one is
        // ignored.
        _ = new Guest();
        Assert.Same(first, Guest.Instance);
        first.Clear();
        Assert.False(Guest.IsValid());
    }
}
