/*
 * Builds a dark box with a picture on both faces. The picture is one long strip, painted by code
 * into the texture of a material that both faces use. Each face shows a quarter of it, and a
 * DriftingPicture moves it along.
 */
using Content.City.Ground;
using Content.Painting;
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>A board in the avenue on which the night over the bay goes by. It stands still while nobody looks.</summary>
static class MovingPictures
{
    /// <summary>How many boards wide the whole picture is; one is seen at a time.</summary>
    const int Screens = 4;

    /// <summary>
    /// Twice as wide as high, like the 512 by 256 pixels of one screen; another ratio would stretch
    /// the picture.
    /// </summary>
    const float Width = 5, Height = Width / 2;

    static readonly Material night = new()
    {
        Name = "Moving picture", glow = 0.85f, yields = true, texture = Texture.Painted(Screens * 512, 256, canvas =>
        {
            // The brush counts 8 by 4 units to a screen, 64 pixels to a unit both ways, so discs
            // stay round.
            using var brush = new Brush(canvas, 0, 0, Screens * 512, 256, new(Screens * 8, 4));
            Paint(brush);
        }),
    };

    public static SceneObject Build((Vector3 Place, float Yaw) board)
    {
        // The networks never send anything, so this one stays empty.
        SceneObject sent = new("From a network") { Active = false }, own = new("Our own") { Children = { Side(1), Side(-1) } };
        // Only X and Z of the place count; its height is replaced.
        return Scenery("Moving board", Shapes.Box(Width, Height, 0.42f).Tinted(Palette.Ink).Yielding())
            .With(new GadsmeOpt { Obj = sent, Obj2 = own, maxDistance = 200 }).With(sent).With(own)
            .At(board.Place with { Y = BlockSlab.Height + Stands.AvenueHeight }, board.Yaw);
    }

    /// <summary>
    /// A panel faces -z until turned, so the one at +z needs the half turn to look outwards.
    /// </summary>
    static SceneObject Side(int side) => new SceneObject("Picture")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = new Swatch(0, 0, 1f / Screens, 1).Panel(Width, Height).Moved(0, -Height / 2, 0).Yielding(),
                material = night, castsShadow = false,
            },
            new DriftingPicture { perSecond = new(0.06f, 0) }, new AdmixVideoOptimal(),
        },
    }.At(0, 0, Stands.PictureDepth * side, side > 0 ? 180 : 0);

    /// <summary>Its ends fit together.</summary>
    static void Paint(Brush brush)
    {
        brush.Shaded(0, 0, brush.Size.X, 4, Palette.Violet.Darker(0.35f), Palette.Ink);
        // A fixed seed gives the same sky each time. Stars and towers draw from it in turn, so
        // another number of stars also changes the towers.
        var random = new Random(8);
        for (var star = 0; star < 90; star++)
            brush.Disc(random.Between(0, brush.Size.X), random.Between(1.6f, 3.9f), random.Between(0.02f, 0.05f), Palette.Chalk);
        // The tower at 31.2 ends at 31.9, so the seam at 32 gets the same gap of 0.1 as the
        // others.
        for (var x = 0f; x < brush.Size.X; x += 0.8f)
            Tower(brush, x, random);
        // Eight faint triangles share their start and end at 14 to 19.6, so the tail grows denser
        // towards the head, which is painted over them.
        for (var tail = 0; tail < 8; tail++)
            brush.Shape(Palette.Yellow with { A = 0.16f }, new(21.4f, 3.3f), new(21.4f, 2.9f - tail * 0.02f), new(14 + tail * 0.8f, 1.9f));
        brush.Disc(21.5f, 3.1f, 0.36f, Palette.Yellow).Disc(21.5f, 3.1f, 0.2f, Palette.Chalk)
            .Text("COMET BAY", 4.2f, 2.2f, 0.8f, Palette.Yellow, 0.15f).Text("look up tonight", 11.6f, 2.4f, 0.55f, Palette.Chalk)
            .Text("SOMEBODY FLIES", 27.3f, 2.2f, 0.62f, Palette.Teal.Lighter(0.3f), 0.15f);
    }

    /// <summary>
    /// Rows stop 0.15 below the roof: a tower of 0.5 gets one, a tower of 1.5 gets six. Two windows
    /// in three are lit on average.
    /// </summary>
    static void Tower(Brush brush, float x, Random random)
    {
        var height = random.Between(0.5f, 1.5f);
        brush.Box(x, 0, 0.7f, height, Palette.Slate.Darker(0.3f));
        for (var y = 0.15f; y < height - 0.15f; y += 0.22f)
            for (var window = 0; window < 3; window++)
                if (random.Next(3) > 0)
                    brush.Box(x + 0.1f + window * 0.19f, y, 0.1f, 0.11f, Palette.Butter);
    }
}
