namespace Engine.Navigation;

/// <summary>A point on the navigation mesh.</summary>
public readonly record struct NavigationHit(Vector3 Position, int Area, float Distance);
