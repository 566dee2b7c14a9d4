namespace App.Traffic;

/// <summary>Drives a car along its lanes.</summary>
public sealed class CurveVehicleController : AbstractAIScript
{
    /// <summary>Metres a second.</summary>
    public float expectedSpeed = 25;
    public float slowSpeed = 6;

    /// <summary>Metres a second more for every metre before a lower limit.</summary>
    public float speedChangeFactor = 0.5f;

    /// <summary>Degrees to steer back for every metre beside the lane.</summary>
    public float targetAngleFactor = 30;

    /// <summary>Degrees off that give full steering.</summary>
    public float steerSmoothnes = 20;
    public float minSteerAdjustSpeed = 1.5f;
    public float maxSteerAdjustSpeed = 25;
    public float minSteerAdjustCoeff = 0.2f;

    public event Action? OnStuck { add { } remove { } } // open
}
