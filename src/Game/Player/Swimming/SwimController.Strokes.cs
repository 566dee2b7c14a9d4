namespace App.Player;

/// <summary>Where the strokes take the swimmer, and what happens to him meanwhile.</summary>
public sealed partial class SwimController
{
    /// <summary>Without a stroke he slowly rises.</summary>
    const float Buoyancy = 0.2f;

    /// <summary>Metres of water in which steps splash.</summary>
    const float Ankle = 0.1f;

    /// <summary>Of the way the player looks: steeper down, and he dives.</summary>
    const float DivingLook = -0.4f;

    /// <summary>Metres below the surface at which a diver is as good as up.</summary>
    const float JustBelow = 0.5f;

    /// <summary>Newtons down that are not meant as a dive.</summary>
    const float Drift = 50;

    /// <summary>Metres a second.</summary>
    const float FloatSpeed = 0.4f;

    Vector2 stick, smoothInput;

    /// <summary>Up or down, -1 to 1: what moves him, and what his body shows. By itself it rises too slowly for anybody to see.</summary>
    float liftInput, upDownInput;

    /// <summary>Every frame, with the buttons and the stick.</summary>
    public void Control(bool upPressed, bool downPressed, float horizontalInput, float verticalInput)
    {
        if (!running)
            return;
        if (IsDriving)
        {
            // He sits on, and knows which way leads out.
            (animatorHandler.Swim, animatorHandler.Underwater) = (false, IsUnderwater() ? 1 : 0);
            return;
        }
        if (fire.Exists() && fire.IsBurning)
            fire.StopFire();
        stick = new(horizontalInput, InputUtils.Sprint.IsPressed ? 1 : Math.Clamp(verticalInput, -1, 1));
        liftInput = upPressed ? 1 : downPressed ? -1 : Buoyancy;
        upDownInput = upPressed ? 1 : downPressed ? -1 : 0.5f;
        UpdateAxes(Time.Delta);
    }

    // Called by the clips of swimming and wading.
    public void LeftFootSplash() => Splash(HumanBone.LeftFoot);
    public void RightFootSplash() => Splash(HumanBone.RightFoot);
    public void LeftHandSplash() => Splash(HumanBone.LeftHand);
    public void RightHandSplash() => Splash(HumanBone.RightHand);

    protected override void OnPhysicsStep()
    {
        if (!running || IsDriving)
            return;
        if (DepthUnderwater() < -Out)
        {
            Stop();
            return;
        }
        // Whoever takes off from the surface has done with strokes, which would hold him there.
        if ((liftInput != 0 || stick != Vector2.Zero) && !(IsFlying && !IsUnderwater()))
            Stroke(ViewDirections.Now);
    }

    protected override void OnFrame()
    {
        Breathe();
        var isUnderwater = IsUnderwater();
        if (isUnderwater && !wasUnderwater)
            Submerge();
        else if (!isUnderwater && wasUnderwater && IsFlying)
            Stop();
        if (isUnderwater && !running && (animatorHandler.AirborneState.Running || animatorHandler.GroundedState.Running))
            Run();
        if (!IsTopWet && !IsBottomWet)
            OnEndSwim();
        // Else he would be a diver wherever he is lower than the pool on a roof through which he has waded.
        if (!running && !IsTopWet && !footSwimDetector!.IsInsideWater)
            usedWater = null;
        wasUnderwater = isUnderwater;
    }

    protected override void OnLateFrame()
    {
        // Whoever was taken to another place, by the police say, isn't drawn down to the height of the sea there.
        if (!running || characterControl.Grounded || !usedWater.Exists() || IsFlying || DepthUnderwater() < -Out)
            return;
        var highest = usedWater.WaterSurfaceYpos + MaxOffsetFromTop;
        if (Transform.Position.Y > highest)
            Transform.Position = Transform.Position with { Y = highest };
    }

