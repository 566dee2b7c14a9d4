namespace Engine.Particles;

/// <summary>So many particles at once, so many seconds after the start, in every round anew.</summary>
public readonly record struct Burst(int Count, float Time = 0);
