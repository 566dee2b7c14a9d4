namespace Engine.Particles;

/// <summary>A particle hit something solid. Both the particles' object and the one that was hit are told.</summary>
public readonly record struct ParticleCollision(Vector3 Point, Vector3 Normal, Collider Collider, ParticleSystem System);
