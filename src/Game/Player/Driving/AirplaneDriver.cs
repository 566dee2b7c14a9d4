namespace App.Player;

/// <summary>How a person uses aeroplanes.</summary>
public sealed class AirplaneDriver : BoardingDriver
{
    public override VehicleType DriverType => VehicleType.Airplane;

    public override CharacterMode CharacterMode => CharacterMode.Airplane;

    protected override bool IsDriven(VehicleComponents vehicle) => false; // open

    protected override void TakeControls(VehicleComponents vehicle) { } // open

    protected override void LeaveControls(VehicleComponents vehicle) { } // open
}
