namespace App.Weapons;

/// <summary>This ground is grass, sand or earth: shots throw it up and leave no holes.</summary>
public sealed class Soil : Component
{
    /// <summary>In the world; what lies beside it is paved. Null where nothing is.</summary>
    public Bounds? within;

    public bool LiesAt(Vector3 point) => within?.Contains(point) != false;
}
