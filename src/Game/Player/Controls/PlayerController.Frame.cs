namespace App.Player;

/// <summary>Every frame: which way of moving or fighting begins, goes on or ends.</summary>
public sealed partial class PlayerController
{
    /// <summary>Of the stick, straight ahead: so hard does one push to get up a wall.</summary>
    const float ClimbPush = 0.7f;

    /// <summary>
    /// Seconds after a talk in which the key that turned its pages neither begins another one nor takes him into a vehicle or out of it.
    /// </summary>
    const float LastWord = 0.7f;

    /// <summary>Seconds for which he remembers that the key for vehicles was pressed while he could not obey.</summary>
    const float KeyMemory = 4;

    /// <summary>What he reads when he has no strength for a power, such as flight.</summary>
    const int TooTired = 300141;

    readonly DurationTimer lastWordTimer = new(), lastClickTimer = new(TimeType.Unscaled), vehicleKeyTimer = new();
    readonly DurationTimer lastPressTimer = new(), landingTimer = new();

    /// <summary>He sat in a vehicle when that key was pressed.</summary>
    bool wantsOut;

    protected override void OnFrame()
    {
        var isControlled = Controlled;
        // A power may have set him on his feet, far from that fight.
        ragdolledInFightMode &= ragdollHelper.Ragdolled;
        // One press too many on a screen strikes nobody, and throws nobody off a wall.
        if (InputUtils.GetIsGamePaused() && (Input.Pressed(Key.MouseLeft) || Input.Pressed(Key.Space)))
            lastClickTimer.Run(InputUtils.DoubleClick);
        Jump(isControlled);
        var mode = modes.GetRunningMode();
        ListenForVehicleKey();
        if (isControlled && vehicleKeyTimer.InProgress())
        {
            vehicleKeyTimer.Stop();
            UseOrLeaveVehicle(mode);
        }
        var mayStrike = isControlled && !lastClickTimer.InProgress();
        var attack = mayStrike && InputUtils.Attack.IsPressed;
        var attackDown = mayStrike && InputUtils.Attack.IsDown;
        if (mayStrike && IsRunning(climb) && NeedsHands)
            climb!.PushOff();
        BeginAttack(isControlled, attack);

        var stick = isControlled ? ReadStick() : Vector2.Zero;
        TryClimb(mode, ViewDirections.Now.Way(stick.X, stick.Y));
        var (hangsOnRope, flies) = (IsRunning(rope), IsFlying);
        var ropeDown = isControlled && rope.Exists() && InputUtils.Rope.IsDown && IsMeant(hangsOnRope);
        var flyDown = isControlled && fly.Exists() && InputUtils.Fly.IsDown && IsMeant(flies) && !landingTimer.InProgress();
        LeaveGround(ropeDown, flyDown);

        characterControl.BlockRotation = IsTurnedByOthers;
        // The press that begins one of them doesn't end it as well.
        ControlModes(isControlled, ropeDown && hangsOnRope, flyDown && flies, stick, attack, attackDown);
        // The press that was to end his flight may come when he stands already.
        if (flies && !IsFlying && characterControl.Grounded)
            landingTimer.Run(InputUtils.DoubleClick);
        if (stick != Vector2.Zero || attack || isControlled && InputUtils.Sprint.IsDown || ropeDown || flyDown || jump
            || ragdollHelper.Ragdolled || !controlled || IsArrested)
            navigator.OrNull()?.Interrupt();
        if (isControlled)
            UseHands();
        BlendWalk(attack);
    }

    public void BeginTalk(SceneObject speaker)
    {
        characterControl.Face(speaker.Transform.Position);
        // While the world stands still, his arms would never come down.
        animatorHandler.Animator.hasMomentum = false;
        if (gun.Running())
            gun.PutDown();
        if (!characterControl.Grounded || !characterControl.IsOnFoot)
            return;
        Stop(fight);
        // Else he would stop in mid-stride, perhaps with his fists or his blade up.
        animatorHandler.Forward = 0;
        animatorHandler.IdleSubBlend.ForceValue(0);
        animatorHandler.GroundedState.RunPrompt();
    }

    /// <summary>Whoever has heard somebody out may have pressed the key once too often.</summary>
    public void EndTalk()
    {
        animatorHandler.Animator.hasMomentum = true;
        lastWordTimer.Run(LastWord);
    }

    void Jump(bool isControlled)
    {
        jump |= isControlled && InputUtils.Jump.IsDown && !(IsRunning(climb) && lastClickTimer.InProgress());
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

    void BeginAttack(bool isControlled, bool attack)
    {
        if (HasBurningEyes)
            Stop(fight);
        else if (attack && modes.CanBegin(CharacterMode.AdvancedFight))
            fight.Run();
        if (InputUtils.SwitchGrenade.IsDown)
            weapons.SwitchGrenade();
        if (isControlled && InputUtils.Grenade.IsDown && grenade.Runnable() && modes.CanBegin(CharacterMode.Grenade))
        {
            StopAttacks();
            grenade.Run();
        }
    }

    /// <summary>Nobody falls because he hammers on the key that took him up.</summary>
    /// <param name="isEnd">The press would end what he does.</param>
    bool IsMeant(bool isEnd)
    {
        var isHasty = lastPressTimer.InProgress();
        lastPressTimer.Run(InputUtils.DoubleClick);
        return !isEnd || !isHasty;
    }

    /// <summary>With nothing for the rope to hold and no strength to fly, he goes on with what he does: on a wall he would fall.</summary>
    void LeaveGround(bool ropeDown, bool flyDown)
    {
        RayHit target = default;
        ropeDown = ropeDown && rope!.TryFindTargetPosition(out target);
        if (flyDown && !IsFlying && !fly!.Runnable())
        {
            flyDown = false;
            ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(TooTired));
        }
        if (ropeDown || flyDown)
        {
            hasTakenOffFromWall = flyDown && IsRunning(climb);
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
            Stop(glide);
            Stop(swim);
            rope!.Run(target);
        }
        if (flyDown && modes.CanBegin(CharacterMode.Fly) && fly!.Runnable())
        {
            Stop(glide);
            fly.Run();
        }
    }

