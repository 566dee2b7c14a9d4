namespace Bots;

/// <summary>Weighs what the game holds in memory.</summary>
static class Scales
{
    const float Megabyte = 1 << 20;

    static readonly TimeSpan patience = TimeSpan.FromMinutes(1);

    /// <summary>In megabytes, without what nobody holds any more and without room that the simulation keeps for more colliders.</summary>
    public static float Weigh()
    {
        // Songs are recorded beside the game, in far more memory than they keep.
        SpinWait.SpinUntil(static () => AudioClip.InTheMaking == 0, patience);
        return (GC.GetTotalMemory(forceFullCollection: true) - PhysicsWorld.SpareRoom) / Megabyte;
    }
}
