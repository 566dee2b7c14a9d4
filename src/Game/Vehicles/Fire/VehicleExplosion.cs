namespace App.Vehicles;

/// <summary>Lets a damaged vehicle burn, and explode when nothing is left of its health.</summary>
public sealed class VehicleExplosion : Component
{
    public bool IsExploded { get; private set; }

    /// <summary>Who dealt the last blow.</summary>
    public SceneObject? Killer { get; set; }

    public bool IsInFire => false; // open
    public void CoolDownFire() { } // open
    public void Explode() { } // open
}
