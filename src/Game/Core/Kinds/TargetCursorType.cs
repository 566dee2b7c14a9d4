namespace App.Core;

/// <summary>What the map shows as the player's current target.</summary>
public enum TargetCursorType
{
    None = 0,
    Taxi = 1,
    Fire = 2,
    Ambulance = 3,
    Container = 4,
    Landfill = 5,
    Objective = 6,
    BusStop = 7,
    Police = 8,
}