    bool IsTurnedByOthers => body.isKinematic || IsRunning(rope) || IsRunning(climb) || IsRunning(swim)
        || IsFlying || animatorHandler.RollFromGlideState.RunningNowOrNext || animatorHandler.LieDown;

    bool IsFlying => fly.Exists() && fly.Running();

    bool HasBurningEyes => eyes.Exists() && eyes.Running;

    /// <summary>It turns him to whatever it meets, wherever he goes.</summary>
    bool HoldsRay => HasBurningEyes || agent.OrNull()?.AbilityManager.OrNull()?.IsRayRunning == true;

    static bool IsRunning(ICharacterModeProvider? mode) => mode.Exists() && mode.Running();

    /// <summary>Whoever has got in or out since by other means, or stands at a counter by now, would wonder at it.</summary>
    void ListenForVehicleKey()
    {
        if (!HearsVehicleKey || wantsOut != UseVehicle)
            vehicleKeyTimer.Stop();
        // Where one key presses several, the place at which he stands counts before a vehicle nearby.
        if (HearsVehicleKey && InputUtils.Vehicle.IsDown && !lastWordTimer.InProgress()
            && !InputUtils.Interact.IsDown && !InputUtils.StartShopping.IsDown && !InputUtils.GarageDoors.IsDown)
        {
            vehicleKeyTimer.Run(KeyMemory);
            wantsOut = UseVehicle;
        }
    }

    void UseOrLeaveVehicle(CharacterMode mode)
    {
        if (DriverOf(mode).OrNull() is { } driver)
        {
            if (!driver.TakeSeatAsWell())
                driver.Stop();
        }
        else if (navigator.OrNull()?.IsAtHand == false || !modes.TryRunVehicleDrivers(onlyThrowOutDriver: false))
        {
            navigator.OrNull()?.NavigateToVehicle();
            stickAtSetOff = InputUtils.Joystick.GetAxes();
        }
    }

    /// <summary>Who presses the key while he runs to a vehicle goes on holding the stick: only another way is a change of mind.</summary>
    Vector2 ReadStick()
    {
        var stick = InputUtils.Joystick.GetAxes();
        if (!navigator.Exists() || !navigator.Navigating || Vector2.Dot(stick, stickAtSetOff) <= 0)
            stickAtSetOff = Vector2.Zero;
        return stickAtSetOff == Vector2.Zero ? stick : Vector2.Zero;
    }

    /// <summary>On foot, out of flight and out of the water.</summary>
    void TryClimb(CharacterMode mode, Vector3 way)
    {
        if (!climb.Exists() || !climb.Runnable() || Vector3.Dot(way, Transform.Forward) <= ClimbPush || !climb.HittingWall())
        {
            hasTakenOffFromWall = false;
            return;
        }
        hasTakenOffFromWall &= IsFlying;
        if (hasTakenOffFromWall || !climb.IsRunningAtWall(way) || !climb.HasStrengthToBegin || !CanClimbFrom(mode))
            return;
        fly.OrNull()?.Stop();
        Stop(swim);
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

    void ControlModes(bool isControlled, bool ropeDown, bool flyDown, Vector2 stick, bool attack, bool attackDown)
    {
        var up = isControlled && InputUtils.FlyUp.IsPressed;
        var down = isControlled && InputUtils.FlyDown.IsPressed;
        if (rope.Exists())
        {
            var canClimb = climb.Exists() && climb.Runnable();
            var result = rope.Control(ropeDown, canClimb);
            if (result.targetReached && canClimb && result.hit.Collider.Object.Layer == Layers.Climbable)
                climb!.RunForced(result.hit);
        }
        if (fly.Exists())
            fly.Control(flyDown, up, down, stick.X, stick.Y);
        if (swim.Exists())
        {
            swim.Control(up, down, stick.X, stick.Y);
            if (swim.Running() && (fight.Running() || gun.Running() || IsRunning(meleeWeapon)))
                StopAttacks();
        }
        fight.Control(attack, attackDown);
        gun.Control(attack, attackDown);
        if (meleeWeapon.Exists())
            meleeWeapon.Control(attack, attackDown);
    }

    void UseHands()
    {
        if (InputUtils.SwitchWeapon.IsDown)
            weapons.SwitchGun();
        if (InputUtils.Interact.IsDown && !lastWordTimer.InProgress())
            playerMonitor.OrNull()?.InteractiveObjectSensor.InteractiveObject.OrNull()?.Interact();
    }

    /// <summary>Whoever has an enemy before him walks around him, with the eyes on him.</summary>
    void BlendWalk(bool attack)
    {
        var isFighting = fight.Running();
        var strafes = isFighting && fight.NeedStrafeWalk || attack && (gun.Running() || IsRunning(meleeWeapon)) || HoldsRay;
        var hasSheathedBlades = meleeWeapon.Exists()
            && meleeWeapon.defaultFightType == FightType.DoubleKatana && meleeWeapon.gunType == GunType.Unknown;
        Lead(animatorHandler.WalkTreeBlend, strafes ? 1 : 0);
        Lead(animatorHandler.IdleSubBlend, isFighting && !hasSheathedBlades ? 1 : 0);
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
