namespace App.Fighting;

/// <summary>What a fighter does to others: he chooses a movement, and the movement's clips tell when it strikes.</summary>
public sealed partial class AdvancedFightController
{
    /// <summary>Up to these hit points a victim counts as weak, and is more likely to be grabbed.</summary>
    const float WeakVictim = 50;
    const float UsualGrabChance = 0.3f, WeakVictimGrabChance = 0.7f;

    /// <summary>Each level of a grab adds one part in so many to its damage.</summary>
    const float LevelsToDouble = 25;

    /// <summary>Metres from which the hero's fists still reach whom he means.</summary>
    const float Reach = 1.25f;

    /// <summary>Metres that one may stand above the other in a grab: nobody is fetched down from the air, or up there.</summary>
    const float MostUneven = 0.5f;

    Health? victimHealth;
    HitHandler? victimHitHandler;

    /// <summary>Whom a blow reaches now: before anybody else, the one whom the hero means.</summary>
    Health? Reached => isPlayer && target.IsWithin(Reach) ? target.Health : attackZone.TargetHealth;

    // Called by the clips

    public void OnSwing() => PlayAnyOf(fightSounds?.missClips);

    public void OnStrike(int index)
    {
        if (hitHandler.Running || movementHandler.Definition is not { } movement || index >= movement.hits.Count)
            return;
        var hit = movement.hits[index];
        var hasLanded = movement.useCustomHit ? StrikeGrabbed(movement, hit) : StrikeAhead(hit);
        if (!movement.useCustomHit)
            TryApplyVehicleDamage(index);
        if (hasLanded && isPlayer)
            ServiceLocator.SendMessage(MessageID.Player.MeeleAttackDone, this, movement.useCustomHit ? victimHealth : target.Health);
        PlayAnyOf(hasLanded ? fightSounds?.strikeClips : fightSounds?.missClips);
    }

    public void TryApplyVehicleDamage(int index)
    {
        if (movementHandler.Definition is not { } movement || index >= movement.hits.Count)
            return;
        WindowTest.Strike(Transform, movement.hits[index].damage);
        vehicleImpactor.OrNull()?.ProcessImpact();
    }

    public void OnEffectStart(string data)
    {
        foreach (var listener in effectListeners)
            if (listener.Exists())
                listener.OnEffectStart(data);
    }

    public void OnSoundStart(int index)
    {
        if (index < shouts.Length)
            audioSource.OrNull()?.PlayOneShot(shouts[index]);
    }

    void StartMovement()
    {
        attackButtonTimer.Stop();
        if (isPlayer)
            target.Search(castRadius, lostTargetDistance);
        var last = movementHandler.LastDefinition;
        var victim = Reached;
        var movement = IsKatanaStyle ? choice.Katana() : ChooseGrab(victim, last) ?? choice.Ordinary(last);
        if (movement is null)
            return;
        if (movement.useCustomHit && victim.Exists())
            Seize(victim, movement);
        movementHandler.Run(movement);
        if (movement.animations.Count >= 2)
            OnStartCombo?.Invoke();
    }

    bool IsKatanaStyle => meleeWeaponController.Exists()
        && meleeWeaponController.defaultFightType == FightType.DoubleKatana && meleeWeaponController.isUnarmed;

    /// <summary>Null when luck, the victim or the surroundings don't allow one.</summary>
    FightMovementDefinition? ChooseGrab(Health? victim, FightMovementDefinition? last)
    {
        if (!victim.Exists() || debugIndex < 0 && Chance.Value >= GrabChance(victim) || !CanGrab(victim))
            return null;
        var level = isPlayer ? (int)agent.GetAttributeValue(AttributeType.CombatMovesLevel) : grabDefinitionSkillLevel;
        if (choice.Grab(level, last, debugIndex) is not { } grab)
            return null;
        simulator!.Place(Transform, victim.Transform, grab.positionZoffset);
        return grab.testSpace && !simulator.HasRoom(grab.testSpaceCapsule) ? null : grab;
    }

    float GrabChance(Health victim) =>
        (victim.GetCurrentHealthNumeric() <= WeakVictim ? WeakVictimGrabChance : UsualGrabChance)
        + agent.GetAttributeValuePercentual(AttributeType.MeleeComboChance);

    bool CanGrab(Health victim) =>
        (isPlayer ? victim.Object.Tag == Tags.Enemy : canUseGrabDefinitions && IsGrabbedByOthers(victim))
        && simulator.Exists() && !simulator.IsRunning
        && MathF.Abs(victim.Transform.Position.Y - Transform.Position.Y) < MostUneven && IsAtHand(victim)
        && victim.TryFind(out HitHandler? handler) && handler.CanBeSeizedBy(Transform)
        && victim.TryFind(out RagdollHelper? ragdoll) && !ragdoll.Ragdolled;

    /// <summary>The zone tells who was there in the last physics step; since then one may have teleported, or got up elsewhere.</summary>
    bool IsAtHand(Health victim) => Vector3.Distance(victim.Transform.Position, Transform.Position) < FigureFollower.Away;

    /// <summary>Also those who fight at the hero's side in the ring; dogs have nothing to take hold of.</summary>
    static bool IsGrabbedByOthers(Health victim) => victim.Object.Tag is Tags.Player or Tags.Enemy or Tags.Dog;

    /// <summary>From here on both bodies do what the simulator's figures do.</summary>
    void Seize(Health victim, FightMovementDefinition movement)
    {
        victimHealth = victim;
        victimHitHandler = victim.Find<HitHandler>();
        victimHitHandler.OrNull()?.RunCustomMovement(movement.customHitTid);
        var (own, other) = (simulator!.animator.Transform, simulator.victimAnimator.Transform);
        Transform.SetPose(own.Position, own.Rotation);
        victim.Transform.SetPose(other.Position, other.Rotation);
    }

    bool StrikeGrabbed(FightMovementDefinition movement, FightHitDefinition hit)
    {
        if (!victimHealth.Exists() || !IsAtHand(victimHealth))
            return false;
        if (feel.Exists())
            simulator.OrNull()?.Pause(feel.Show(hit, victimHealth.Transform));
        victimHealth.ApplyDamage(Strengthened(hit.damage * (1 + movement.unlockedAtSkillLevel / LevelsToDouble)),
            DamageTypes.Punch, Object);
        return true;
    }

    bool StrikeAhead(FightHitDefinition hit)
    {
        var victim = Reached;
        var rider = isPlayer && (!victim.Exists() || VehicleComponents.IsAboard(victim.Object)) ? RiderTest.KnockOff(Transform) : null;
        if (rider.Exists())
            victim = rider;
        else if (!victim.Exists() || victim.TryFind(out HitHandler? handler) && !handler.HandleHit(hit, Transform))
            return false;
        feel.OrNull()?.Show(hit, victim.Transform);
        // Blades do their harm themselves.
        if (hit.damage > 0)
            victim.ApplyDamage(Strengthened(hit.damage), DamageTypes.Punch, Object);
        return true;
    }

    float Strengthened(float damage) =>
        damageMultiplier * damage * (1 + agent.GetAttributeValuePercentual(AttributeType.MeleeDamage));

    void PlayAnyOf(AudioClip[]? clips)
    {
        if (clips is { Length: > 0 })
            audioSource.OrNull()?.PlayOneShot(clips.GetRandom());
    }
}
