/*
 * Builds one cell of the effects page from a template: a copy of the effect and, unless it flies,
 * a creature that it happens to. Build tells the kinds apart by their components and picks scale,
 * height and movement to match.
 */
namespace Gallery;

/// <summary>One effect with somebody whom it happens to.</summary>
class EffectCell(Template template)
{
    const float Floor = -0.55f, Reach = 0.85f, Wide = 1.9f;

    /// <summary>Things that fly do so from left to right; what is larger than its cell is shown smaller.</summary>
    public SceneObject Build()
    {
        var effect = template.Copy();
        // The effect must stay until the page empties the cell, so it may not remove itself.
        if (effect.Get<EffectObject>() is { } own) own.autoKill = false;
        var isZone = effect.Get<BoxCollider>() is not null;
        // A skill object with a box collider is a zone on the ground; one without it is a missile.
        var flies = effect.Get<SkillObject>() is not null && !isZone;
        var cell = new SceneObject("Effect");
        cell.Place();
        // A zone 3.8 wide is shown at 1.9 / 3.8 = 0.5, one narrower than 1.9 at its full size.
        cell.Transform.LocalScale = new Vector3(isZone ? MathF.Min(1, Wide / effect.Get<BoxCollider>().Size.X) : 0.8f);
        if (!flies) cell.Add(Somebody());
        cell.Add(effect);
        effect.Transform.LocalPosition = new Vector3(0, isZone || template.Name.StartsWith("Effect_S", StringComparison.Ordinal) ? Floor : HeightOf(template.Name), 0);
        // A line is stretched across the cell instead of flying, even if its renderer is inactive.
        if (effect.InChildren<LineRenderer>(inactive: true) is { } line) Draw(line);
        else if (flies) effect.Add(new Flies());
        return cell;
    }

    static float HeightOf(string name) => name switch
    {
        "Aura_Up" or "Aura_Wind" or "Aura_Clover" or "Aura_Wet" or "Aura_Down" or "Aura_Root" => Floor,
        "Aura_Protect" or "Aura_Dawn" or "Aura_Stars" or "Aura_Sleep" or "Aura_Anger" or "Aura_Confused" or "Aura_Silence" or "Aura_Blind" or "Cast_Moon" => 0.6f,
        _ => 0,
    };

    static SceneObject Somebody()
    {
        var creature = new SceneObject("Somebody") { new Skeleton { Data = ResourceManager.Get<SkeletonData>("skeletons/Truffo"), FirstClip = "Idle", SortingLayer = "Object" } };
        creature.Transform.LocalPosition = new Vector3(0, Floor, 0);
        return creature;
    }

    static void Draw(LineRenderer line)
    {
        line.Local = true;
        line.Points.AddRange([new(-Reach, 0, 0), new(-0.3f, 0.15f, 0), new(0.2f, -0.12f, 0), new(Reach, 0, 0)]);
    }

    class Flies : Component
    {
        /// <summary>
        /// The remainder runs from 0 to 1, so x goes from -0.85 to 0.85 and jumps back, 1.2 times
        /// per unit of Time.Now.
        /// </summary>
        protected override void EachFrame() => Transform.LocalPosition = new Vector3(((float)Time.Now * 1.2f % 1 - 0.5f) * Reach * 2, 0, 0);
    }
}
