namespace Content.Things;

/// <summary>Short words for how street furniture gives way when a vehicle or a blast hits it.</summary>
static class Breaking
{
    /// <summary>Falls over as it is: posts, boxes, everything of metal.</summary>
    /// <param name="mass">Kilograms.</param>
    /// <param name="momentum">
    /// Of the lightest hit that breaks it; a small car at walking pace has about 1500, and a motorbike whose rider would fall at a wall
    /// 3700.
    /// </param>
    public static SceneObject Falling(this SceneObject thing, float mass = 60, float momentum = 3000) =>
        thing.Breakable(new BreakableItem { mass = mass, breakMomentum = momentum, audio = metal, fallSound = metal.Clip,
            tip = Tip(thing) });

    /// <summary>Its wires buzz until it lies.</summary>
    public static SceneObject Live(this SceneObject lamp)
    {
        lamp.Find<BreakableItem>()!.fallingSound = Resources.Load<AudioClip>("Sounds/Things/Lamp");
        return lamp;
    }

    /// <summary>Falls to the pieces it was put together from.</summary>
    public static SceneObject Bursting(this SceneObject thing, float mass = 40, float momentum = 2500) =>
        thing.Breakable(new BreakableItem
        {
            mass = mass, breakMomentum = momentum, audio = wood,
            fragmentablePrefab = Shattering.Pieces(thing.Find<MeshRenderer>()!.mesh!, mass),
        });

    /// <summary>Is pushed out of the way. It bears no tag like the others: bullets and blades meet stone.</summary>
    public static SceneObject Rolling(this SceneObject thing) => thing.With(new BreakableItem { mass = 350, audio = stone });

    static SceneObject Breakable(this SceneObject thing, BreakableItem breaking)
    {
        thing.Tag = Tags.Breakable;
        return thing.With(breaking);
    }

    /// <summary>Tall things lie still as soon as their upper end is on the ground.</summary>
    static Vector3? Tip(SceneObject thing) =>
        thing.TryFind(out Collider? solid) && solid.Bounds.Size.Y is > 2 and var height ? new(0, height - 0.3f, 0) : null;

    static readonly AudioManager.AudioData metal = Sound("Sounds/Things/FallingMetal"), wood = Sound("Sounds/Impacts/Wood"),
        stone = Sound("Sounds/Impacts/Stone");

    static AudioManager.AudioData Sound(string path) => new() { Clip = Resources.Load<AudioClip>(path), Distance = new(8, 90) };
}
