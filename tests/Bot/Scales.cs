namespace Bots;

/// <summary>Weighs what the game holds in memory.</summary>
static class Scales
{
    const float Megabyte = 1 << 20;

    static readonly TimeSpan patience = TimeSpan.FromMinutes(1);

    /// <summary>
    /// In megabytes, without what nobody holds any more, without room that the simulation keeps for more colliders, and without what is
    /// heard just now: a song weighs more than all that may pile up in an hour, and the next is longer or shorter.
    /// </summary>
    public static float Weigh()
    {
        // Songs are recorded beside the game, in far more memory than they keep.
        SpinWait.SpinUntil(static () => AudioClip.InTheMaking == 0, patience);
        return (GC.GetTotalMemory(forceFullCollection: true) - PhysicsWorld.SpareRoom - Heard) / Megabyte;
    }

    /// <summary>Bytes.</summary>
    static long Heard => World.FindAll<AudioSource>().Where(static source => source.IsPlaying).Select(static source => source.clip)
        .OfType<AudioClip>().Distinct().Sum(static clip => (long)clip.Frames * clip.Channels * sizeof(short));
}
