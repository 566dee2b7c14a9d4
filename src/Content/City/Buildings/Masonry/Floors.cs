namespace Content.City.Buildings.Masonry;

static class Floors
{
    /// <summary>People find their way over it, though the rest of the building is none of their business.</summary>
    public static SceneObject Walkable(Footprint room) => new("Floor")
    {
        Layer = Layers.Ground,
        Components =
        {
            new BoxCollider { center = room.Center with { Y = -0.09f }, size = new(room.Width, 0.2f, room.Depth) },
            new NavigationArea { area = NavigationAreas.Walkable },
        },
    };
}
