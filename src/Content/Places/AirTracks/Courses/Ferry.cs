using Content.Places.AirTracks.Heights;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Courses;

/// <summary>
/// A platform under a balloon that carries cars over a gap. It is put at the far end; the way comes from -z. A gate at its front lets
/// nobody drive on into the sky.
/// </summary>
static class Ferry
{
    const float Length = 18, Slack = 0.3f;

    /// <summary>Of the gate, in metres: where it stands, how high its sign hangs, and what stops the fastest car.</summary>
    const float Front = Length / 2 - 0.4f, SignHeight = 5.2f, BarHeight = 1, Firmness = 0.6f;

    const float RailWidth = 0.4f, RailHeight = 0.6f;

    /// <summary>In metres from the middle. There is room behind it for the longest car, and little way left before it.</summary>
    const float StopLine = 6.2f;

    /// <summary>Seconds at either side: for whoever is late in stopping, and for leaving it from a stand.</summary>
    const float Stay = 3.5f;

    /// <summary>Takes 7 seconds for any gap.</summary>
    const float Speed = 0.85f;

    public static SceneObject Build(Track track, float gap)
    {
        var (near, far) = (Point("Near", Length / 2 + Slack - gap), Point("Far", -Length / 2 - Slack));
        var gate = Gate(track.Width / 2, far.Transform);
        return new("Ferry")
        {
            Children =
            {
                near, far,
                new SceneObject("Moving platform")
                {
                    Layer = Layers.Ground,
                    Components =
                    {
                        new MeshRenderer { mesh = Model(track.Width, track.Color) },
                        new BoxCollider
                        {
                            center = new(0, -Roadway.Thickness / 2, 0), size = new(track.Width, Roadway.Thickness, Length),
                        },
                        new Body { isKinematic = true },
                        new LerpPositionPlatform
                        {
                            MovingSpeed = Speed, StopDelay = Stay, movePoints = [near.Transform, far.Transform],
                            StartMovingOnCollision = true,
                        },
                        gate,
                    },
                    Children =
                    {
                        gate.barrier, gate.stopSign, gate.goSign, gate.leftBar.Object, gate.rightBar.Object,
                        Guard(-1, track.Width / 2), Guard(1, track.Width / 2),
                    },
                },
            },
        };
    }

    static SceneObject Point(string name, float z) => new SceneObject(name).At(0, 0, z);

    /// <summary>Goes on where the rail of the road ends. Whoever is thrown back by the barrier stays on board.</summary>
    static SceneObject Guard(int side, float reach) => new SceneObject("Guard")
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new BoxCollider { size = new(RailWidth, Roadway.GuardHeight, Length), material = Roadway.Slippery } },
    }.At(side * (reach + RailWidth / 2), Roadway.GuardHeight / 2, 0);

    static FerryGate Gate(float reach, Transform farSide) => new()
    {
        farSide = farSide, leftBar = Bar(-1, reach), rightBar = Bar(1, reach), stopSign = Sign(GateSign.Stop, Palette.Red, reach),
        goSign = Sign(GateSign.Go, Palette.Green, reach), barrier = new SceneObject("Barrier")
        {
            Layer = Layers.Ground,
            Components = { new BoxCollider { center = new(0, 1, 0), size = new(reach * 2, 2, Firmness) } },
        }.At(0, 0, Front),
    };

    /// <summary>Half of the barrier, turning about its own post.</summary>
    static Transform Bar(int side, float reach)
    {
        const int Stripes = 6;
        var length = reach / Stripes;
        var stripes = Enumerable.Range(0, Stripes).Select(stripe =>
            Box(stripe % 2 == 0 ? Palette.Red : Palette.Chalk, length, 0.3f, 0.14f, -side * (stripe + 0.5f) * length, -0.15f));
        return new SceneObject("Bar") { Components = { new MeshRenderer { mesh = Shapes.Combine([.. stripes]) } } }
            .At(side * reach, BarHeight, Front).Transform;
    }

    /// <summary>A word over the road, between two lamps.</summary>
    static SceneObject Sign(string word, Color light, float reach)
    {
        const float Lamp = 0.42f;
        var lamps = Shapes.Combine(Shapes.Sphere(Lamp, 10).Moved(-reach, SignHeight - 1, -0.2f),
            Shapes.Sphere(Lamp, 10).Moved(reach, SignHeight - 1, -0.2f)).Tinted(light);
        return new SceneObject(word)
        {
            Children = { GateSign.Build(word, isStatic: false).Sized(1.15f).At(0, SignHeight, 0), Shining("Lamps", lamps) },
        }.At(0, 0, Front);
    }

    static Mesh Model(float width, Color color)
    {
        const float Thick = Roadway.Thickness;
        var (x, z) = (width / 2, Length / 2);
        var parts = new List<Mesh>
        {
            Shapes.Block(width, Thick, Length, 0.08f).Moved(0, -Thick / 2, 0).Tinted(Palette.Slate.Lighter(0.12f)),
        };
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            parts.Add(Box(color, RailWidth, Thick + RailHeight, Length, x: side * (x + RailWidth / 2), y: -Thick));
        for (var stripe = 0; stripe < 8; stripe++)
            parts.Add(Box(stripe % 2 == 0 ? Palette.Yellow : Palette.Ink, width / 8, 0.02f, 1.2f,
                (stripe - 3.5f) * width / 8, 0, z - 0.7f));
        parts.Add(Box(Palette.Chalk, width - 1, 0.02f, 0.5f, z: StopLine));
        foreach (var side in (ReadOnlySpan<float>)[-x, x])
            parts.Add(Box(Palette.Ink, 0.25f, SignHeight, 0.25f, x: side, z: Front));
        parts.Add(Box(Palette.Ink, width, 0.2f, 0.2f, y: SignHeight, z: Front));
        foreach (var (sideX, sideZ) in (ReadOnlySpan<(float, float)>)[(-x, -z), (-x, z), (x, -z), (x, z)])
            parts.Add(Beam(Palette.Chalk, new(sideX, 0, sideZ), new(sideX * 0.25f, 13, sideZ * 0.25f), 0.07f));
        parts.Add(HotAirBalloon.Envelope(6, color, Palette.Chalk).Moved(0, 12.5f, 0));
        return Shapes.Combine([.. parts]);
    }
}
