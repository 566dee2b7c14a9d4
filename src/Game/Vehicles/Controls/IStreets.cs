namespace App.Vehicles;

/// <summary>Tells whoever drives how the street runs.</summary>
public interface IStreets : IEngineObject
{
    /// <summary>
    /// Degrees by which the street at this place leads to the right of the heading, -90 to 90, and from its pavement or the strip in its
    /// middle back to the lanes; null beside all streets, and where it ends.
    /// </summary>
    float? AngleFrom(Vector3 place, Vector3 heading);
}
