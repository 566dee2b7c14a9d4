namespace App.Player;

/// <summary>How near somebody comes who is pulled by the rope.</summary>
public sealed class RopePullCurve : Asset
{
    const float Farthest = 40;

    public Curve humanCurve = new();

    public float GetHumanStopDistance(float totalDistance) => humanCurve.At(MathF.Min(totalDistance, Farthest));
}
