namespace Engine.Physics;

/// <summary>A trigger and something else touch, seen from one of the two. The other body is null for static things.</summary>
public readonly record struct Contact(Collider Own, Collider Other, Body? OtherBody);
