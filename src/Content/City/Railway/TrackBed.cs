using Content.City.Ground;

namespace Content.City.Railway;

/// <summary>A trough of concrete with gravel, sleepers and two rails in it.</summary>
static class TrackBed
{
    public const float HalfWidth = 2.4f, Underside = -1.5f;

    const float SleeperStep = 2;

    static readonly Color concrete = Palette.Concrete.Lighter(0.25f), band = Palette.Teal, gravel = Palette.Stone.Darker(0.2f);

    /// <summary>Clockwise around the concrete, as seen in driving direction, with the colour of the edge that follows.</summary>
    static readonly (Vector2 Corner, Color Color)[] profile =
    [
        (new(-HalfWidth, -1), band), (new(-HalfWidth, -0.65f), concrete), (new(-HalfWidth, 0.4f), concrete),
        (new(-2.1f, 0.4f), concrete),
        (new(-2.1f, -0.15f), gravel), (new(2.1f, -0.15f), concrete), (new(2.1f, 0.4f), concrete),
        (new(HalfWidth, 0.4f), concrete),
        (new(HalfWidth, -0.65f), band), (new(HalfWidth, -1), concrete), (new(1.5f, Underside), concrete.Darker(0.2f)),
        (new(-1.5f, Underside), concrete),
    ];

    public static SceneObject Build(Ring from, Ring to)
    {
        var bed = Bed(from, to);
        return new("Track bed")
        {
            Layer = Layers.Ground,
            Components = { new MeshRenderer { mesh = bed, isStatic = true }, new MeshCollider { mesh = bed } },
            Children = { new SceneObject("Rails") { Components = { new MeshRenderer { mesh = Rails(from, to), isStatic = true,
                castsShadow = false } } } },
        };
    }

    static Mesh Bed(Ring from, Ring to)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < profile.Length; i++)
        {
            var (a, b) = (profile[i].Corner, profile[(i + 1) % profile.Length].Corner);
            builder.Color = profile[i].Color;
            builder.Quad(from.At(a), to.At(a), to.At(b), from.At(b));
        }
        return builder.Build("Track bed");
    }

    static Mesh Rails(Ring from, Ring to)
    {
        var builder = new MeshBuilder { Color = Palette.DarkWood };
        var length = Vector3.Distance(from.Middle, to.Middle);
        for (var at = SleeperStep / 2; at < length; at += SleeperStep)
        {
            var (near, far) = (Ring.Between(from, to, (at - 0.15f) / length), Ring.Between(from, to, (at + 0.15f) / length));
            builder.Strip(near, far, -1.3f, 1.3f, -0.1f);
        }
        builder.Color = Palette.Steel;
        builder.Strip(from, to, -0.8f, -0.7f, 0);
        builder.Strip(from, to, 0.7f, 0.8f, 0);
        return builder.Build("Rails");
    }
}
