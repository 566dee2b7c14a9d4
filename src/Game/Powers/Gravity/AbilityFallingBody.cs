namespace App.Powers;

/// <summary>Something heavy comes down: who is close dies, and whoever stands farther away flies and is hurt where he lands.</summary>
public abstract class AbilityFallingBody : AbilityWaveBase
{
    const float LiftForce = 1, ThrowForce = 0.1f;

    /// <summary>From the landing until somebody may get up again.</summary>
    const float LandedSeconds = 0.2f;

    /// <summary>What falls; reports its first collision.</summary>
    public SceneObject? effectTemplate;

    /// <summary>Metres around the aim.</summary>
    public float impactRadius = 10, killRadius = 5;

    /// <summary>Shares of the full health that those lose who were thrown.</summary>
    public float humanDamageMultiplier = 1, vehicleDamageMultiplier = 0.9f;

    Vector3 currentPosition;

    protected override void OnActivated(Vector3 position)
    {
        m_IsIgnorePlayerInVehicles = PlayerOwner.Exists();
        allHumansDef = AllButBosses;
        currentPosition = position;
        var relay = effectTemplate!.FindBelow<Q_FX_ReplaceModelOnCollision>(includeInactive: true)!;
        relay.CollisionEnter -= Strike;
        relay.CollisionEnter += Strike;
        Place(position);
        effectTemplate.FindBelow<Q_FX_Launch>(includeInactive: true).OrNull()?.Aim = position;
        effectTemplate.Active = true;
    }

    protected override void OnDeactivated()
    {
        base.OnDeactivated();
        foreach (var part in effectTemplate!.FindAllBelow<IReset>(includeInactive: true))
            part.ResetObject();
        effectTemplate.Active = false;
    }

    /// <summary>Puts the power where it belongs.</summary>
    protected virtual void Place(Vector3 position) => Transform.Position = position;

    /// <summary>Where somebody flies who stood on this side of the impact.</summary>
    protected abstract Vector3 WayOut(Vector3 away);

    void Strike(Collision collision)
    {
        // Whoever aims at the sky hits the ground somewhere below.
        if (Vector3.Distance(collision.Points[0], currentPosition) > killRadius)
            currentPosition = collision.Points[0];
        GetTargetsInRadius(currentPosition, impactRadius);
        foreach (var target in targets)
        {
            var away = target.Owner!.Transform.Position - currentPosition;
            if (away.Length() <= killRadius && target is not BossGravityTarget)
            {
                Kill(target);
                continue;
            }
            target.Lift(LiftForce);
            target.Throw(WayOut(Maths.SafeNormalize(away)), ThrowForce);
            target.CollisionHit = Land;
        }
    }

    void Kill(GravityTarget target)
    {
        target.Hurt(1, target.Owner);
        PlayRandomImpactClip(target);
        PlayRandomKillClip(target);
    }

    void Land(GravityTarget target, Collision collision)
    {
        target.CollisionHit = null;
        target.Hurt(target is HumanGravityTarget ? humanDamageMultiplier : vehicleDamageMultiplier, Owner);
        target.PlayRandom(target.ImpactSounds);
        target.PlayRandom(target.KillSounds);
        target.Fall(LandedSeconds);
    }
}
