namespace App.Traffic;

/// <summary>What a car's sensor found in its way.</summary>
public struct BoxAnalysisResult
{
    public void AddVehicle(SceneObject root) { } // open

    public void MarkUnknown() { } // open

    public readonly bool HitVehicle(SceneObject root) => false; // open

    public readonly bool HitImobileObstacle(SceneObject car) => false; // open
}
