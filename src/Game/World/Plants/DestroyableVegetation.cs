using System.Collections;

namespace App.Util;

/// <summary>A plant that burns, bursts and is run over. What is left of it goes when nobody looks.</summary>
public sealed class DestroyableVegetation : BaseBehaviour
{
    const float HeardFrom = 10, HeardUntil = 100;

    static readonly VehicleType[] ignoredVehicles = [VehicleType.Bicycle, VehicleType.Gyroboard, VehicleType.Skateboard];

    /// <summary>Size to which it shrinks in fire or under a vehicle.</summary>
    public Vector3 scaleTo;

    /// <summary>Breaks into these pieces in fire and explosions; none: it only burns where it stands.</summary>
    public FragmentableObject? fragmentablePrefab;
    public bool scaleOnImpact;
    public AudioClip? impactSound;

    /// <summary>Flies up when a vehicle flattens it.</summary>
    public SceneObject? impactEffect;
    public bool scaleDuringBurn;

    /// <summary>Seconds.</summary>
    public float burnDuration = 5;
    public SceneObject? burnEffectPrefab;

    /// <summary>Seconds from the first flame to the second effect.</summary>
    public float transitionTime = 4;

    /// <summary>The second effect lasts until the fire goes out.</summary>
    public bool keepTransitionUntilEnd;
    public SceneObject? transitionEffectPrefab;
    public SceneObject? normalState;
    public SceneObject? burnedState;
    public AudioClip? ignitSound;

    /// <summary>Seconds that the remains stay at least; below 0 for good.</summary>
    public float minDestroyTime = 10;

    readonly DurationTimer burnTimer = new();
    readonly DurationTimer transitionTimer = new();
    readonly DurationTimer destroyTimer = new();
    readonly LaidEffect fire = new();
    readonly LaidEffect transition = new();
    State state;

    enum State
    {
        Ready = 0,
        Burning = 1,
        Burned = 2,
        ReadyToDestroy = 3,
        Finished = 4,
    }

    /// <summary>From the first flame or blow on.</summary>
    public bool IsRuined => state != State.Ready;

    /// <summary>What stands there: the intact look, or the plant itself.</summary>
    SceneObject Look => normalState.Exists() ? normalState : Object;

    public void Burn()
    {
        if (state != State.Ready)
            return;
        if (fragmentablePrefab.Exists())
        {
            var pieces = BreakUp();
            pieces.Burn(burnDuration, showBurnedObject: true);
            pieces.Disintegrate(1f);
        }
        else if (burnEffectPrefab.Exists())
            BurnSimple(burnEffectPrefab);
    }

    /// <param name="upwardModifier">0 or less: as the pieces have it.</param>
    public void Explode(
        float explosionForce, Vector3 explosionPosition, float explosionRadius, float upwardModifier, bool isBurning)
    {
        if (state != State.Ready)
            return;
        if (fragmentablePrefab.Exists())
        {
            var pieces = BreakUp();
            if (isBurning)
                pieces.Burn(burnDuration, showBurnedObject: false);
            pieces.Explode(explosionForce, explosionPosition, explosionRadius, upwardModifier);
        }
        else if (isBurning)
            Burn();
    }

    protected override void OnCreated()
    {
        normalState.SetActiveSafe(true);
        burnedState.SetActiveSafe(false);
    }

    /// <summary>Goes on after the plant was hidden. While it is well it costs nothing.</summary>
    protected override void OnEnabled()
    {
        if (state is not (State.Ready or State.Finished))
            StartRoutine(Perish());
    }

    protected override void OnTriggerEnter(Contact contact)
    {
        if (state == State.Ready && scaleOnImpact)
            TryScaleOnVehicleImpact(contact.Other);
    }

    /// <summary>What is solid has stopped the vehicle before it feels that.</summary>
    protected override void OnCollisionEnter(Collision collision)
    {
        if (state == State.Ready && scaleOnImpact && TryScaleOnVehicleImpact(collision.Other))
            BreakableItem.GiveWay(collision, fragmentablePrefab.OrNull()?.totalMass ?? 0);
    }

