namespace App.Vehicles.Toys;

public sealed class PlayerControl : CarControl
{
    protected override void OnFrame() => ControlCar(Input.Axis("Vertical"), Input.Axis("Horizontal"));
}
