namespace App.Vehicles;

/// <summary>The driver's levers in one of a train's locomotives.</summary>
public class RailroadTrainController : Component
{
    /// <summary>0 to 1.</summary>
    public float acceleration = 1, brake;
}
