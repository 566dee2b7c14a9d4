namespace App.Traffic;

/// <summary>Feels what is in front of a car; reaches further the faster it drives.</summary>
public sealed class AICarBoxSensor : Component
{
    public Body? carRigidbody;
    public float maxZScaleMultiplier = 2.5f;
    public float maxXScaleMultiplier = 1.5f;

    /// <summary>Metres a second at which it reaches furthest.</summary>
    public float maxCarSpeed = 18;

    public event Action<BoxAnalysisResult>? OnAnalysisDone { add { } remove { } } // open

    public bool Hit() => false; // open

    /// <summary>Asks for a list of what is in the box.</summary>
    public void AnalyzeContent() { } // open
}
