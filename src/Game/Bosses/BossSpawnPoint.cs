namespace App.Bosses;

/// <summary>Where bosses arrive, with dust and thunder, before the player's eyes.</summary>
public sealed class BossSpawnPoint : SpawnPoint
{
    /// <summary>The part of the shot after which the boss is there.</summary>
    const float ArrivalShare = 0.25f;

    public CameraAnimationBase? BossPreviewAnimation;

    readonly DurationTimer previewTimer = new();
    List<ParticleSystem> particleSystems = [];
    BossManager? bossManager;

    protected override void OnCreated() => particleSystems = FindAllBelow<ParticleSystem>(includeInactive: true);

    protected override void OnFirstFrame() => bossManager = ServiceLocator.Get<BossManager>(showError: true);

    public void SpawnBossNow()
    {
        foreach (var particles in particleSystems)
            particles.Play(withChildren: false);
        // The shot gives the picture back as it was.
        ServiceLocator.Get<CameraRigController>().OrNull()?.TurnTo(Transform.Position);
        BossPreviewAnimation.OrNull()?.Play();
        previewTimer.Run((BossPreviewAnimation.OrNull()?.Duration ?? 0) * ArrivalShare);
    }

    public void internalSpawn() => bossManager.OrNull()?.DoSpawn();

    public void EndSpawning()
    {
        foreach (var particles in particleSystems)
            particles.Stop(withChildren: false);
    }

    protected override void OnFrame()
    {
        if (previewTimer.TryFinish())
            internalSpawn();
    }
}
