namespace App.Vehicles;

/// <summary>Rides a gyroboard or a skateboard through the city without a player.</summary>
public sealed class AIGyroboardController : Component, IFollowingVehicle, IParalyzable
{
    public bool FollowingPlayer { get; private set; }

    public void SetFollowingPlayer(bool isFollowing) => FollowingPlayer = isFollowing; // open
    public void Paralyze(float seconds) { } // open
}
