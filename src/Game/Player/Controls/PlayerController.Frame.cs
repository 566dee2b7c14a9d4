namespace App.Player;

/// <summary>Every frame: which way of moving or fighting begins, goes on or ends.</summary>
public sealed partial class PlayerController
{
    /// <summary>Of the stick, straight ahead: so hard does one push to get up a wall.</summary>
    const float ClimbPush = 0.7f;

    protected override void OnFrame()
    {
        keys.Listen(Controlled);
        // A power may have set him on his feet, far from that fight.
        ragdolledInFightMode &= ragdollHelper.Ragdolled;
        Jump();
        var mode = modes.GetRunningMode();
        vehicleKey.Listen(DriverOf(mode), HearsVehicleKey, IsVehicleAskedFor);
        if (keys.AreHeard)
            vehicleKey.Obey();
        var mayStrike = keys.MayStrike;
        var (attack, attackDown) = (mayStrike && InputUtils.Attack.IsPressed, mayStrike && InputUtils.Attack.IsDown);
        if (mayStrike && climb.IsRunning && NeedsHands)
            climb!.PushOff();
        BeginAttack(attack);

        var held = InputUtils.Joystick.GetAxes();
        stillDrives = held != Vector2.Zero && (stillDrives || DriverOf(mode).Exists());
        var stick = keys.AreHeard ? vehicleKey.Steer(held, mode, DriverOf(mode)) : Vector2.Zero;
        TryClimb(mode, ViewDirections.Now.Way(stick.X, stick.Y));
        var (hangsOnRope, flies) = (rope.IsRunning, IsFlying);
        var ropeDown = rope.Exists() && keys.Switches(InputUtils.Rope, isOn: hangsOnRope);
        var flyDown = fly.Exists() && keys.Switches(InputUtils.Fly, isOn: flies) && !fly.HasJustLanded;
        LeaveGround(ropeDown, flyDown);

        characterControl.BlockRotation = IsTurnedByOthers;
        // The press that begins one of them doesn't end it as well.
        ControlModes(ropeDown && hangsOnRope, flyDown && flies, stick, attack, attackDown);
        if (stick != Vector2.Zero || attack || keys.IsDown(InputUtils.Sprint) || ropeDown || flyDown || jump
            || ragdollHelper.Ragdolled || !controlled || IsArrested)
            navigator.OrNull()?.Interrupt();
        UseHands();
        BlendWalk(attack);
    }

    void Jump()
    {
        jump |= keys.IsDown(InputUtils.Jump) && (keys.MayStrike || !climb.IsRunning);
        if (jump)
        {
            climb.OrNull()?.PushOff();
            jumpCapsule.Begin();
        }
        jumpCapsule.Update();
    }

    /// <summary>On a wall he has none free, nor can he turn his eyes from it. What he has no strength for doesn't make him fall.</summary>
    bool NeedsHands => InputUtils.Attack.IsAskedFor || InputUtils.Grenade.IsAskedFor && grenade.Runnable()
        || InputUtils.Eyes.IsAskedFor && eyes.OrNull()?.CanBurn == true || agent.OrNull()?.AbilityManager.OrNull()?.IsRayAsked == true;

    void BeginAttack(bool attack)
    {
        if (HasBurningEyes)
            fight.StopIfRunning();
        else if (attack && modes.CanBegin(CharacterMode.AdvancedFight))
            fight.Run();
        if (InputUtils.SwitchGrenade.IsDown)
            weapons.SwitchGrenade();
        if (keys.IsDown(InputUtils.Grenade) && grenade.Runnable() && modes.CanBegin(CharacterMode.Grenade))
        {
            StopAttacks();
            grenade.Run();
        }
    }

