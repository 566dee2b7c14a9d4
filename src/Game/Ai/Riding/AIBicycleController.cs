namespace App.Vehicles;

/// <summary>Rides a bicycle through the city without a player.</summary>
public sealed class AIBicycleController : Component, IFollowingVehicle, IParalyzable, IResetable
{
    /// <summary>Degrees a second, and degrees.</summary>
    const float SteerSpeed = 100, WidestSteering = 30;

    /// <summary>Degrees of the handlebar for each degree a second that the bicycle turns.</summary>
    const float Steering = 0.5f;

    StreetVehicleWalker? walker;
    BicycleAnimator animator = null!;
    float lastYAngle, lastSteerAngle;

    public bool FollowingPlayer => Walker.FollowingPlayer;

    StreetVehicleWalker Walker => walker ??= new(this);

    protected override void OnCreated() => animator = this.GetComponentSafe<BicycleAnimator>()!;

    protected override void OnEnabled()
    {
        // Wherever it heads: the handlebar turns so slowly that one wrong frame doesn't show.
        lastYAngle = 0;
        Walker.SwitchOn(true);
    }

    protected override void OnDisabled()
    {
        Walker.SwitchOn(false);
        animator.SetSpeed(0, 0);
    }

    protected override void OnFrame()
    {
        Walker.Agent.Enabled = !Walker.IsParalyzed;
        if (Walker.IsParalyzed)
        {
            animator.SetSpeed(0, 0);
            return;
        }
        Walker.Ride();
        var yaw = Transform.EulerAngles.Y;
        var steer = Math.Clamp(Maths.DeltaAngle(lastYAngle, yaw) / Time.Delta * Steering, -WidestSteering, WidestSteering);
        lastSteerAngle = Maths.MoveTowards(lastSteerAngle, steer, SteerSpeed * Time.Delta);
        lastYAngle = yaw;
        animator.SetSpeed(Walker.Agent.DesiredVelocity.Length(), lastSteerAngle);
    }

    public void SetFollowingPlayer(bool isFollowing) => Walker.SetFollowingPlayer(isFollowing);

    public void Paralyze(float seconds) => Walker.Paralyze(seconds);

    public void ResetStates() => Walker.StopParalysis();
}
