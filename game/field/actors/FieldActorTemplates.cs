/// <summary>How everybody on the field is built. The pool knows each by its class.</summary>
public static class FieldActorTemplates
{
    const float BodyRadius = 0.3f, TapRadius = 0.7f;

    static readonly Color shadow = Color.Hex("#3b2a3a").WithAlpha(0.25f);

    public static IEnumerable<Template> All =>
    [
        Template<PlayerFieldActor>(Player),
        Template<NpcFieldActor>(static () => Interactable(new NpcFieldActor(), isSolid: true)),
        Template<CreatureFieldActor>(static () => Creature(new CreatureFieldActor())),
        Template<ForceCreatureFieldActor>(static () => Creature(new ForceCreatureFieldActor())),
        Template<PlatformFieldActor>(Platform),
        Template<PetActor>(Pet),
    ];

    static Template Template<T>(Func<SceneObject> build) => new(typeof(T).Name, build);

    static SceneObject Player() => new()
    {
        new PlayerFieldActor(),
        new Body(),
        new CircleCollider { Radius = BodyRadius, IsSolid = true },
        Shadow(),
        Figure(),
    };

    /// <summary>It runs through everything, so that it never stays behind.</summary>
    static SceneObject Pet() => new()
    {
        new PetActor(),
        new Body(),
        new CircleCollider { Radius = TapRadius, Offset = new Vector2(0, TapRadius) },
        Shadow(),
        Figure(),
    };

    static SceneObject Creature(CreatureFieldActor actor)
    {
        actor.goRarities = [.. Enum.GetValues<Rarity>().Select(Glow)];
        var creature = Interactable(actor, isSolid: false);
        creature.Add(new PathAgent { Radius = BodyRadius });
        creature.Add(actor.goRarities);
        return creature;
    }

    static SceneObject Interactable(InteractableActor actor, bool isSolid)
    {
        actor.flip = Figure();
        return new SceneObject
        {
            actor,
            new CircleCollider { Radius = BodyRadius, IsSolid = isSolid },
            Shadow(),
            actor.flip,
            new UINpcFieldActorEngage().Layout(),
        };
    }

    static SceneObject Platform()
    {
        var platform = new PlatformFieldActor();
        var counter = new SceneObject("Counter", Place.Center(0, 0))
        {
            new Canvas { InWorld = true, SortingLayer = "FloatingObject" },
            Look.Outlined(Place.Center(160, 40), size: 28).As(out platform.textCount),
        };
        counter.Transform.LocalScale = new Vector3(Table.Define.MODE_STAGE_CAMERA_ORTHO * 2 / Canvas.ReferenceSize.Y);
        counter.Transform.LocalPosition = new Vector3(0, 0.9f, 0);
        var key = new SceneObject("Key") { new SpriteRenderer { SortingLayer = "FloatingObject" }.As(out platform.spriteRenderer) };
        key.Transform.LocalPosition = new Vector3(0, 1.5f, 0);
        return new SceneObject
        {
            platform,
            new CircleCollider { Radius = 1 },
            new SceneObject("Ground") { new SpriteRenderer { Sprite = ResourceManager.GetSprite("Village_Platform"), SortingLayer = "UpperGround" } },
            key,
            counter,
            new SceneObject("Platform") { new Tag { targetObject = counter } },
        };
    }

    static SceneObject Figure() => new("Figure") { new Skeleton { SortingLayer = "Object" } };

    static SceneObject Shadow() => new("Shadow") { new ShapeRenderer { Size = new Vector2(0.9f, 0.25f), Fill = shadow, SortingLayer = "Ground", SortingOrder = 2 } };

    static SceneObject Glow(Rarity rarity)
    {
        var color = ResourceManager.GetTextColor(rarity);
        var glow = new SceneObject("Glow_" + rarity) { Part("Light") };
        if (rarity > Rarity.Common) glow.Add(Part("Ring"));
        if (rarity > Rarity.Uncommon) glow.Add(Part("Rays"));
        return glow.SwitchedOff();

        SceneObject Part(string name) => new(name) { new SpriteRenderer { Sprite = ResourceManager.GetSprite("Glow_" + name), Tint = color, SortingLayer = "UpperGround", SortingOrder = -1 } };
    }
}