    void Stroke(ViewDirections view)
    {
        var forward = animatorHandler.Forward;
        if (forward > 1)
            energy.ConsumeFastSwimEnergy(Time.PhysicsStep);
        var isUnderwater = IsUnderwater();
        var isSurfacing = isUnderwater && IsSurfacing(view);
        var force = (stick.Y < 0 ? (view.Ahead * forward + view.Right * stick.X) / 2 : view.Forward * forward + view.Right * stick.X)
            * moveForce;
        if (!(characterRotator.Exists() && characterRotator.FixingRotation))
            Transform.Rotation = Maths.RotateTowards(
                Transform.Rotation, Maths.LookRotation(isUnderwater && !isSurfacing ? view.Forward : view.Ahead), movingTurnSpeed);
        // However he lies, they tell how deep he is.
        topSwimDetector!.Transform.Parent.OrNull()?.Rotation = Quaternion.Identity;
        if (isSurfacing)
            force.Y = MathF.Max(0, force.Y);
        if (isUnderwater || liftInput < 0)
            force.Y += liftInput * moveForce;
        else
        {
            // Whoever looks down a little stays at the surface.
            if (view.Forward.Y is > DivingLook and < 0)
                force.Y = 0.2f;
            // Never jumps out of the water, but comes up as far as he floats.
            if (force.Y > -Drift)
                body.Velocity = body.Velocity with
                {
                    Y = Math.Clamp(usedWater.OrNull()?.WaterSurfaceYpos + MaxOffsetFromTop - Transform.Position.Y ?? 0, 0, FloatSpeed),
                };
            else if (body.Velocity.Y > 0)
                body.Velocity = Maths.Flat(body.Velocity);
        }
        body.AddForce(force);
    }

    /// <summary>So close to the surface, whoever doesn't mean to dive comes up, and sees the sky again.</summary>
    bool IsSurfacing(ViewDirections view) =>
        liftInput > 0 && DepthUnderwater() < JustBelow && (liftInput == 1 || stick.Y <= 0 || view.Forward.Y > DivingLook);

    void ResetStroke()
    {
        (smoothInput, setBack) = (Vector2.Zero, 0);
        UpdateAxes(0);
    }

    void UpdateAxes(float seconds)
    {
        // From the middle to the end in half a second.
        var step = seconds * 2;
        smoothInput.X = Maths.MoveTowards(smoothInput.X, stick.X, step);
        smoothInput.Y = Maths.MoveTowards(smoothInput.Y, stick.Y, step);
        animatorHandler.Swim = !IsDriving;
        animatorHandler.SwimX = smoothInput.X;
        animatorHandler.SwimZ = smoothInput.Y;
        animatorHandler.SwimY = Maths.MoveTowards(animatorHandler.SwimY, upDownInput, step);
        animatorHandler.Underwater = Maths.MoveTowards(animatorHandler.Underwater, IsUnderwater() ? 1 : 0, step);
    }

    /// <summary>Flights and climbs end below the surface.</summary>
    void Submerge()
    {
        if (IsFlying)
            fly!.Stop();
        else if (climb.Exists() && climb.Running())
            climb.Stop();
        else
            return;
        Run();
    }

    void Breathe()
    {
        if (!running && oxygen.IsFull || !oxygen.IsDue())
            return;
        var isDriving = IsDriving;
        var holdsBreath = running && (isDriving || IsUnderwater())
            && usedWater.Exists() && head.Exists() && head.Position.Y < usedWater.WaterSurfaceYpos;
        oxygen.Add(holdsBreath ? -oxygenLoosingPerSecond : oxygenRecoveryPerSecond);
        if (oxygen.Current == 0)
            health.ApplyDamage(oxygenDamagePerSecond, DamageTypes.Internal, Object);
        if (running && isDriving && !(carDriver.Exists() && carDriver.Running()) && !triedKickOffVehicle)
            LeaveSinkingVehicle();
    }

    /// <summary>Cars have doors and sink slowly; off everything else he is washed at once.</summary>
    void LeaveSinkingVehicle()
    {
        triedKickOffVehicle = true;
        if (FindAbove<VehicleComponents>().OrNull() is { } vehicle)
        {
            vehicle.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
            vehicle.KickOffPassenger(relocateCharacter: true);
            if (vehicle.FindBelow<IPlayerVehicleController>() is Component control)
                control.Enabled = false;
        }
        PutWeaponAway();
        ServiceLocator.SendMessage(MessageID.Player.SwimingStarted, this);
    }

    bool IsAnkleDeep => footSwimDetector!.IsInsideWater
        && !(usedWater.Exists() && usedWater.WaterSurfaceYpos < Transform.Position.Y + Ankle);

    void Splash(HumanBone limb)
    {
        const float slowest = 0.2f, wading = 2;
        if (!running && !IsAnkleDeep || MathF.Abs(animatorHandler.Forward) < slowest)
            return;
        splashes.Play(limb, usedWater.OrNull()?.WaterSurfaceYpos, running ? 1 : wading, running ? swimAudioClips : waterFootstepsClips);
    }
}
