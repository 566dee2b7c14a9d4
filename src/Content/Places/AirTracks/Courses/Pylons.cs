using Content.Places.AirTracks.Heights;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.AirTracks.Courses;

/// <summary>Columns that carry a road out of the clouds, wherever no other road is in their way.</summary>
static class Pylons
{
    /// <summary>Metres along the road, and to the middle of any road further down.</summary>
    const float Spacing = 32, Clearance = 9;

    /// <summary>On steeper banks the road hangs on its neighbours.</summary>
    const float LeastUp = 0.9f;

    public static SceneObject Build(Track track)
    {
        var pylons = new SceneObject("Pylons");
        var road = track.Course.SelectMany(part => part.Slices).ToArray();
        var next = Spacing / 2;
        foreach (var slice in road)
            if (slice.Distance > next && slice.Up.Y > LeastUp && !Array.Exists(road, other => IsBelow(other, slice)))
            {
                next = slice.Distance + Spacing;
                pylons.Children.Add(Pylon(slice, track.Color));
            }
        return pylons;
    }

    static bool IsBelow(Slice other, Slice slice) => other.Position.Y < slice.Position.Y - 4
        && Maths.Flat(other.Position - slice.Position).Length() < Clearance;

    static SceneObject Pylon(Slice slice, Color color)
    {
        // Low enough for its head not to come through a slanting road.
        var (head, slant) = (slice.Width * 0.25f, Maths.Flat(slice.Up).Length());
        var top = slice.Position - Vector3.UnitY * (Roadway.Thickness + head * slant);
        var height = top.Y - CloudSea.Height;
        var pylon = Scenery("Pylon", Shapes.Combine(
            Trunk(Palette.Chalk, 1.5f, height - 2.4f, 0.75f, 8),
            Post(color, 0.95f, 0.7f, y: height - 8, sides: 8),
            // Spreads out under the road.
            Shapes.Lathe([new(head, height), new(0.7f, height - 2.5f)], 8).Tinted(color)));
        pylon.Transform.SetLocalPose(top with { Y = CloudSea.Height }, slice.Heading);
        return pylon;
    }
}
