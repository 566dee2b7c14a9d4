namespace App.Spawn;

/// <summary>A place where a special vehicle waits.</summary>
public class RandomVehicleSpawnPoint : BaseBehaviour
{
    /// <summary>Where the vehicle was when the player lost it.</summary>
    public void SetLostDistant(Vector3 position) { } // open
}
