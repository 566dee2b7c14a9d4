namespace App.Traffic;

/// <summary>Switches between the three drivers of a car that drives by itself.</summary>
public sealed class AIVehicleModesHandler : AbstractAIScript
{
    public AIVehicleMode Mode { get; private set; }

    public void SetMode(AIVehicleMode mode) => Mode = mode; // open
}