    /// <summary>With nothing for the rope to hold and no strength to fly, he goes on with what he does: on a wall he would fall.</summary>
    void LeaveGround(bool ropeDown, bool flyDown)
    {
        RayHit target = default;
        ropeDown = ropeDown && rope!.TryFindTargetPosition(out target);
        if (flyDown && !IsFlying && !fly!.Runnable())
        {
            flyDown = false;
            ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(AbilityManager.TooTired));
        }
        if (ropeDown || flyDown)
        {
            hasTakenOffFromWall = flyDown && climb.IsRunning;
            climb.OrNull()?.FastStop();
            StopAttacks();
        }
        if (!IsFlying && modes.CanBegin(CharacterMode.Glide) && glide.Runnable())
        {
            StopAttacks();
            glide.Run();
        }
        if (ropeDown && modes.CanBegin(CharacterMode.Rope))
        {
            glide.StopIfRunning();
            swim.StopIfRunning();
            rope!.Run(target);
        }
        if (flyDown && modes.CanBegin(CharacterMode.Fly))
        {
            glide.StopIfRunning();
            fly!.Run();
        }
    }

    bool IsTurnedByOthers => body.isKinematic || rope.IsRunning || climb.IsRunning || swim.IsRunning
        || IsFlying || animatorHandler.RollFromGlideState.RunningNowOrNext || animatorHandler.LieDown;

    bool IsFlying => fly.Exists() && fly.Running();

    bool HasBurningEyes => eyes.Exists() && eyes.Running;

    /// <summary>It turns him to whatever it meets, wherever he goes.</summary>
    bool HoldsRay => HasBurningEyes || agent.OrNull()?.AbilityManager.OrNull()?.IsRayRunning == true;

    /// <summary>Where one key presses several, the place at which he stands counts before a vehicle nearby.</summary>
    bool IsVehicleAskedFor => InputUtils.Vehicle.IsDown && !talk.HasJustListened
        && !InputUtils.Interact.IsDown && !InputUtils.StartShopping.IsDown && !InputUtils.GarageDoors.IsDown;

    /// <summary>On foot, out of flight and out of the water.</summary>
    void TryClimb(CharacterMode mode, Vector3 way)
    {
        if (!climb.Exists() || !climb.Runnable() || Vector3.Dot(way, Transform.Forward) <= ClimbPush || !climb.HittingWall())
        {
            hasTakenOffFromWall = false;
            return;
        }
        hasTakenOffFromWall &= IsFlying;
        if (hasTakenOffFromWall || stillDrives || !climb.IsRunningAtWall(way) || !climb.HasStrengthToBegin || !CanClimbFrom(mode))
            return;
        fly.OrNull()?.Stop();
        swim.StopIfRunning();
        StopAttacks();
        climb.Run();
    }

    bool CanClimbFrom(CharacterMode mode) => mode switch
    {
        CharacterMode.Default or CharacterMode.Gun => characterControl.Grounded,
        // Near a wall a fight on foot goes on.
        CharacterMode.Fly or CharacterMode.AdvancedFight => IsFlying,
        CharacterMode.Swim => !swim!.IsUnderwater(),
        _ => false,
    };

    void ControlModes(bool ropeDown, bool flyDown, Vector2 stick, bool attack, bool attackDown)
    {
        var up = keys.IsHeld(InputUtils.FlyUp);
        var down = keys.IsHeld(InputUtils.FlyDown);
        if (rope.Exists())
        {
            var canClimb = climb.Exists() && climb.Runnable();
            var result = rope.Control(ropeDown, canClimb);
            if (result.targetReached)
                climb!.RunForced(result.hit);
        }
        if (fly.Exists())
            fly.Control(flyDown, up, down, stick.X, stick.Y);
        if (swim.Exists())
        {
            swim.Control(up, down, stick.X, stick.Y);
            if (swim.Running())
                StopAttacks();
        }
        fight.Control(attack, attackDown);
        gun.Control(attack, attackDown);
        if (meleeWeapon.Exists())
            meleeWeapon.Control(attack, attackDown);
    }

    void UseHands()
    {
        if (keys.IsDown(InputUtils.SwitchWeapon))
            weapons.SwitchGun();
        if (keys.IsDown(InputUtils.Interact) && !talk.HasJustListened)
            playerMonitor.OrNull()?.InteractiveObjectSensor.InteractiveObject.OrNull()?.Interact();
    }

    /// <summary>Whoever has an enemy before him walks around him, with the eyes on him.</summary>
    void BlendWalk(bool attack)
    {
        var strafes = fight.NeedStrafeWalk || attack && (gun.Running() || meleeWeapon.IsRunning) || HoldsRay;
        var hasSheathedBlades = meleeWeapon.Exists()
            && meleeWeapon.defaultFightType == FightType.DoubleKatana && meleeWeapon.gunType == GunType.Unknown;
        Lead(animatorHandler.WalkTreeBlend, strafes ? 1 : 0);
        Lead(animatorHandler.IdleSubBlend, fight.Running() && !hasSheathedBlades ? 1 : 0);
        animatorHandler.StrafeX.Update(Time.Delta);
        animatorHandler.StrafeY.Update(Time.Delta);
    }

    static void Lead(AutoBlend blend, float goal)
    {
        if (blend.TargetValue != goal)
            blend.BlendTo(goal);
        blend.Update(Time.Delta);
    }
}
