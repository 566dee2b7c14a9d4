/*
 * Works on contact for things and after a delay for people. A vehicle is paralysed and a breakable
 * struck as they enter, whereas a person, or the driver of a street vehicle, becomes humanTarget
 * and starts the timer. OnFrame waits for it to run out, then either turns the target to stone or
 * puts ice on him. There is one target at a time, and runningEffects remembers whom this ray has
 * already frozen.
 */
namespace App.Powers;

/// <summary>Stops vehicles at once, and locks up in ice whoever stays in it.</summary>
public sealed class FrostBeam : Beam
{
    /// <summary>Carries an <see cref="AbilityEffect"/>.</summary>
    public GameplayEffect? frostEffect;

    /// <summary>Seconds in the ray until somebody is frozen, and for which a vehicle stands.</summary>
    public float freezeHumanTime = 1, paralyzeDuration = 10;

    /// <summary>Of whoever is too weak to live through it.</summary>
    public SceneObject? statue;

    /// <summary>Share of health below which somebody freezes through.</summary>
    const float Weak = 0.4f;

    readonly DurationTimer timer = new();
    readonly List<AbilityEffect> runningEffects = new(16);
    PlayerModel player = null!;
    SceneObject? humanTarget;

    protected override void OnFirstFrame() => player = ServiceLocator.GetPlayerModel();

    /// <summary>
    /// Beam switches its object off with the ray, so time spent in one ray does not count towards
    /// the next.
    /// </summary>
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
            LaserHits.TryHitBreakableItem(collider, isHot: false);
        var found = WhoIs.Resolve(collider, WhoIs.Masks.AllVehicles);
        if (found.IsEmpty)
            return;
        IceCoat.Paralyze(found.GameObject!, paralyzeDuration);
        if (found.Compare(WhoIs.Masks.AllStreetVehicles))
            TrySetHumanTarget(found.GameObject!.Find<VehicleComponents>().OrNull()?.GetCurrentDriver().OrNull()?.Object);
    }

    /// <summary>Also when somebody else gets out of it: the ray has moved on.</summary>
    protected override void OnTriggerExit(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.Enemy && humanTarget.Exists())
            Forget();
    }

    void TrySetHumanTarget(SceneObject? candidate)
    {
        // Another limb of the same person must not start the count again, or somebody moving in
        // the ray might never freeze.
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
        if (!IceCoat.CanFreeze(humanTarget))
            return;
        // With a statue set, a health of 0.39 turns to stone, while 0.4 still gets the ice that
        // wears off.
        if (statue.Exists() && humanTarget.TryFind(out Health? health) && health.GetCurrentHealth() < Weak)
            FreezeThrough(humanTarget);
        else if (IceCoat.Freeze(humanTarget, frostEffect, player.HeroObject!, OnAbilityEffectDeactivated).OrNull() is { } effect)
            runningEffects.Add(effect);
    }

    void FreezeThrough(SceneObject person)
    {
        // A person who already carries ice keeps that one, so a second statue is made only for
        // somebody without.
        if (person.FindBelow<CharacterIce>(includeInactive: true).OrNull() is not { } ice)
        {
            ice = statue!.Instantiate().Find<CharacterIce>()!;
            ice.Initialize(person);
        }
        ice.TurnToStone();
    }

    AbilityEffect? GetAbilityEfect(SceneObject target)
    {
        foreach (var effect in runningEffects)
            if (effect.Exists() && effect.Target == target)
                return effect;
        return null;
    }

    /// <summary>
    /// Once off the list, the same person can be frozen again.
    /// </summary>
    void OnAbilityEffectDeactivated(AbilityEffect effect) => runningEffects.Remove(effect);

    void Forget()
    {
        humanTarget = null;
        timer.Stop();
    }
}
