/*
 * Builds a speaker tower as one solid object with two cones as its children. The boxes and the
 * horn are combined into a single mesh, while each cone is an object of its own, so that its Thump
 * can move it without the tower. Both cones share one mesh.
 */
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>Two woofers below a horn. Their cones jump with the beat.</summary>
static class Speakers
{
    public static SceneObject Build()
    {
        const float Width = 1.1f, Level = 1;
        var box = Shapes.Block(Width, Level - 0.04f, 0.9f, 0.03f).Standing().Tinted(Palette.Rubber);
        // Boxes are 0.96 high but stand 1 apart, which leaves a narrow gap. The horn begins at 2
        // and is 0.7 high, hence the solid's height of 2.7.
        var tower = Solid("Speakers", Shapes.Combine(
            box, box.Moved(0, Level, 0),
            Shapes.Block(Width, 0.7f, 0.8f, 0.03f).Standing().Moved(0, Level * 2, 0).Tinted(Palette.Rubber),
            Shapes.Block(Width - 0.24f, 0.34f, 0.04f, 0.015f).Moved(0, Level * 2 + 0.35f, -0.41f).Tinted(Palette.Iron)),
            new(Width, Level * 2 + 0.7f, 0.9f));
        // The cones sit at heights 0.49 and 1.49, near the middle of each box.
        for (var level = 0; level < 2; level++)
            tower.Children.Add(new SceneObject("Cone")
            {
                Transform = { LocalPosition = new(0, Level * (level + 0.49f), -0.44f) },
                Components = { new MeshRenderer { mesh = cone, castsShadow = false }, new Thump() },
            });
        return tower;
    }

    static readonly Mesh cone = Shapes.Combine(
        Shapes.Pipe(0.43f, 0.37f, 0.04f, 20).Turned(pitch: 90).Moved(0, 0, -0.02f).Tinted(Palette.Steel),
        Shapes.Lathe([new(0, 0.05f), new(0.12f, 0.06f), new(0.37f, 0.01f), new(0.37f, 0)], 20).Turned(pitch: -90)
            .Tinted(Palette.Slate.Darker(0.1f)),
        Shapes.Sphere(0.11f, 10).Scaled(1, 1, 0.5f).Moved(0, 0, -0.06f).Tinted(ClubColors.Pink));
}
