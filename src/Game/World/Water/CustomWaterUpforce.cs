namespace App.Util;

/// <summary>Floats by rules of its own: vehicles, which sink slowly.</summary>
public class CustomWaterUpforce : BaseUnderwaterTrigger
{
    public bool MultiplyByMass = true;
    public float UnderwaterAngularDrag = 0.4f;
    public float upForceMultiplier = 0.3f;
    public WaterForceMode forceMode;

    /// <summary>Lift over the time under water.</summary>
    public Curve curve = new() { { 0, 1 }, { 1, 1 } };

    /// <summary>Way along the curve in a second.</summary>
    public float timeMultiplier = 0.08f;

    /// <summary>Lift at the moment.</summary>
    public float CurrentUpforce { get; set; }
}
