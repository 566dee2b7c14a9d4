namespace Content.City.Buildings.Masonry;

/// <summary>People find their way over these, though the rest of a building is none of their business.</summary>
static class Floors
{
    /// <summary>Metres. Whatever carries a floor ends below it, or nobody finds his way up there.</summary>
    public const float Thickness = 0.2f;

    /// <summary>Metres around a room: closer to it a monster would stick in the wall.</summary>
    const float Berth = 3;

    /// <summary>Metres above and below its floor: up the stairs.</summary>
    const float Rise = 3;

    public static SceneObject Walkable(Footprint room) => Walkable("Floor",
        new BoxCollider { center = room.Center with { Y = 0.01f - Thickness / 2 }, size = new(room.Width, Thickness, room.Depth) })
        .With(new NavigationAreaBox
        {
            area = GroundKinds.Room, center = room.Center, size = new(room.Width + 2 * Berth, 2 * Rise, room.Depth + 2 * Berth),
        });

    /// <summary>Rise towards z from height 0. Feet glide over the steps.</summary>
    /// <param name="carpet">Of the strip in their middle.</param>
    public static SceneObject Stairs(float width, float height, float length, Color color, Color carpet)
    {
        const float steepest = 0.19f, bare = 0.35f, thickness = 0.012f;
        var steps = (int)MathF.Ceiling(height / steepest);
        var stairs = Walkable("Stairs", new MeshCollider { mesh = Shapes.Wedge(width, height, length).Standing(), convex = true });
        stairs.Components.Add(new MeshRenderer
        {
            mesh = Shapes.Combine(Steps(width).Tinted(color), Steps(width - 2 * bare).Moved(0, thickness, -thickness).Tinted(carpet)),
            material = Construction.Lamplit, isStatic = true,
        });
        return stairs;

        Mesh Steps(float width) => Shapes.Stairs(width, height, length, steps).Standing();
    }

    static SceneObject Walkable(string name, Collider solid) => new(name)
    {
        Layer = Layers.Ground, Components = { solid, new NavigationArea { area = NavigationAreas.Walkable } },
    };
}
