namespace App.Powers;

/// <summary>Lifts everybody and everything around its owner, and lets it crash down at the end.</summary>
public sealed class AbilityLiftObjects : AbilityGravityBase
{
    /// <summary>Seconds that everything stays up at least.</summary>
    public float fallReadyDuration = 0.5f;
    public float humanForceMultiplier = 1.5f, vehicleForceMultiplier = 2.5f;

    /// <summary>Share of its full health that each body loses at its first hit.</summary>
    public float fallDamageMultiplier = 0.3f;

    /// <summary>Seen while it holds.</summary>
    public SceneObject? effect;

    readonly DurationTimer fallReadyTimer = new();

    protected override void OnInitialized() => allHumansDef = Everybody;

    protected override bool CanActivate() => base.CanActivate() && IsAnybodyIn(OwnersPlace, GetFinalRadius());

    protected override void OnActivated(Vector3 position)
    {
        Transform.Position = OwnersPlace;
        // Some may still be falling from last time.
        targets.Release();
        GetTargetsInRadius(Transform.Position, GetFinalRadius(), targets);
        foreach (var target in targets)
        {
            target.CollisionHit = HitGround;
            target.Lift(target is VehicleGravityTarget ? vehicleForceMultiplier : humanForceMultiplier);
            target.PlayRandom(target is VehicleGravityTarget ? target.ImpactSounds : target.KillSounds);
        }
        fallReadyTimer.Run(fallReadyDuration);
        effect.SetActiveSafe(true);
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        effect.SetActiveSafe(false);
    }

    protected override bool CanDeactivate() => fallReadyTimer.Done();

    protected override float GetEnergyConsumationModifier() =>
        PlayerOwner.GetAttributeValuePercentual(AttributeType.AntigravitationAOEEnergyCost);

    void HitGround(GravityTarget target, Collision collision)
    {
        target.CollisionHit = null;
        target.Hurt(fallDamageMultiplier, Owner);
        target.PlayRandom(target.ImpactSounds);
        target.PlayRandom(target.KillSounds);
    }
}
