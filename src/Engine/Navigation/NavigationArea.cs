namespace Engine.Navigation;

/// <summary>Tells of which kind the ground is on the colliders of this object and below it.</summary>
[Scenery]
public sealed class NavigationArea : Component
{
    public int area;

    /// <summary>Comes and goes, so the mesh is baked as if it were not there. Obstacles lead people around it.</summary>
    public bool isLeftOut;
}
