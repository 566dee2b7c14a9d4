using Content.Places.Casino.Gaming;
using RouletteGame;
using static Content.Things.Placing;

namespace Content.Places.Casino.Closeups;

/// <summary>
/// A wheel and a ball that physics can play with. Throw the ball from a start point along its right side, with a force of 11
/// to 16 in one physics step: it circles for some seconds, falls and is carried round by a pocket.
/// </summary>
static class PlayableWheel
{
    /// <summary>Ivory on varnish.</summary>
    static readonly PhysicsMaterial smooth = new() { friction = 0.07f, bounciness = 0.45f };

    /// <summary>
    /// The wheel and the bowl around it, without the walls between the pockets. Finer than what one sees, and higher, so that no
    /// ball leaves it.
    /// </summary>
    static readonly Mesh ground =
        Shapes.Lathe([.. RouletteWheel.Profile, new(0.4f, 0.1f), new(0.425f, 0.15f), new(0.43f, 0.35f)], 96);

    public static SceneObject MakePlayable(SceneObject table, SceneObject ball)
    {
        var bowl = table.Children.Single(child => child.Name == "Roulette wheel");
        bowl.Components.Add(new MeshCollider { mesh = ground, material = smooth });
        var wheel = bowl.Children.Single(child => child.Name == "Wheel");
        wheel.Find<Turntable>()!.Enabled = false;
        wheel.AddAll(new Body { isKinematic = true }, new AmericanWheel { ball = ball.Find<Ball>()! });
        for (var pocket = 0; pocket < RouletteWheel.Pockets.Length; pocket++)
            wheel.Children.Add(Wall().At(0, 0, 0, (pocket + 0.5f) * 360 / RouletteWheel.Pockets.Length));
        return table;
    }

    /// <summary>In the pocket behind the place where it stands: that is how far before its pocket a detector is put.</summary>
    [Template("resultchecker")]
    static SceneObject Detector()
    {
        const float Middle = (RouletteWheel.PocketsInner + RouletteWheel.PocketsOuter) / 2;
        var (sin, cos) = MathF.SinCos(AmericanWheel.DetectorLead * MathF.Tau / RouletteWheel.Pockets.Length);
        return new("resultchecker")
        {
            Components =
            {
                new ResultDetector(),
                new BoxCollider
                {
                    center = new(sin * Middle, RouletteWheel.PocketHeight + 0.01f, cos * Middle), size = new(0.03f, 0.016f, 0.05f),
                    isTrigger = true,
                },
            },
        };
    }

    /// <summary>Rests until it is thrown.</summary>
    public static SceneObject Ball(BallRandomPositioner starts) => RouletteWheel.Ball().With(new Ball { rPos = starts })
        .With(new KnockSound { clip = Resources.Load<AudioClip>("Places/Casino/Ivory"), softest = 1.2f, hardest = 9, reach = 15 })
        .With(new SphereCollider { radius = 0.011f, material = smooth })
        .With(new Body { mass = 0.03f, isKinematic = true, drag = 0.05f, angularDrag = 0.2f, maxAngularSpeed = 100,
            detection = DetectionMode.Continuous });

    static SceneObject Wall() => new("Pocket wall")
    {
        Components =
        {
            new BoxCollider
            {
                center = new(0, RouletteWheel.PocketHeight + 0.008f,
                    (RouletteWheel.PocketsInner + RouletteWheel.PocketsOuter) / 2),
                size = new(0.004f, 0.02f, RouletteWheel.PocketsOuter - RouletteWheel.PocketsInner), material = smooth,
            },
        },
    };
}
