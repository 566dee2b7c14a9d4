namespace App.Vehicles;

/// <summary>What a turret does.</summary>
public enum TankTowerState
{
    Stay = 0,
    Home = 1,
    PlayerControl = 2,
    Target = 3,
}
