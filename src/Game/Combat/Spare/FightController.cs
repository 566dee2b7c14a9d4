namespace App.Fighting;

/// <summary>
/// Plain punches and kicks, for those who know no combos. Whoever drives it calls <see cref="Control"/> and <see cref="kick"/> every
/// frame; the movements tell when they land.
/// </summary>
public sealed class FightController : Component, ICharacterModule
{
    /// <summary>Seconds for which he keeps his fists up after the last press.</summary>
    public float stayFightingDuration = 2;
    public float punchDamage = 10, kickDamage = 100;

    /// <summary>Where his reach lies while he kicks.</summary>
    public Transform? kickPosition;
    public AudioSource? zdrojZvuku;
    public List<AudioClip> klipy = [];

    /// <summary>Metres a second of a rider who is kicked off, and how hard vehicles and people are pushed.</summary>
    const float FallSpeed = 20, VehiclePush = 10000, BodyPush = 100;

    /// <summary>A kick does more to what is made of metal.</summary>
    const float VehicleShare = 1.5f;

    static readonly Vector3 attackZoneNormalScale = new(1.4f), attackZoneKickScale = new(3);

    readonly DurationTimer fightTimer = new();
    PlayerAnimatorHandler animatorHandler = null!;
    AttackZone attackZone = null!;
    ShotController? shotController;
    Vector3 attackZoneCurrentPos;

    bool HoldsGun => shotController.Exists() && shotController.gunType != GunType.Unknown;

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        attackZone = this.GetComponentInChildrenSafe<AttackZone>(includeInactive: true)!;
        shotController = Find<ShotController>();
        attackZoneCurrentPos = attackZone.Transform.LocalPosition;
    }

    public void Run()
    {
        fightTimer.Run(stayFightingDuration);
        animatorHandler.Fight = true;
    }

    public bool Running() => animatorHandler.Fight;

    public void Stop()
    {
        animatorHandler.Fight = animatorHandler.Punch = false;
        fightTimer.Stop();
    }

    public void Control(bool attackPressed)
    {
        if (!Running())
            return;
        KeepFighting(attackPressed);
        animatorHandler.Punch = attackPressed && Running();
        if (fightTimer.Done())
            fightTimer.Stop();
    }

    public void kick(bool attackPressed)
    {
        if (HoldsGun)
            animatorHandler.Kick = attackPressed;
        if (!Running())
            return;
        KeepFighting(attackPressed);
        animatorHandler.Kick = attackPressed && Running();
    }

    /// <summary>Called by the clip of the punch.</summary>
    public void OnPunch()
    {
        if (!Running() || attackZone.TargetHealth.OrNull() is not { } target)
            return;
        PlayStrike();
        Hurt(target, punchDamage);
    }

    /// <summary>Called by the clip of the kick, which reaches farther.</summary>
    public void OnKick()
    {
        if (!Running() && !HoldsGun)
            return;
        Reach(kickPosition.Exists() ? kickPosition.LocalPosition : attackZoneCurrentPos, attackZoneKickScale);
        PlayStrike();
        if (attackZone.TargetHealth.OrNull() is not { } target)
            return;
        if (target.Object.Tag is Tags.Bicycle or Tags.Gyroboard or Tags.Skateboard)
            KnockOff(target);
        else
            KickAway(target);
    }

    /// <summary>Called by the clip when the leg is back.</summary>
    public void OffKick() => Reach(attackZoneCurrentPos, attackZoneNormalScale);

    void Reach(Vector3 place, Vector3 scale) =>
        (attackZone.Transform.LocalPosition, attackZone.Transform.LocalScale) = (place, scale);

    void KeepFighting(bool attackPressed)
    {
        if (attackPressed || animatorHandler.PunchState.Running)
            fightTimer.Run(stayFightingDuration);
        animatorHandler.Fight = fightTimer.InProgress();
    }

    void KickAway(Health target)
    {
        target.Object.Send("AddForceVehicle", VehiclePush);
        target.Find<RagdollHelper>().OrNull()?.AddForceBodyLife(BodyPush);
        var isVehicle = target.TryFind(out VehicleExplosion? _);
        Hurt(target, isVehicle ? kickDamage * VehicleShare : kickDamage);
        if (isVehicle && target.Find<VehicleComponents>().OrNull()?.type == VehicleType.Bike)
            KnockOff(target);
    }

    void KnockOff(Health ride)
    {
        if (!ride.TryFind(out VehicleComponents? vehicle)
            || vehicle.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false).OrNull() is not { } rider)
            return;
        var way = Maths.SafeNormalize(Maths.Flat(rider.Transform.Position - Transform.Position));
        rider.Find<RagdollHelper>().OrNull()?.SetRagdollVelocity(way * FallSpeed);
        if (rider.TryFind(out Health? health))
            Hurt(health, kickDamage);
    }

    void PlayStrike()
    {
        if (klipy.Count > 0)
            zdrojZvuku.OrNull()?.PlayOneShot(Chance.Of(klipy));
    }

    static void Hurt(Health target, float damage) => target.ApplyDamage(damage, DamageTypes.Punch, null);
}
