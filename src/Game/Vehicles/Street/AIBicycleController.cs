namespace App.Vehicles;

/// <summary>Rides a bicycle through the city without a player.</summary>
public sealed class AIBicycleController : Component, IFollowingVehicle, IParalyzable, IResetable
{
    public bool FollowingPlayer { get; private set; }

    public void SetFollowingPlayer(bool isFollowing) => FollowingPlayer = isFollowing; // open
    public void Paralyze(float seconds) { } // open
    public void ResetStates() { } // open
}
