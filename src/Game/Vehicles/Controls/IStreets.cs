namespace App.Vehicles;

/// <summary>Tells whoever drives how the street runs.</summary>
public interface IStreets : IEngineObject
{
    /// <summary>
    /// Degrees by which the street at this place leads to the right of the heading, -90 to 90, and metres that are left of its lanes on
    /// both sides of the place: less than none on its pavement, or on the strip in its middle. Null beside all streets, and where it ends.
    /// </summary>
    (float Angle, float Left, float Right)? Along(Vector3 place, Vector3 heading);

    /// <summary>A street or a crossing is so near that there are houses, too.</summary>
    bool AreNear(Vector3 place);

    /// <summary>
    /// The lane of a street that turns off ahead: a place on it, where it leads, and the metres to it. Null if there is none.
    /// </summary>
    /// <param name="side">-1 is to the left, 1 to the right.</param>
    /// <param name="usual">Metres; of several the one is meant that is about so far away.</param>
    (Vector3 Place, Vector3 Way, float Distance)? FindTurn(Vector3 place, Vector3 heading, int side, float usual);
}
