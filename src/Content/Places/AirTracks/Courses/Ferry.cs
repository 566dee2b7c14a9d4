using Content.Places.AirTracks.Heights;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Courses;

/// <summary>A platform under a balloon that carries cars over a gap. It is put at the far end; the way comes from -z.</summary>
static class Ferry
{
    const float Length = 18, Slack = 0.3f;

    /// <summary>Takes 7 seconds for any gap.</summary>
    const float Speed = 0.85f;

    public static SceneObject Build(Track track, float gap)
    {
        var (near, far) = (Point("Near", Length / 2 + Slack - gap), Point("Far", -Length / 2 - Slack));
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
                            MovingSpeed = Speed, StopDelay = 2.5f, movePoints = [near.Transform, far.Transform],
                            StartMovingOnCollision = true,
                        },
                    },
                },
            },
        };
    }

    static SceneObject Point(string name, float z) => new SceneObject(name).At(0, 0, z);

    static Mesh Model(float width, Color color)
    {
        const float Thick = Roadway.Thickness;
        var (x, z) = (width / 2, Length / 2);
        var parts = new List<Mesh>
        {
            Shapes.Block(width, Thick, Length, 0.08f).Moved(0, -Thick / 2, 0).Tinted(Palette.Slate.Lighter(0.12f)),
            Box(color, 0.4f, 0.4f, Length, x: -x), Box(color, 0.4f, 0.4f, Length, x: x),
        };
        for (var stripe = 0; stripe < 8; stripe++)
            parts.Add(Box(stripe % 2 == 0 ? Palette.Yellow : Palette.Ink, width / 8, 0.02f, 1.2f,
                (stripe - 3.5f) * width / 8, 0, z - 0.7f));
        foreach (var (sideX, sideZ) in (ReadOnlySpan<(float, float)>)[(-x, -z), (-x, z), (x, -z), (x, z)])
            parts.Add(Beam(Palette.Chalk, new(sideX, 0, sideZ), new(sideX * 0.25f, 13, sideZ * 0.25f), 0.07f));
        parts.Add(HotAirBalloon.Envelope(6, color, Palette.Chalk).Moved(0, 12.5f, 0));
        return Shapes.Combine([.. parts]);
    }
}
