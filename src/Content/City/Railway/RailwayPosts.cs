/*
 * Builds one support of the bed: a Reach of 0 gives a single leg in the middle, another gives legs
 * at minus and plus Reach with a beam across. Heights count from y 0, and the bed's underside sets
 * the top.
 */
using Content.City.Plan;
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Railway;

/// <summary>What carries the bed: one leg right below it, or one on either side of a street with a beam between them.</summary>
static class RailwayPosts
{
    const float Top = RailwayLayout.Height + TrackBed.Underside, BeamHeight = 0.7f, BeamWidth = 0.9f;

    public static SceneObject Build(RailwayPost post)
    {
        var legs = post.Reach == 0 ? new[] { 0f } : [-post.Reach, post.Reach];
        // Legs under a beam end 0.7 m lower, so that the beam's top meets the bed.
        var height = post.Reach == 0 ? Top : Top - BeamHeight;
        var built = Scenery("Railway post", Beam(post.Reach)).At(post.Position.X, 0, post.Position.Z, post.Yaw);
        built.Tag = Tags.Overhead;
        foreach (var x in legs)
            built.With(new MeshRenderer { mesh = FirmPost.Look(height).Moved(x, 0, 0), isStatic = true }).With(FirmPost.Solid(height, x));
        if (legs.Length > 1)
            built.Children.Add(new SceneObject("Beam")
            {
                Tag = Tags.Overhead,
                Components =
                {
                    new BoxCollider { center = new(0, Top - BeamHeight / 2, 0), size = new(post.Reach * 2 + 1, BeamHeight, BeamWidth) },
                },
            });
        return built;
    }

    /// <summary>
    /// It goes half a metre past the middle of each leg: a Reach of 6 gives 13 m, and 0 a head of 1
    /// m. The collider in Build repeats these measures.
    /// </summary>
    static Mesh Beam(float reach) => Shapes.Box(reach * 2 + 1, BeamHeight, BeamWidth)
        .Moved(0, Top - BeamHeight / 2, 0).Tinted(FirmPost.Concrete.Darker(0.05f)).Bridging();
}
