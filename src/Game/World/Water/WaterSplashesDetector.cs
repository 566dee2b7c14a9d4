namespace App.Util;

/// <summary>Splashes where something fast meets the surface, as large as its speed and weight make it.</summary>
public sealed class WaterSplashesDetector : Component
{
    public GameplayEffect? WaterSplashEffect;

    /// <summary>Metres a second.</summary>
    public float Enter_MinMagnitude = 6, Enter_MaxMagnitude = 60;
    public float Leave_MinMagnitude = 6, Leave_MaxMagnitude = 60;
    public float MassContributionMultiplier = 0.01f;
    public Vector3 MaxScale = new(5);

    /// <summary>Seconds.</summary>
    public float MaxDelayBetweenSplashes = 0.15f;

    /// <param name="force">Size, 0 to 1.</param>
    public void ManualSplash(Vector3 position, float force) => Splash(position.X, position.Z, force);

    public void Splash(float xPos, float zPos, float scaleContribution) => throw new NotImplementedException(); // open
}
