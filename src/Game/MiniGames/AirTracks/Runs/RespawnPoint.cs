namespace App.AirTracks;

/// <summary>Where a car is put back, facing the way on.</summary>
public sealed class RespawnPoint : Component
{
    public ParticleSystem? RespawnParticles;

    /// <summary>The one that follows on the track; the last has none.</summary>
    public RespawnPoint? NextRespawnPoint { get; set; }

    public void PlayRespawnParticles() => RespawnParticles.OrNull()?.Play();
}
