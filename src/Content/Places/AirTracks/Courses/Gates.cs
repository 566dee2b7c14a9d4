using Engine.Particles.Emitters;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Courses;

/// <summary>Blown-up arches over the road that one drives through.</summary>
static class Gates
{
    const float Tube = 0.6f;
    const int Segments = 14;

    /// <summary>Metres up to which one may also fly through.</summary>
    const float Sky = 14;

    /// <summary>Metres behind a gate: where it is too late for it, and where cars are put back.</summary>
    const float TooLate = 4, WayOn = 9;

    /// <summary>Metres to the start line from where cars are put back at first: the clock has yet to see them cross it.</summary>
    const float RunUp = 4.5f;

    public static SceneObject Build(Track track, Landmark landmark)
    {
        var (width, height) = ((landmark == Landmark.Start ? Track.StartWidth : track.Width) + 3.4f,
            landmark == Landmark.Checkpoint ? 6 : 7.5f);
        var (one, other) = landmark == Landmark.Checkpoint ? (track.Color, Palette.Yellow) : (Palette.Ink, Palette.Chalk);
        var gate = new SceneObject(landmark.ToString())
        {
            Components = { new MeshRenderer { mesh = Arch(width, height, one, other), isStatic = true } },
            Children = { GateSign.Build(Word(track, landmark)).At(0, height - Tube, 0) },
        };
        if (landmark == Landmark.Start)
            gate.Children.Add([Across("Start line", width, new StartTrigger()), WayBack(-RunUp).Object]);
        else if (landmark == Landmark.Finish)
            gate.Children.Add([CheckPointOf(width, track.Color, null).Object, FinishShot.Build(height - Tube)]);
        else
        {
            var back = WayBack();
            var light = CheckPointOf(width, track.Color, back);
            gate.Children.Add([light.Object, back.Object,
                Across("Too late", width, new CheckpointPassTrigger { controlledCheckpoint = light }).At(0, 0, TooLate)]);
        }
        return gate;
    }

    static CheckPoint CheckPointOf(float width, Color color, RespawnPoint? back)
    {
        var (glitter, confetti) = (Glitter(width, color), Resources.Load<SceneObject>("Effects/Confetti")!.Copy().At(0, 1, 0));
        confetti.Find<ParticleSystem>()!.playOnEnable = false;
        var light = new CheckPoint
        {
            changeRespawnPoint = back, takeParticles = confetti.Find<ParticleSystem>(),
            defaultParticles = [glitter.Find<ParticleSystem>()!],
        };
        var across = Across("Light", width, light);
        across.Children.Add([glitter, confetti]);
        return light;
    }

    static RespawnPoint WayBack(float ahead = WayOn)
    {
        var dust = Resources.Load<SceneObject>("Effects/DustPuff")!.Copy();
        dust.Find<ParticleSystem>()!.playOnEnable = false;
        var point = new RespawnPoint { RespawnParticles = dust.Find<ParticleSystem>() };
        _ = new SceneObject("Respawn point") { Components = { point }, Children = { dust } }.At(0, 0.1f, ahead);
        return point;
    }

    /// <summary>From one side of the road to the other, and up into the sky.</summary>
    static SceneObject Across(string name, float width, Component sense) => new(name)
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new BoxCollider { center = new(0, Sky / 2 - 1, 0), size = new(width, Sky, 1), isTrigger = true }, sense },
    };

    /// <summary>Rises in a gate that is still open.</summary>
    static SceneObject Glitter(float width, Color color) => new("Glitter")
    {
        Components =
        {
            new ParticleSystem
            {
                rate = 26, shape = new BoxShape { size = new(width - 3, 0.2f, 0.3f), axis = Vector3.UnitY }, worldSpace = false,
                startLife = (1.2f, 2), startSpeed = (1.5f, 2.6f), startSize = (0.18f, 0.4f),
                startColors = [color.Lighter(0.3f), Palette.Chalk], sizeOverLife = [0, 1, 0.8f, 0],
            },
        },
    };

    static string Word(Track track, Landmark landmark) => landmark switch
    {
        Landmark.Start => track.Name,
        Landmark.Finish => GateSign.Finish,
        _ => GateSign.Checkpoint,
    };

    static Mesh Arch(float width, float height, Color one, Color other)
    {
        var arch = new Mesh[Segments];
        for (var i = 0; i < Segments; i++)
            arch[i] = Shapes.Lathe([new(Tube, (i + 1f) / Segments), new(Tube, (float)i / Segments)], 8).Bent(OnArch)
                .Tinted(i % 2 == 0 ? one : other);
        return Shapes.Combine(arch);

        // What stood upright, 1 m high, now leads from the left foot over the top to the right one.
        Vector3 OnArch(Vector3 point)
        {
            var (sin, cos) = MathF.SinCos(point.Y * MathF.PI);
            var along = Vector2.Normalize(new(sin * width / 2, cos * height));
            return new(-cos * width / 2 + along.Y * point.X, sin * height - along.X * point.X, point.Z);
        }
    }
}
