namespace Content.Places.RingHall.Fighters;

/// <summary>Gives way to a blow.</summary>
interface IPunched : IEngineObject
{
    /// <param name="push">Which way, and how hard: 1 is a good one.</param>
    void TakePunch(Vector3 push);
}
