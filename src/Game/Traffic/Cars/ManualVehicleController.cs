namespace App.Traffic;

/// <summary>Drives a car as another script says.</summary>
public sealed class ManualVehicleController : AbstractAIScript
{
    /// <summary>Throttle.</summary>
    public float VerticalInput { get; set; }

    /// <summary>Steering.</summary>
    public float HorizontalInput { get; set; }
}
