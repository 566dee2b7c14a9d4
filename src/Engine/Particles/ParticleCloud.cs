/*
 * Keeps the particles packed at the front of an array that grows but never shrinks. Add appends
 * and widens the bounds; Move ages and moves them, closes the gaps of the dead and rebuilds the
 * bounds from the survivors.
 */
namespace Engine.Particles;

/// <summary>The live particles of one system, oldest first.</summary>
sealed class ParticleCloud
{
    Particle[] items = [];

    public int Count { get; private set; }

    /// <summary>
    /// A view into the array: fetch it again after Add or MakeRoom, which may replace the array.
    /// </summary>
    public Span<Particle> Live => items.AsSpan(0, Count);

    /// <summary>Around the centres, in the space in which the particles live.</summary>
    public Bounds Bounds { get; private set; } = Bounds.Empty;

    /// <summary>For so many at the same time.</summary>
    public void MakeRoom(int count)
    {
        if (items.Length < count)
            Array.Resize(ref items, count);
    }

    public void Add(in Particle particle)
    {
        if (Count == items.Length)
            Array.Resize(ref items, Math.Max(32, Count * 2));
        items[Count++] = particle;
        Bounds = Bounds.With(particle.Position);
    }

    public void Clear() => (Count, Bounds) = (0, Bounds.Empty);

    public void Move(float seconds, in Forces forces)
    {
        var (least, most) = (new Vector3(float.PositiveInfinity), new Vector3(float.NegativeInfinity));
        var pull = forces.Pull * seconds;
        // Exponential, so the slowing doesn't depend on how time is cut into steps: drag 2 over
        // 0.5 seconds leaves e^-1, about 0.37.
        var slowing = MathF.Exp(-forces.Drag * seconds);
        var kept = 0;
        for (var i = 0; i < Count; i++)
        {
            ref var particle = ref items[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
                continue;
            particle.Velocity = (particle.Velocity + pull) * slowing;
            if (forces.Turbulence > 0)
                particle.Velocity += forces.Gust(particle.Position) * seconds;
            particle.Position += particle.Velocity * seconds;
            particle.Turn += particle.Spin * seconds;
            least = Vector3.Min(least, particle.Position);
            most = Vector3.Max(most, particle.Position);
            // Survivors slide down in order: if 1 of 0, 1, 2 dies, 2 moves into its slot.
            if (kept != i)
                items[kept] = particle;
            kept++;
        }
        Count = kept;
        Bounds = new(least, most);
    }
}
