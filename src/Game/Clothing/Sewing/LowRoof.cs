namespace App.Clothing;

/// <summary>In a car nobody's hat stands as tall as in the street.</summary>
public sealed class LowRoof : Component
{
    /// <summary>The part of the body over which no room is left.</summary>
    public int headroom;

    Tailor tailor = null!;
    CarDriver driver = null!;

    protected override void OnCreated() => (tailor, driver) = (Find<Tailor>()!, Find<CarDriver>()!);

    protected override void OnFrame() => tailor.Missing = driver.SittingInVehicle ? headroom : 0;
}
