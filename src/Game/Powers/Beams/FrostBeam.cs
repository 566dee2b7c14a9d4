namespace App.Powers;

/// <summary>Stops vehicles at once, and locks up in ice whoever stays in it.</summary>
public sealed class FrostBeam : Beam
{
    /// <summary>Carries an <see cref="AbilityEffect"/>.</summary>
    public GameplayEffect? frostEffect;

    /// <summary>Seconds in the ray until somebody is frozen, and for which a vehicle stands.</summary>
    public float freezeHumanTime = 1, paralyzeDuration = 10;

    readonly DurationTimer timer = new();
    readonly List<AbilityEffect> runningEffects = new(16);
    PlayerModel player = null!;
    SceneObject? humanTarget;

    protected override void OnFirstFrame() => player = ServiceLocator.GetPlayerModel();

    protected override void OnDisabled() => Forget();

    protected override void OnFrame() => UpdateHumanTarget();

    protected override void OnTriggerEnter(Contact contact)
    {
        var collider = contact.Other;
        if (collider.Object.Tag == Tags.Enemy)
        {
            TrySetHumanTarget(collider.Object);
            return;
        }
        if (collider.Object.Tag == Tags.Breakable)
            LaserHits.TryHitBreakableItem(collider);
        var found = WhoIs.Resolve(collider, WhoIs.Masks.AllVehicles);
        if (found.IsEmpty)
            return;
        IceCoat.Paralyze(found.GameObject!, paralyzeDuration);
        if (found.Compare(WhoIs.Masks.AllStreetVehicles))
            TrySetHumanTarget(found.GameObject!.Find<VehicleComponents>().OrNull()?.GetCurrentDriver().OrNull()?.Object);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.Enemy && humanTarget.Exists())
            Forget();
    }

    void TrySetHumanTarget(SceneObject? candidate)
    {
        if (candidate == humanTarget)
            return;
        if (!candidate.Exists())
            humanTarget = null;
        else if (!GetAbilityEfect(candidate).Exists())
        {
            humanTarget = candidate;
            timer.Run(freezeHumanTime);
        }
    }

    void UpdateHumanTarget()
    {
        if (!humanTarget.Exists() || !timer.Done())
            return;
        timer.Stop();
        if (IceCoat.Freeze(humanTarget, frostEffect, player.HeroObject!, OnAbilityEffectDeactivated).OrNull() is { } effect)
            runningEffects.Add(effect);
    }

    AbilityEffect? GetAbilityEfect(SceneObject target)
    {
        foreach (var effect in runningEffects)
            if (effect.Exists() && effect.Target == target)
                return effect;
        return null;
    }

    void OnAbilityEffectDeactivated(AbilityEffect effect) => runningEffects.Remove(effect);

    void Forget()
    {
        humanTarget = null;
        timer.Stop();
    }
}
