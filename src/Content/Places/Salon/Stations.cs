/*
 * Sets up four equal places along the far wall, all positioned through X and ChairsAt, which the
 * people in the salon use as well. Build adds shelf, frame and bulbs for each place, then the
 * things that exist once or twice: the colleague's chair, trolleys, lamps and cut hair. Frame and
 * bulbs are built once and shared by the four, while each shelf gets its own bottles. The mirrors
 * are a single object spanning all places.
 */
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>
/// The row where hair is cut: a round mirror with lamps and a shelf for the tools, four times. At the first one a colleague is at
/// work; the other three are the player's, whose chairs belong to the <see cref="Work.Business"/>.
/// </summary>
static class Stations
{
    public const float Between = 3.2f, ChairsAt = SalonRoom.Depth / 2 - 2.8f;

    const float Wall = SalonRoom.Depth / 2 - 0.1f, MirrorHeight = 2.15f, MirrorRadius = 0.95f;

    /// <summary>
    /// Stations 0 to 3 stand at -4.8, -1.6, 1.6 and 4.8. The 1.5 centres exactly four; another
    /// number of stations also needs changes in Build and AllMirrors.
    /// </summary>
    public static float X(int station) => (station - 1.5f) * Between;

    public static SceneObject Build()
    {
        var stations = new SceneObject("Stations");
        for (var i = 0; i < 4; i++)
        {
            stations.Children.Add(Solid("Shelf", Shelf(i), new(1.7f, 0.95f, 0.4f)).At(X(i), 0, Wall - 0.2f));
            stations.Children.Add(Scenery("Mirror frame", frame).At(X(i), MirrorHeight, Wall));
            stations.Children.Add(Shining("Bulbs", bulbs).At(X(i), MirrorHeight, Wall));
        }
        stations.Children.Add(
        [
            Chairs.Barber("Colleague's chair").At(X(0), 0, ChairsAt), AllMirrors(), Lamp(X(0) + Between / 2), Lamp(X(2) + Between / 2),
            Trolley().At(X(0) - 0.95f, 0, ChairsAt - 0.5f, yaw: 25), Trolley().At(X(2) + 1, 0, ChairsAt - 0.3f, yaw: -20),
            Flat("Hair", Tools.CutHair(Palette.Red.Darker(0.2f))).At(X(0), 0, ChairsAt),
        ]);
        return stations;
    }

    static SceneObject Trolley() => Solid("Trolley", Tools.Trolley, new(0.5f, 0.8f, 0.36f));

    /// <summary>
    /// The four glasses lie in one plane and are passed together. The extent is measured from the
    /// middle, 4.8 + 0.95 = 5.75, so it reaches the rim of the outermost one. Round already
    /// contains each station's x, which is why the object itself stays at x 0.
    /// </summary>
    static SceneObject AllMirrors() => Mirrors.Build((960, 360), new(X(3) + MirrorRadius, MirrorRadius), sight: 100,
        Round(0), Round(1), Round(2), Round(3)).At(0, MirrorHeight, Wall - 0.09f);

    /// <summary>
    /// Corners every 15 degrees, from the top towards +x. The straight sides come as close as 0.942
    /// to the centre, still behind the frame, whose inner radius is 0.93; with far fewer corners
    /// gaps would open there.
    /// </summary>
    static Vector2[] Round(int station) => [.. Enumerable.Range(0, 24).Select(side =>
    {
        var (sin, cos) = MathF.SinCos(side * MathF.Tau / 24);
        return new Vector2(X(station) + sin * MirrorRadius, cos * MirrorRadius);
    })];

    /// <summary>
    /// Shares its name with the imported method and therefore calls that one through Lights.
    /// </summary>
    static SceneObject Lamp(float x) =>
        Lights.Lamp("Mirror lamp", Palette.LampLight.color, range: 7, intensity: 0.55f).At(x, 3, Wall - 1.4f);

    static readonly Mesh frame = Shapes.Pipe(MirrorRadius + 0.2f, MirrorRadius - 0.02f, 0.12f, 40).Turned(pitch: 90)
        .Moved(0, 0, -0.06f).Tinted(Palette.Gold);

    static readonly Mesh bulbs = Bulbs();

    static Mesh Bulbs()
    {
        const int Count = 14;
        var bulb = Shapes.Sphere(0.055f, 6).Tinted(Palette.LampLight.color);
        var all = new Mesh[Count];
        for (var i = 0; i < Count; i++)
        {
            // The half step leaves the very top and bottom free: the first bulb sits about 13
            // degrees from the top. Their radius of 1.04 is the middle of the frame's ring.
            var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / Count);
            all[i] = bulb.Moved(sin * (MirrorRadius + 0.09f), cos * (MirrorRadius + 0.09f), -0.14f);
        }
        return Shapes.Combine(all);
    }

    static Mesh Shelf(int seed)
    {
        // Seeded with the station's number, so the shelves differ from each other but look the
        // same on each visit.
        var random = new Random(seed);
        return Shapes.Combine(
            Shapes.Block(1.7f, 0.08f, 0.42f, 0.03f).Moved(0, 0.91f, 0).Tinted(Palette.Chalk),
            Box(Palette.Teal, 1.5f, 0.28f, 0.32f, 0, 0.6f), Post(Palette.Gold, 0.025f, 0.02f, -0.36f, 0.73f, -0.17f),
            Box(Palette.Teal.Darker(0.2f), 0.02f, 0.24f, 0.33f, 0, 0.62f),
            Shapes.Sphere(0.025f, 6).Moved(-0.1f, 0.75f, -0.18f).Tinted(Palette.Gold),
            Shapes.Sphere(0.025f, 6).Moved(0.1f, 0.75f, -0.18f).Tinted(Palette.Gold),
            Bottles.Row(random, 4, 0.5f).Moved(-0.5f, 0.95f, 0.05f),
            Tools.Combs.Moved(0.5f, 0.95f, 0.04f), Tools.Dryer.Moved(0.1f, 0.95f, -0.04f));
    }
}
