public partial class SkillObject
{
    /// <summary>
    /// The most by which the kink is moved, on either axis and in either direction.
    /// </summary>
    const float LaserJitter = 0.3f;

    /// <summary>From the owner to the target, with a kink that jumps about.</summary>
    void DrawLaser()
    {
        if (Action is null || Target == null || InChildren<LineRenderer>(inactive: true) is not { } line) return;
        // Comes before the position is read, so that the beam starts from the socket's current
        // place.
        Owner.UpdateSocketPosition(ActionData.spawnSocket);
        var (from, to) = (Owner.GetSocketPosition(ActionData.spawnSocket), Target.Position);
        var looks = RandomSource.Looks;
        line.Points.Clear();
        line.Points.Add(from);
        // Each call picks a new kink: between (0, 0) and (4, 0) it lies 1.7 to 2.3 across and at
        // most 0.3 up or down.
        line.Points.Add((from + to) / 2 + new Vector3(looks.Range(-LaserJitter, LaserJitter), looks.Range(-LaserJitter, LaserJitter), 0));
        line.Points.Add(to);
    }
}
