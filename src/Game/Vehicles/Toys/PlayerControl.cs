namespace App.Vehicles.Toys;

/// <summary>Steers with the player's keys.</summary>
public sealed class PlayerControl : CarControl
{
    protected override void OnFrame() => ControlCar(Input.Axis("Vertical"), Input.Axis("Horizontal"));
}
