namespace App;

/// <summary>Lines of wind around a hero who moves fast.</summary>
public sealed class SpeedParticlesManager : Component
{
    /// <summary>Its parent is turned into the wind.</summary>
    public SceneObject partiklyAir = null!; // open
}
