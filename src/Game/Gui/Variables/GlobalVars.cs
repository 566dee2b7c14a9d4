namespace App.GUI;

/// <summary>What all screens and the parts of the HUD know of the game. Refreshed once a frame.</summary>
public sealed class GlobalVars
{
    public readonly PlayerVars player = new();
    public readonly SimpleMissionVars simpleMission = new();
    public readonly ObjectiveVars objective = new();
    public readonly BossVars boss = new();
    public readonly IntVar crimeStarCount = new(2);
    public readonly EnumVar vehicleType = new(VehicleType.Car);
}
