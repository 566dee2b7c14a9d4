/*
 * Shows its renderer while the car's footbrake is pressed; the handbrake alone or a missing car
 * leaves it dark.
 */
namespace App.Vehicles;

/// <summary>Shines while its car brakes.</summary>
public sealed class BrakeLight : Component
{
    public CarController? car;

    Renderer shine = null!;

    protected override void OnFirstFrame() => shine = this.GetComponentSafe<Renderer>()!;

    protected override void OnFrame() => shine.Enabled = car.Exists() && car.BrakeInput > 0;
}
