namespace Engine.Physics;

/// <summary>Two solid things hit, seen from one of them.</summary>
public readonly record struct Collision(Collider Own, Collider Other, Body? OtherBody);
