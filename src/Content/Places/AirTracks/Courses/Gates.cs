using static Content.Things.Placing;

namespace Content.Places.AirTracks.Courses;

/// <summary>Blown-up arches over the road that one drives through.</summary>
static class Gates
{
    const float Tube = 0.6f;
    const int Segments = 14;

    public static SceneObject Build(Track track, Landmark landmark, string name)
    {
        var isGoal = landmark != Landmark.Checkpoint;
        var (width, height) = (track.Width + 3.4f, isGoal ? 7.5f : 6);
        var (one, other) = isGoal ? (Palette.Ink, Palette.Chalk) : (track.Color, Palette.Yellow);
        return new(name)
        {
            Components = { new MeshRenderer { mesh = Arch(width, height, one, other), isStatic = true } },
            Children =
            {
                GateSign.Build(Word(track, landmark)).At(0, height - Tube, 0),
                new SceneObject("Respawn point").At(0, 0.5f, 3),
            },
        };
    }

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
