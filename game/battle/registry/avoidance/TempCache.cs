/// <summary>Room for what a query finds, good until the next one.</summary>
public static class TempCache
{
    public static readonly Collider[] Colliders = new Collider[256];
}
