namespace App.Dogs;

/// <summary>A companion of the player.</summary>
public sealed class Dog : BaseBehaviour, IHUDRadarItem
{
    /// <summary>The marker over it.</summary>
    public HUDRadarItem? hudRadarPrefab;

    public int Level => 1; // open

    /// <summary>The player's name for it, else its breed.</summary>
    public string DisplayName => ""; // open

    public Health? Health => Find<Health>(); // open

    /// <summary>Until it comes back by itself; zero while it lives.</summary>
    public TimeSpan RemainingReviveTime => TimeSpan.Zero; // open

    public Vector3 HUDPosition => Position + Vector3.UnitY;

    public Transform Target => Transform;

    public HUDRadarItem? Template => hudRadarPrefab;
}
