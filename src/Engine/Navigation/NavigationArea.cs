namespace Engine.Navigation;

/// <summary>Tells of which kind the ground is on the colliders of this object and below it.</summary>
[Scenery]
public sealed class NavigationArea : Component
{
    public int area;
}
