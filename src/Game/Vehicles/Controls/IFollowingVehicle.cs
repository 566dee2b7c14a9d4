namespace App.Vehicles;

/// <summary>A vehicle whose rider strolls through the city or hunts the player.</summary>
public interface IFollowingVehicle : IEngineObject
{
    bool FollowingPlayer { get; }

    void SetFollowingPlayer(bool isFollowing);
}
