namespace Engine.Navigation;

/// <summary>Tells of which kind all ground is inside a box. Where boxes overlap, the later one wins.</summary>
[Scenery]
public sealed class NavigationAreaBox : Component
{
    public int area;
    public Vector3 center;
    public Vector3 size = Vector3.One;
}
