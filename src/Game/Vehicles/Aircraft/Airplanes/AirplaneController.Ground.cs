namespace App.Vehicles;

/// <summary>Rolling, crashing, and lying in a ditch.</summary>
public sealed partial class AirplaneController
{
    /// <summary>Metres below it that still count as standing, and the width of the feeler.</summary>
    const float GroundReach = 8, FeelerRadius = 0.1f;

    /// <summary>Metres a second.</summary>
    const float ReverseSpeed = 1, UnstuckSpeed = 1;

    /// <summary>What costs it nothing to hit.</summary>
    static readonly Lazy<WhoIsItemDefinition[]> soft =
        new(() => [.. WhoIs.Masks.AllRagdollableHumans, .. WhoIs.Masks.AllStreetVehicles]);

    protected override void OnCollisionEnter(Collision collision)
    {
        if (!isActive || ForwardSpeed <= minCrashSpeed || !crashTimer.Done())
            return;
        crashTimer.Run(CRASH_DAMAGE_INTERVAL);
        if (WhoIs.Compare(collision.Other, soft.Value) || IsWheel(collision.Own))
            return;
        if (health.Exists())
            health.ApplyDamage(ForwardSpeed / 100 * health.MaxHealth * maxCrashDamage, 0, null);
        sound.OrNull()?.PlayCrashSound();
    }

    void Roll()
    {
        if (!PhysicsQuery.SphereCast(Transform.Position, FeelerRadius, -Transform.Up, out _, GroundReach, ground, Triggers.Ignore)
            || !IsOnWheels())
            return;
        Transform.Rotate(new(0, groundRotationSpeed * YawInput * Time.PhysicsStep, 0));
        if (ThrottleInput < 0)
            Transform.Position -= Transform.Forward * (ReverseSpeed * Time.PhysicsStep);
    }

    void CheckStuck()
    {
        if (ForwardSpeed > UnstuckSpeed)
            IsStucked = false;
        else if (stuckTimer.Done())
        {
            // Twice its own size: also what hangs just above the ground lies on it.
            IsStucked = PhysicsQuery.OverlapBox(Transform.Position, airplaneBounds.Size, Transform.Rotation, colliders, ground,
                Triggers.Ignore) > 0
                && !IsOnWheels();
            stuckTimer.Run(IS_STUCKED_CHECK_INTERVAL);
        }
    }

    bool IsOnWheels()
    {
        foreach (var wheel in wheels)
            if (!wheel.IsGrounded())
                return false;
        return true;
    }

    bool IsWheel(Collider collider)
    {
        foreach (var wheel in wheels)
            if (wheel.Collider == collider)
                return true;
        return false;
    }
}
