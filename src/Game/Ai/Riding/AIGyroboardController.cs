/*
 * Hands switching, following and paralysis on to one StreetVehicleWalker, which chooses the
 * destination and the turning speed of the navigation agent.
 */
namespace App.Vehicles;

/// <summary>Rides a gyroboard or a skateboard through the city without a player.</summary>
public sealed class AIGyroboardController : Component, IFollowingVehicle, IParalyzable
{
    StreetVehicleWalker? walker;

    public bool FollowingPlayer => Walker.FollowingPlayer;

    /// <summary>
    /// Made at first use, so callers needn't wait until this component has been enabled.
    /// </summary>
    StreetVehicleWalker Walker => walker ??= new(this);

    protected override void OnEnabled() => Walker.SwitchOn(true);

    protected override void OnDisabled() => Walker.SwitchOn(false);

    protected override void OnFrame()
    {
        if (!Walker.Agent.IsOnMesh)
            return;
        Walker.Ride();
        // Written each frame, so he moves on by himself when the paralysis runs out.
        Walker.Agent.IsStopped = Walker.IsParalyzed;
    }

    public void SetFollowingPlayer(bool isFollowing) => Walker.SetFollowingPlayer(isFollowing);

    public void Paralyze(float seconds) => Walker.Paralyze(seconds);
}
