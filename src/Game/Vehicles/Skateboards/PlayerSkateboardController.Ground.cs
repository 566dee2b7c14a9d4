namespace App.Vehicles;

/// <summary>What the ground, or its absence, does to the board in every physics step.</summary>
public sealed partial class PlayerSkateboardController
{
    protected override void OnPhysicsStep()
    {
        var (isGrounded, isRising) = LookForGround();
        InAir = isRising || fallTimer.Done();
        if (InAir)
        {
            UpdateRotation();
            if (Fly(isRising))
                return;
        }
        else
        {
            IsVertJumping = false;
            UpdateRotation();
            if (isGrounded)
                DampSlide();
        }
        PressDown(isGrounded);
    }

    (bool IsGrounded, bool IsRising) LookForGround()
    {
        var leaves = IsJumping || rider.Exists() && rider.SkateboardFallState.RunningNext;
        var hit = wheel!.Ground;
        if (wheel.IsGrounded && !leaves)
        {
            if (hit.Normal.Y <= SteepestNormal && hit.Collider!.Object.Tag != Tags.LoopRamp)
                return (false, Rises());
            groundNormal = hit.Normal;
            rampTracker.MarkHit(hit);
            fallTimer.Stop();
            return (true, false);
        }
        if (!fallTimer.Running())
            fallTimer.Run(durationBeforeFall);
        // It is about to leave the ground, but as long as its wheel touches it can't shoot up over an edge.
        return wheel.IsGrounded ? (true, false) : (false, Rises());
    }

    /// <summary>Shoots up over a ramp's edge.</summary>
    bool Rises() => rampTracker.IsAboveRamp && body.Velocity.Y > RisingSpeed
        && Maths.Angle(Vector3.UnitY, body.Velocity) < RisingAngle;

    /// <summary>Answers whether a jump along the wall has begun.</summary>
    bool Fly(bool isRising)
    {
        if (IsVertJumping && rampTracker.IsAboveRamp)
            Transform.Position = Maths.MoveTowards(Transform.Position, rampTracker.GetVertAirPosition(),
                fixVertAirSpeed * Time.PhysicsStep);
        if (!HasGroundedPose)
            return false;
        if (isRising && rampTracker.ResolveJump() is { IsVertJump: true } jump)
        {
            StartJump();
            RiseAlong(jump);
            return true;
        }
        rider!.SkateboardFallState.RunCrossFixed(FallFade);
        board.FallState.RunCrossFixed(FallFade);
        groundNormal = Transform.Up;
        return false;
    }

    /// <summary>Turns a slide into speed along the board, so that it carves.</summary>
    void DampSlide()
    {
        var local = Vector3.Transform(body.Velocity, Quaternion.Conjugate(ground));
        var flat = Maths.Flat(local);
        var speed = flat.Length();
        // A roll that dies away would be divided by nothing.
        if (speed < StandsStill)
            return;
        var lost = MathF.Min(MathF.Abs(local.X) * (1 - sideVelocityCoeff), maxSideVelocityDamp);
        flat.X -= lost * MathF.Sign(local.X);
        flat.Z += lost * (local.Z < 0 ? -1 : 1);
        flat *= speed / flat.Length();
        body.Velocity = Vector3.Transform(flat with { Y = local.Y }, ground);
    }

    void PressDown(bool isGrounded)
    {
        if (!HasGroundedPose || !isGrounded && rampTracker.IsAboveRamp)
            return;
        var lands = !isGrounded && (rider!.SkateboardLandState.RunningNowOrNext || rider.SkateboardFallState.RunningNowOrNext);
        body.AddForce(-groundNormal * (downForce * (lands ? LandingForce : 1)));
    }

    /// <summary>Leads the deck to the ground, or in the air to the ground that it will meet.</summary>
    void UpdateRotation()
    {
        var speed = body.Velocity.Length();
        if (IsVertJumping)
            // Its wheels stay towards the wall, and its deck looks up a little.
            groundNormal = Maths.SafeNormalize(VertNormal with { Y = 0.3f });
        else if (InAir && Maths.Flat(body.Velocity) is var way && way.LengthSquared() > 1e-4f)
            LowerNose(Vector3.Normalize(way), way.Length());
        ground = Maths.LookRotation(Transform.Forward - groundNormal * Vector3.Dot(Transform.Forward, groundNormal), groundNormal);

        var off = Maths.Angle(ground, Transform.Rotation);
        var lands = rider.Exists()
            && (rider.SkateboardLandState.RunningNowOrNext || !InAir && rider.SkateboardFallState.RunningNowOrNext);
        var isOnRamp = !InAir && rampTracker.RampTracked && !rampTracker.IsAboveRamp;
        var rate = lands ? rotationFix.GetMaxSpeed()
            : rotationFix.GetFixSpeed(off, speed, useRampSpeeds: isOnRamp, useRampSpeedCoeff: !InAir && !rampTracker.IsAboveRamp);
        Transform.Rotation = Maths.RotateTowards(Transform.Rotation, ground, rate * Time.PhysicsStep);
    }

    /// <summary>In a long leap from a ramp the nose comes down again.</summary>
    void LowerNose(Vector3 way, float speed)
    {
        if (Vector3.Dot(groundNormal, way) >= 0 || speed <= minBigAirSpeed)
            return;
        var rate = Maths.Lerp(0, bigAirRotationFixSpeed, Maths.InverseLerp(minBigAirSpeed, maxBigAirSpeed, speed));
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, way));
        groundNormal = Vector3.Transform(groundNormal, Quaternion.CreateFromAxisAngle(right, rate * Time.PhysicsStep));
    }
}
