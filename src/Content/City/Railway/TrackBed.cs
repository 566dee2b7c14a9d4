/*
 * Sweeps a profile from one Ring to the next to make a piece of the bed, with heights counted from
 * the top of the rails. What is seen is the whole profile. What is touched is split in two: a
 * shallow mesh down to Floor, and below it the box from Belly, tagged as overhead. A piece has no
 * end faces, so neighbours must share a Ring.
 */
using Content.City.Ground;

namespace Content.City.Railway;

/// <summary>A trough of concrete with gravel, sleepers and two rails in it.</summary>
static class TrackBed
{
    /// <summary>
    /// RailwayPosts ends its posts at Underside, so a lower one shortens them.
    /// </summary>
    public const float HalfWidth = 2.4f, Underside = -1.5f;

    /// <summary>What the gravel lies on. Below, the picture of a high vehicle in the street goes through.</summary>
    const float Floor = -0.25f;

    const float SleeperStep = 2;

    /// <summary>All of it opens before such a vehicle.</summary>
    static readonly Color concrete = Palette.Concrete.Lighter(0.25f) with { A = Color.Opens },
        band = Palette.Teal with { A = Color.Opens }, gravel = Palette.Stone.Darker(0.2f) with { A = Color.Opens },
        wood = Palette.DarkWood with { A = Color.Opens }, steel = Palette.Steel with { A = Color.Opens };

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

    public static SceneObject Build(Ring from, Ring to) => new("Track bed")
    {
        Layer = Layers.Ground,
        Components = { new MeshRenderer { mesh = Bed(from, to), isStatic = true }, new MeshCollider { mesh = Bed(from, to, Floor) } },
        Children =
        {
            Belly(from.Middle, to.Middle),
            new SceneObject("Rails") { Components = { new MeshRenderer { mesh = Rails(from, to), isStatic = true, castsShadow = false } } },
        },
    };

    /// <summary>
    /// The two points must differ, or there is no direction to look in; RailwayBuilder makes no
    /// piece of zero length.
    /// </summary>
    static SceneObject Belly(Vector3 from, Vector3 to) => new("Belly")
    {
        Tag = Tags.Overhead, Layer = Layers.Ground,
        Transform = { LocalPosition = (from + to) / 2, LocalRotation = Maths.LookRotation(to - from) },
        Components =
        {
            new BoxCollider
            {
                // Fills the space from -0.25 down to -1.5: its middle is at -0.875 and it is 1.25
                // m high.
                center = new(0, (Floor + Underside) / 2, 0),
                size = new(HalfWidth * 2 - 0.6f, Floor - Underside, Vector3.Distance(from, to)),
            },
        },
    };

    /// <param name="lowest">Below that there is nothing of it.</param>
    static Mesh Bed(Ring from, Ring to, float lowest = Underside)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < profile.Length; i++)
        {
            var (a, b) = (Corner(i), Corner((i + 1) % profile.Length));
            builder.Color = profile[i].Color;
            // With Floor as the lowest, the corners at -1 and -0.65 both rise to -0.25 and
            // coincide, and the edge between them would give a quad without area.
            if (a != b)
                builder.Quad(from.At(a), to.At(a), to.At(b), from.At(b));
        }
        return builder.Build("Track bed");

        Vector2 Corner(int i) => Vector2.Max(profile[i].Corner, new(-HalfWidth, lowest));
    }

    static Mesh Rails(Ring from, Ring to)
    {
        var builder = new MeshBuilder { Color = wood };
        var length = Vector3.Distance(from.Middle, to.Middle);
        // Beginning at half a step keeps the distance across a joint between pieces: 50 m gets 25
        // sleepers, from 1 to 49 m, and the next piece goes on 2 m later.
        for (var at = SleeperStep / 2; at < length; at += SleeperStep)
        {
            var (near, far) = (Ring.Between(from, to, (at - 0.15f) / length), Ring.Between(from, to, (at + 0.15f) / length));
            builder.Strip(near, far, -1.3f, 1.3f, -0.1f);
        }
        builder.Color = steel;
        // The rails lie at 0, above the sleepers at -0.1 and the gravel at -0.15, so none of them
        // hides another wrongly.
        builder.Strip(from, to, -0.8f, -0.7f, 0);
        builder.Strip(from, to, 0.7f, 0.8f, 0);
        return builder.Build("Rails");
    }
}
