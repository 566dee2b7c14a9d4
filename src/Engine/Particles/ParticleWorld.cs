namespace Engine.Particles;

/// <summary>Moves all particles and trails on, once everything else stands where it will be seen.</summary>
internal static class ParticleWorld
{
    public static List<ParticleSystem> Systems { get; } = new(4096);

    public static List<TrailRenderer> Trails { get; } = new(512);

    public static void Update()
    {
        // Backwards, since a callback may switch off the system it comes from.
        for (var i = Systems.Count - 1; i >= 0; i--)
            if (i < Systems.Count)
                Systems[i].Step(Time.Delta);
        foreach (var trail in Trails)
            trail.Step();
    }

    public static void Reset()
    {
        Systems.Clear();
        Trails.Clear();
    }
}
