/*
 * Fills the sky around the tracks with balloons, a stunt plane and drifting cloud shapes, gathered
 * under one scene object. Build places the balloons from a fixed table, adds the plane, then
 * scatters clouds in a ring. Each source of chance has a constant seed, so the sky looks the same
 * on every run.
 */
using Content.TownSquare.Things;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Heights;

/// <summary>Who watches from above: balloons all around, and a few clouds between them.</summary>
static class Airspace
{
    const int Clouds = 16;

    /// <summary>
    /// Radius also sets the pace in Build: a balloon of 8 takes 12 seconds for a wave, one of 12
    /// takes 18, so neighbours of different size drift out of step.
    /// </summary>
    static readonly (Vector3 Place, float Radius, Color One, Color Other)[] balloons =
    [
        (new(-60, 18, 95), 9, Palette.Red, Palette.Yellow), (new(-8, 44, 190), 11, Palette.Teal, Palette.Chalk),
        (new(95, 30, 70), 8, Palette.Violet, Palette.Orange), (new(170, 52, 150), 12, Palette.Rose, Palette.Chalk),
        (new(-150, 40, 60), 10, Palette.Blue, Palette.Yellow), (new(-75, 60, 250), 12, Palette.Orange, Palette.Chalk),
        (new(70, 26, -75), 9, Palette.Yellow, Palette.Red), (new(-80, 34, -70), 9, Palette.Green, Palette.Chalk),
        (new(250, 40, 40), 11, Palette.Red, Palette.Chalk), (new(-250, 30, 160), 11, Palette.Teal, Palette.Orange),
    ];

    /// <summary>
    /// Built once and shared by all clouds; size and yaw hide the repetition.
    /// </summary>
    static readonly Mesh[] clouds = [Cloud(1), Cloud(2), Cloud(3)];

    public static SceneObject Build()
    {
        // The draws below come from one sequence, so adding, removing or reordering one moves
        // every cloud after it.
        var (random, airspace) = (new Random(2), new SceneObject("Airspace"));
        foreach (var (place, radius, one, other) in balloons)
            airspace.Children.Add(new SceneObject("Balloon")
            {
                Components =
                {
                    new MeshRenderer { mesh = HotAirBalloon.Model(radius, one, other), castsShadow = false },
                    new Bobbing { height = 2, secondsPerWave = radius * 1.5f, degreesPerSecond = 3 },
                },
            }.At(place));
        airspace.Children.Add(Plane());
        for (var cloud = 0; cloud < Clouds; cloud++)
        {
            // Each cloud gets its own sector of 22.5 degrees and a random place within it: cloud 4
            // with a draw of 0.5 stands at 101.25 degrees. This prevents large gaps.
            var (sin, cos) = MathF.SinCos((cloud + random.NextSingle()) * MathF.Tau / Clouds);
            var distance = random.Between(130, 420);
            airspace.Children.Add(new SceneObject("Cloud")
            {
                Components =
                {
                    new MeshRenderer
                    {
                        mesh = random.Pick(clouds), material = CloudSea.Cloud, isStatic = true, castsShadow = false,
                    },
                },
            }.Sized(random.Between(0.8f, 2))
                .At(sin * distance, random.Between(-48, -22), cos * distance, yaw: random.Between(0, 360)));
        }
        return airspace;
    }

    /// <summary>The toy of the town square, grown up: it writes its loops around the tracks.</summary>
    static SceneObject Plane()
    {
        const float Size = 5;
        var plane = StuntPlane.Build().Sized(Size).At(10, -14, 75);
        // Both parts must exist below the plane, or the next line fails on null. Speed grows 3.5
        // times while size grows five times, which keeps the big plane from looking hasty.
        var (flight, trail) = (plane.FindBelow<SplineFollower>()!, plane.FindBelow<TrailRenderer>()!);
        (flight.speed, trail.step, trail.startWidth, trail.endWidth) = (flight.speed * Size * 0.7f, 2, 0.5f, 3);
        return plane;
    }

    static Mesh Cloud(int seed)
    {
        var random = new Random(seed);
        var puffs = new Mesh[6];
        for (var puff = 0; puff < puffs.Length; puff++)
        {
            // Puffs shrink towards the ends: the factor is 0.92 for the middle two (2 and 3) and
            // 0.58 for the outer ones (0 and 5).
            var size = random.Between(5, 9) * (1 - MathF.Abs(puff - 2.5f) / 6);
            puffs[puff] = Shapes.Sphere(size, 7).Scaled(1.2f, 0.75f, 1)
                .Moved((puff - 2.5f) * 6, size * 0.4f, random.Between(-4, 4));
        }
        return Shapes.Combine(puffs).Graded(Color.Hex(0xB4CCEA), Palette.Chalk.Lighter(0.6f));
    }
}
