using App.Weapons;
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Roofs;

namespace Content.City.Buildings.Masonry;

/// <summary>One building while it is put together, in the frame of its lot.</summary>
sealed class Construction(string name, int seed)
{
    /// <summary>How far away balconies, awnings and chairs on a roof are still seen, in metres.</summary>
    const float DetailUntil = 150;

    /// <summary>Of rooms, as bright as if lamps were on.</summary>
    public static readonly Material Lamplit = new() { Name = "Rooms", glow = 0.6f };

    static readonly Material shining = new() { Name = "Lights", glow = 1 };

    /// <summary>Seen, in the layer of everything else that stands still: so it is merged with that.</summary>
    readonly SceneObject building = new(name);

    readonly SceneObject body = new("Body") { Layer = Layers.Climbable };

    readonly List<Bounds> furniture = [];

    readonly List<(Mesh Thing, Matrix4x4 Pose)> loose = [];

    /// <summary>The same on every start.</summary>
    public Random Random { get; } = new(seed);

    /// <summary>Plain colours, seen from anywhere.</summary>
    public MeshBuilder Shell { get; } = new();

    /// <summary>Plain colours, seen from nearby only.</summary>
    public MeshBuilder Detail { get; } = new();

    /// <summary>Pictures from <see cref="HouseFronts"/>, seen from anywhere.</summary>
    public MeshBuilder Fronts { get; } = new();

    /// <summary>Pictures from <see cref="Fronts.Glass"/>.</summary>
    public MeshBuilder Glass { get; } = new();

    /// <summary>Plain colours of rooms, as bright as if lamps were on.</summary>
    public MeshBuilder Indoors { get; } = new();

    /// <summary>Shines in its own colours.</summary>
    public MeshBuilder Lights { get; } = new();

    /// <summary>Seen from nearby only, and not at all where a wall stands in the end.</summary>
    public void Furnish(Mesh thing, in Matrix4x4 pose, bool isSolid)
    {
        furniture.Add(thing.Bounds.Transformed(pose));
        if (!isSolid)
        {
            loose.Add((thing, pose));
            return;
        }
        Detail.Add(thing, pose);
        Solid(thing, pose);
    }

    /// <summary>For what is not solid, and yet in the way of a ramp or a lookout.</summary>
    public void Occupy(Bounds room) => furniture.Add(room);

    /// <summary>Seen from anywhere, and solid.</summary>
    public void Stand(Mesh thing, Vector3 at)
    {
        var pose = Matrix4x4.CreateTranslation(at);
        Shell.Add(thing, pose);
        Solid(thing, pose);
    }

    /// <summary>Seen from anywhere, and as solid as its outline: a large thing on a roof.</summary>
    public void Crown(Mesh thing, in Matrix4x4 pose, bool isShining = false)
    {
        (isShining ? Lights : Shell).Add(thing, pose);
        var outline = new MeshBuilder();
        outline.Add(thing, pose);
        Solid(outline.Build());
    }

    /// <summary>As solid as a box, for what stands on the building.</summary>
    public void Solid(Mesh thing, in Matrix4x4 pose)
    {
        var bounds = thing.Bounds.Transformed(pose);
        Solid(Footprint.Box(bounds.Min.X, bounds.Max.X, bounds.Min.Z, bounds.Max.Z), bounds.Min.Y, bounds.Max.Y);
    }

    /// <summary>Can be climbed and stood on. Nothing else of a building is solid.</summary>
    public void Solid(Footprint footprint, float bottom, float top)
    {
        if (footprint.IsUpright)
        {
            body.Components.Add(Box(footprint, bottom, top));
            return;
        }
        var hull = new MeshBuilder();
        hull.Box(footprint, bottom, top, Color.White);
        Solid(hull.Build());
    }

    /// <summary>Solid as its convex hull.</summary>
    public void Solid(Mesh hull) => body.Components.Add(new MeshCollider { mesh = hull, convex = true });

    public void Add(SceneObject thing) => building.Children.Add(thing);

    /// <param name="isRoofed">Nothing else is built on top of it.</param>
    public SceneObject Finish(bool isRoofed = true)
    {
        foreach (var (thing, pose) in loose)
            if (HasRoom(thing.Bounds.Transformed(pose)))
                Detail.Add(thing, pose);
        Show(Shell, Color.White);
        Show(Fronts, HouseFronts.Material);
        Show(Glass, Buildings.Fronts.Glass.Material);
        Show(Lights, shining);
        Show(Indoors, Lamplit);
        building.Components.Add(new LodGroup { levels = { new() { until = DetailUntil,
            renderers = [Show(Detail, Color.White)] } } });
        building.Children.Add(body);
        if (isRoofed)
            building.Children.Add(RoofLures.For([.. body.Components.OfType<Collider>()], furniture));
        return building;
    }

    /// <summary>Whatever stands there may touch its floor.</summary>
    bool HasRoom(Bounds thing)
    {
        var inside = thing.Grown(-0.05f);
        return !body.Components.OfType<BoxCollider>().Any(solid => Bounds.Around(solid.center, solid.size).Overlaps(inside));
    }

    static BoxCollider Box(Footprint footprint, float bottom, float top) => new()
    {
        center = footprint.Center with { Y = (bottom + top) / 2 }, size = new(footprint.Width, top - bottom, footprint.Depth),
    };

    MeshRenderer Show(MeshBuilder part, Material material)
    {
        var mesh = part.Build(name);
        var renderer = new MeshRenderer { mesh = part == Detail ? mesh.Vanishing() : mesh, material = material, isStatic = true };
        if (part.VertexCount > 0)
            building.Components.Add(renderer);
        return renderer;
    }
}
