namespace Engine.Tests.Navigation;

/// <summary>A floor of 20 x 20 m around the origin, its top at height 0, and what stands on it.</summary>
internal sealed class SmallWorld
{
    public SmallWorld(float size = 20) => Block(new(0, -0.5f, 0), new(size, 1, size));

    public NavigationGeometry Geometry { get; } = new();

    public SmallWorld Block(Vector3 center, Vector3 size, float yaw = 0, float pitch = 0, int area = NavigationAreas.Walkable)
    {
        Geometry.AddBox(center, size, Maths.Euler(pitch, yaw), area);
        return this;
    }

    /// <summary>A wall from left to right through the origin, with a gap in its middle.</summary>
    public SmallWorld WallWithDoor(float door)
    {
        var length = 10 - door / 2;
        return Block(new(-10 + length / 2, 1.5f, 0), new(length, 3, 0.3f))
            .Block(new(10 - length / 2, 1.5f, 0), new(length, 3, 0.3f));
    }

    public SmallWorld Bake()
    {
        NavigationMesh.Bake(Geometry);
        return this;
    }

    public static NavigationAgent Walker(Vector3 position)
    {
        var agent = new NavigationAgent();
        World.Place(new("Walker") { Transform = { LocalPosition = position }, Components = { agent } });
        return agent;
    }

    public static NavigationPath Path(Vector3 from, Vector3 to, int areaMask = NavigationAreas.All)
    {
        var path = new NavigationPath();
        NavigationMesh.CalculatePath(from, to, areaMask, path);
        return path;
    }
}
