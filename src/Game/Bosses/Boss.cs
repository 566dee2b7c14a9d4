namespace App.Bosses;

/// <summary>A mighty enemy with a name.</summary>
public class Boss : Component, IHUDRadarItem
{
    /// <summary>The marker over his head.</summary>
    public HUDRadarItem? hudRadarPrefab;

    public string Name => ""; // open

    public Health? Health => Find<Health>(); // open

    public Vector3 HUDPosition => Transform.Position + Vector3.UnitY;

    public Transform Target => Transform;

    public HUDRadarItem? Template => hudRadarPrefab;
}
