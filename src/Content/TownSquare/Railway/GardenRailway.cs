/*
 * Builds a raised flower bed with a closed track, a train of separate cars and a mountain with
 * tunnel mouths. Build makes one spline from the corners and hands it to the rails, the cars and
 * AddGates, so a changed corner moves all of these together. The mountain, the houses and the
 * trees have places of their own and must be checked by hand after such a change. Every position
 * is local to the railway, which can therefore be set down anywhere.
 */
using Content.Effects;
using static Content.Things.Placing;

namespace Content.TownSquare.Railway;

/// <summary>A toy train that goes round through a flower bed and a little mountain.</summary>
static class GardenRailway
{
    const float Width = 9, Depth = 6.5f, Gauge = 0.2f;

    /// <summary>
    /// Counts the engine too: car 0 pulls four wagons.
    /// </summary>
    const int Cars = 5;

    /// <summary>Metres a second, and from one wagon to the next.</summary>
    const float Speed = 1.1f, Spacing = 0.56f;

    public static SceneObject Build()
    {
        var track = new Spline { closed = true, points = [.. corners.Select(corner => new SplinePoint(corner))] };
        var railway = new SceneObject("Garden railway")
        {
            Components = { track, new NavigationArea { area = NavigationAreas.NotWalkable } },
            Children =
            {
                Solid("Bed", Bed(), new(Width + 0.6f, 0.35f, Depth + 0.6f)),
                Shaped("Mountain", mountainMesh).At(mountain),
                Rail("Left rail", track, -Gauge / 2), Rail("Right rail", track, Gauge / 2),
            },
        };
        for (var car = 0; car < Cars; car++)
            railway.Children.Add(Car(track, car));
        AddGates(railway, track);
        return railway;
    }

    /// <summary>
    /// All at 0.38, just above the grass at 0.35. The spline is closed, so the first corner is not
    /// repeated at the end.
    /// </summary>
    static readonly Vector3[] corners =
    [
        new(-3.4f, 0.38f, -2), new(-0.5f, 0.38f, -2.5f), new(2.8f, 0.38f, -2), new(3.7f, 0.38f, 0.2f),
        new(2.4f, 0.38f, 2), new(0.2f, 0.38f, 1.2f), new(-1.6f, 0.38f, 0.4f), new(-2.8f, 0.38f, 1.9f), new(-3.9f, 0.38f, 0.6f),
    ];

    static readonly Vector3 mountain = new(2.6f, 0.3f, 1.3f);

    /// <summary>
    /// The outline runs from the peak down to the foot, each point a radius and a height.
    /// </summary>
    static readonly Mesh mountainMesh = Shapes
        .Lathe([new(0, 1.5f), new(0.35f, 1.25f), new(0.6f, 0.8f), new(1, 0.45f), new(1.3f, 0)], 9, 0)
        .Graded(Palette.Pine, Palette.Chalk);

    /// <summary>
    /// Sweeps a small upright rectangle along the track, moved sideways by half the gauge: a side
    /// of -0.1 gives a rail from -0.112 to -0.088. Its top at 0.03 is where the wheels of ToyTrain
    /// touch.
    /// </summary>
    static SceneObject Rail(string name, Spline track, float side) => new(name)
    {
        Components =
        {
            new MeshRenderer { material = Palette.Steel },
            new SplineSweep
            {
                spline = track, step = 0.25f, closedProfile = true,
                profile = [new(side - 0.012f, 0), new(side - 0.012f, 0.03f), new(side + 0.012f, 0.03f), new(side + 0.012f, 0)],
            },
        },
    };

    /// <summary>
    /// The cars are not coupled. They keep their distance only because all follow the same spline
    /// at the same speed.
    /// </summary>
    static SceneObject Car(Spline track, int number)
    {
        var isEngine = number == 0;
        var car = new SceneObject(isEngine ? "Engine" : "Wagon")
        {
            Components =
            {
                new MeshRenderer { mesh = isEngine ? ToyTrain.Engine() : ToyTrain.Wagon(number) },
                new SplineFollower { spline = track, speed = Speed },
            },
        };
        // The engine starts at 2.8 and the last wagon at 0.56, so the engine leads and no distance
        // is negative.
        car.Find<SplineFollower>()!.Distance = (Cars - number) * Spacing;
        // Sits over the chimney of ToyTrain.Engine, which has the same z of 0.14.
        if (isEngine)
            car.Children.Add(new SceneObject("Smoke") { Components = { Smoke() } }.At(0, 0.36f, 0.14f));
        return car;
    }

    static ParticleSystem Smoke()
    {
        var smoke = DustAndSmoke.SmokeColumn(Palette.Chalk with { A = 0.5f });
        smoke.startSize = (0.1f, 0.16f);
        smoke.startSpeed = (0.3f, 0.5f);
        smoke.startLife = (0.9f, 1.5f);
        return smoke;
    }

    static Mesh Bed()
    {
        // The buildings and trees start at 0.34, a centimetre inside the grass, so that no gap
        // shows beneath them.
        var parts = new List<Mesh>
        {
            Shapes.Block(Width + 0.6f, 0.3f, Depth + 0.6f, 0.05f).Standing().Tinted(Palette.Stone.Lighter(0.25f)),
            Shapes.Block(Width, 0.1f, Depth, 0.03f).Standing().Moved(0, 0.25f, 0).Tinted(Palette.Grass),
            ToyTrain.House(Palette.Butter).Moved(-0.2f, 0.34f, -0.9f),
            ToyTrain.House(Palette.Rose).Turned(yaw: 40).Moved(-1.2f, 0.34f, -1.2f),
            ToyTrain.House(Palette.Haze).Turned(yaw: -20).Moved(0.8f, 0.34f, -1.2f),
            ToyTrain.Church().Moved(-0.4f, 0.34f, -0.1f),
        };
        // Little trees along the edge, always the same ones.
        var luck = new Random(3);
        for (var tree = 0; tree < 26; tree++)
        {
            // Every third tree goes to the far edge, 9 of the 26. Another draw from luck in here
            // would move all the trees after it.
            var (x, z) = (luck.Between(-4.2f, 4.2f), luck.Between(2.6f, 3));
            parts.Add(ToyTrain.Tree(luck.Between(0.35f, 0.7f)).Moved(x, 0.34f, tree % 3 == 0 ? -z : z));
        }
        return Shapes.Combine([.. parts]);
    }

    /// <summary>Where the track goes into the mountain and where it comes out.</summary>
    static void AddGates(SceneObject railway, Spline track)
    {
        bool IsInside(float distance) => Vector3.Distance(track.PositionAt(distance), mountain) < 0.98f;

        const float Step = 0.05f;
        // Looks back one step each time, hence the start at Step. Going in and coming out both
        // change the answer, and a gate stands at most 5 centimetres past the true crossing.
        for (var distance = Step; distance < track.Length; distance += Step)
            if (IsInside(distance) != IsInside(distance - Step))
            {
                var gate = Scenery("Gate", ToyTrain.Gate());
                gate.Transform.SetLocalPose(track.PositionAt(distance), track.RotationAt(distance));
                railway.Children.Add(gate);
            }
    }
}
