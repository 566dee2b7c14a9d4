/*
 * Turns the city's named places into the machines, signs, meters and painted lines that mark them
 * on one pavement. On goes through every place of the city, moves it into the pavement's frame and
 * drops what lies outside; Of then chooses the objects by the kind of place. Nothing is built
 * before the caller enumerates the result.
 */
using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>What marks the named places on a pavement and along its kerb, in the pavement's frame.</summary>
static class PlaceFurniture
{
    /// <summary>
    /// The frame's zero is the top of the slab, so paint on the roadway goes down by its height.
    /// </summary>
    const float RoadLevel = -Ground.BlockSlab.Height;

    public static IEnumerable<SceneObject> On(Pavement pavement)
    {
        foreach (var place in CityLayout.Places)
        {
            // Takes away the strip's origin first and its turn second; the other way round, the
            // origin would be subtracted in the wrong frame.
            var at = Vector3.Transform(place.Position - pavement.Strip.Origin, Maths.Euler(0, -pavement.Strip.Yaw));
            // x counts from the middle of the pavement and z from the kerb to the wall, so a bay
            // in the roadway at z = -2 still belongs here.
            if (MathF.Abs(at.X) > pavement.Length / 2 || at.Z < -3 || at.Z > pavement.Width)
                continue;
            foreach (var thing in Of(place, at, pavement))
                yield return thing;
        }
    }

    /// <summary>
    /// The test for eight must come before the one for two: number 8 gets a sign, 2 a meter, 3 only
    /// its lines.
    /// </summary>
    static SceneObject[] Of(Place place, Vector3 at, Pavement pavement) => place.Kind switch
    {
        // Stands against the wall; its user on the place itself.
        PlaceKind.CashMachine => [Kerbside.CashMachine().At(at.X, 0, pavement.Width - 0.3f, 180)],
        PlaceKind.Taxi =>
            [TrafficSigns.Taxi().At(at.X + 2.8f, 0, 0.4f, -90), Scenery("Taxi rank", taxiRank).At(at.X, RoadLevel, -1.4f)],
        // A sign for every eighth bay, and a meter for every other one.
        PlaceKind.Parking when place.Number % 8 == 0 => [Bay(at), TrafficSigns.Parking().At(at.X, 0, 0.35f, -90)],
        PlaceKind.Parking when place.Number % 2 == 0 => [Bay(at), Kerbside.Meter().At(at.X, 0, 0.35f)],
        PlaceKind.Parking => [Bay(at)],
        _ => [],
    };

    static SceneObject Bay(Vector3 at) => Scenery("Parking bay", bay).At(at.X, RoadLevel, at.Z);

    /// <summary>
    /// Two side lines seven metres apart and one towards the traffic; the side at the kerb stays
    /// open.
    /// </summary>
    static readonly Mesh bay = Shapes.Combine(
        Line(Palette.Chalk, 0.12f, 2.6f, -3.5f, 0), Line(Palette.Chalk, 0.12f, 2.6f, 3.5f, 0),
        Line(Palette.Chalk, 7, 0.12f, 0, -1.3f));

    /// <summary>
    /// The two dark squares lie a centimetre above the yellow one, or they would flicker in the
    /// same plane.
    /// </summary>
    static readonly Mesh taxiRank = Shapes.Combine(
        Line(Palette.Yellow, 7, 0.15f, 0, -1.2f), Line(Palette.Yellow, 7, 0.15f, 0, 1.2f),
        Line(Palette.Yellow, 0.15f, 2.4f, -3.5f, 0), Line(Palette.Yellow, 0.15f, 2.4f, 3.5f, 0),
        Line(Palette.Yellow, 1.1f, 1.1f, 0, 0), Line(Palette.Ink, 0.55f, 0.55f, -0.28f, -0.28f, 0.035f),
        Line(Palette.Ink, 0.55f, 0.55f, 0.28f, 0.28f, 0.035f));

    static Mesh Line(Color color, float width, float depth, float x, float z, float y = 0.025f) =>
        Shapes.Plane(width, depth).Moved(x, y, z)
            .Tinted(color);
}
