namespace Tools.Battles;

/// <summary>A team that fights others in turn.</summary>
sealed record Trial(int Rank, Lineup Team, IReadOnlyList<Lineup> Others)
{
    public static Trial Parse(string[] words) => new(int.Parse(words[0]), Lineup.Parse(words[1]), [.. words[2..].Select(Lineup.Parse)]);

    public override string ToString() => string.Join(' ', [Rank.ToString(), Team.Keys, .. Others.Select(static other => other.Keys)]);

    /// <summary>They change sides after each fight: when two are ready at the same moment, the one on the left is first.</summary>
    public bool Wins(int seed)
    {
        var (own, others) = (Team.Grow(Rank), Others[seed / 2 % Others.Count].Grow(Rank));
        return seed % 2 == 0 ? Arena.Fight(own, others, seed).Winner == global::Team.Player1 : Arena.Fight(others, own, seed).Winner == global::Team.Player2;
    }
}