    /// <summary>The pieces that take its place.</summary>
    FragmentableObject BreakUp()
    {
        var (pose, cache) = (Look.Transform, ServiceLocator.Get<FragmentableObjectCache>(showError: true)!);
        var pieces = cache.Get(fragmentablePrefab!);
        pieces.Spawn(pose.Position, pose.Rotation, pose.WorldScale);
        state = State.Finished;
        Object.Active = false;
        Object.Destroy();
        return pieces;
    }

    void BurnSimple(SceneObject effect)
    {
        Object.Loosen();
        fire.Begin(effect, Look, burnDuration);
        SetColliders(isTrigger: true, enabled: false);
        PlaySound(ignitSound);
        burnTimer.Run(burnDuration);
        if (transitionEffectPrefab.Exists())
            transitionTimer.Run(transitionTime);
        Begin(State.Burning);
    }

    void Begin(State next)
    {
        state = next;
        StartRoutine(Perish());
    }

    IEnumerator Perish()
    {
        while (state != State.Finished)
        {
            yield return null;
            switch (state)
            {
                case State.Burning:
                    UpdateBurning();
                    break;
                case State.Burned:
                    PrepareForDestroy();
                    break;
                case State.ReadyToDestroy:
                    TryDestroy();
                    break;
            }
        }
    }

    void UpdateBurning()
    {
        if (transitionTimer.TryFinish())
        {
            transition.Begin(transitionEffectPrefab!, Look, keepTransitionUntilEnd ? burnTimer.GetRemainingTime()
                : transitionEffectPrefab!.Find<Poolable>().OrNull()?.autoPushTime ?? 0);
        }
        if (scaleDuringBurn)
            Look.Transform.LocalScale = Maths.Lerp(Look.Transform.LocalScale, scaleTo, Time.Delta);
        if (!burnTimer.TryFinish())
            return;
        fire.End();
        if (keepTransitionUntilEnd)
            transition.End();
        normalState.SetActiveSafe(!burnedState.Exists());
        burnedState.SetActiveSafe(true);
        // A felled one would fall on, through the street.
        Find<Body>().OrNull()?.isKinematic = true;
        SetColliders(isTrigger: false, enabled: false);
        state = State.Burned;
    }

    void PrepareForDestroy()
    {
        if (minDestroyTime < 0)
        {
            state = State.Finished;
            return;
        }
        destroyTimer.Run(minDestroyTime);
        state = State.ReadyToDestroy;
    }

    void TryDestroy()
    {
        if (!destroyTimer.Done() || !Remains.IsUnseen(Position))
            return;
        state = State.Finished;
        Object.Destroy();
    }

    /// <summary>Light things on wheels only push the leaves aside.</summary>
    bool TryScaleOnVehicleImpact(Collider other)
    {
        var vehicle = WhoIs.Resolve(other, WhoIs.Entities.Vehicle).GameObject.OrNull()?.Find<VehicleComponents>();
        if (!vehicle.Exists() || ignoredVehicles.Contains(vehicle.type))
            return false;
        SetColliders(isTrigger: true, enabled: false);
        SetColliders(isTrigger: false, enabled: false);
        Object.Loosen();
        Transform.LocalScale = scaleTo;
        PlaySound(impactSound);
        if (impactEffect.Exists())
            ServiceLocator.Get<SmartPooler>().OrNull()?.Pop(impactEffect, Look.Transform.Position, Quaternion.Identity);
        PrepareForDestroy();
        if (state != State.Finished)
            Begin(state);
        return true;
    }

    void SetColliders(bool isTrigger, bool enabled)
    {
        foreach (var collider in FindAllBelow<Collider>())
            if (collider.isTrigger == isTrigger)
                collider.Enabled = enabled;
    }

    void PlaySound(AudioClip? clip) =>
        ServiceLocator.Get<AudioManager>().OrNull()?.Play(clip, Position, HeardFrom, HeardUntil);
}
