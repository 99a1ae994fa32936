namespace KOL.Base;

/// <summary>For games that keep the changes of a data class apart from it.</summary>
public abstract class KolDataUpdater;

public abstract class KolDataUpdater<T> : KolDataUpdater where T : class, KolData
{
    public T Data { get; set; }
}

public interface IKolDataUpdatable<T> where T : KolDataUpdater
{
    T Updater { get; }
}
