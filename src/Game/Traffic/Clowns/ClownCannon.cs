using System.Collections;

namespace App.Traffic;

/// <summary>Shoots those whom the clown car has swallowed, one by one. It stands at the muzzle.</summary>
public sealed class ClownCannon : MountedWeapon
{
    public AudioClip? shootAudionClip;
    public ParticleSystem? shootParticleSystem;

    /// <summary>Seconds between two shots.</summary>
    public float cadenceTime = 1;

    /// <summary>Metres a second at which somebody leaves the barrel.</summary>
    public float power = 25;

    /// <summary>Seconds for which whoever was shot stays down.</summary>
    const float SecondsDown = 5;

    readonly DurationTimer cooldownTimer = new();
    HumanCollector? humanCollector;
    HumanSpawner? humanSpawner;
    AudioSource? audioSource;
    Routine? shot;

    protected override void OnCreated()
    {
        humanSpawner = ServiceLocator.Get<HumanSpawner>();
        audioSource = Find<AudioSource>();
    }

    public void Initialize(HumanCollector? collector) => humanCollector = collector.OrNull() ?? humanCollector;

    /// <summary>Answers whether somebody is on his way.</summary>
    public bool Control(bool attackPressed)
    {
        if (!attackPressed || shot is { IsDone: false } || cooldownTimer.InProgress() || humanCollector.OrNull()?.HasHumans != true)
            return false;
        cooldownTimer.Run(cadenceTime);
        shot = StartRoutine(Fire(humanCollector!.GetHuman(), Transform.Position, Transform.Forward));
        return true;
    }

    public override void Shoot()
    {
        IsShooting = true;
        Control(true);
    }

    IEnumerator Fire(EnemyType kind, Vector3 muzzle, Vector3 direction)
    {
        // He strolls on when he has got up again, but not yet.
        if ((humanSpawner.OrNull()?.Spawn(kind, muzzle, isWalking: true, force: true)).OrNull() is not { } human)
            yield break;
        var legs = human.Find<NavigationAgent>();
        legs.OrNull()?.Enabled = false;
        // Head first, and face down.
        human.Transform.SetPose(muzzle, Maths.LookRotation(-Transform.Up));
        yield return null;
        if (!human.Exists())
            yield break;
        human.Object.Active = true;
        Launch(human, direction);
        legs.OrNull()?.Enabled = true;
        audioSource.OrNull()?.PlayOneShot(shootAudionClip);
        shootParticleSystem.OrNull()?.Play();
    }

    void Launch(Resetor human, Vector3 direction)
    {
        if (human.Find<RagdollHelper>().OrNull() is not { } body)
            return;
        body.Ragdolled = true;
        human.Find<RagdollInteractor>().OrNull()?.SetStandUpTimer(SecondsDown);
        body.HipsTransform.Find<Body>().OrNull()?.AddForce(direction * (body.GetTotalBodyMass() * power), ForceMode.Impulse);
    }
}
