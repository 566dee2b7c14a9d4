namespace Engine.Particles;

/// <summary>A particle hit something solid.</summary>
public readonly record struct ParticleCollision(Vector3 Point, Vector3 Normal, Collider Other);
