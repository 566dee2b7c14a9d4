namespace App.Traffic;

/// <summary>The belly of the clown car. Of those who wait there for their turn, only the kind is remembered.</summary>
public sealed class HumanCollector : Component
{
    public AudioClip? collectAudioClip;

    /// <summary>Shows where somebody was.</summary>
    public ParticleSystem? collectParticleSystem;

    readonly Queue<EnemyType> humans = new(16);
    HumanSpawner? spawner;
    AudioSource? audioSource;

    public bool HasHumans => humans.Count > 0;

    protected override void OnCreated()
    {
        spawner = ServiceLocator.Get<HumanSpawner>();
        audioSource = Find<AudioSource>();
    }

    /// <summary>Only people of the streets are swallowed, and none whom a quest needs.</summary>
    public void CollectHuman(Resetor human)
    {
        if (!spawner.Exists() || !spawner.TryGetEnemyType(human, out var type) || HumanSpawner.IsNeeded(human))
            return;
        if (collectParticleSystem.Exists())
        {
            collectParticleSystem.Transform.Position = human.Transform.Position + Vector3.UnitY;
            collectParticleSystem.Play();
        }
        spawner.Despawn(human, despawnRelatedVehicle: false);
        humans.Enqueue(type);
        audioSource.OrNull()?.PlayOneShot(collectAudioClip);
    }

    /// <summary>The one who has waited longest.</summary>
    public EnemyType GetHuman() => humans.Dequeue();
}
