/*
 * Builds a framed board with the notice on its front and a trigger before it. The trigger and the
 * BoardReader sit on the same object, since the reader relies on its trigger messages to know that
 * the player is near. Notice gives the size in its own units, and Unit turns them into metres for
 * both the frame and the notice.
 */
using Content.TownSquare.Screens;
using static Content.Things.Placing;

namespace Content.TownSquare.Things;

/// <summary>Tells what a key does for whoever stands before it. It looks towards -z.</summary>
static class NoticeBoard
{
    /// <summary>Metres.</summary>
    const float Unit = 0.0062f, Width = Notice.Width * Unit, Height = Notice.Height * Unit;

    /// <summary>
    /// The trigger reaches from z -2.5 to 0.5 and 1.7 to either side.
    /// </summary>
    public static SceneObject Build() => new SceneObject("Notice board")
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            new BoxCollider { center = new(0, 1, -1), size = new(3.4f, 2, 3), isTrigger = true }, new BoardReader(),
        },
        Children = { Solid("Frame", Frame(), new(Width + 0.3f, 2.4f, 0.16f)), Notice.Build(Unit).At(0, 1.55f, -0.09f) },
    };

    static Mesh Frame() => Shapes.Combine(
        Shapes.Block(Width + 0.14f, Height + 0.14f, 0.1f, 0.03f).Moved(0, 1.55f, 0.02f).Tinted(Palette.DarkWood),
        Shapes.Wedge(Width + 0.5f, 0.22f, 0.5f).Moved(0, 2.4f, 0).Tinted(Palette.Terracotta),
        Shapes.Block(0.12f, 2.3f, 0.12f, 0.02f).Standing().Moved(-Width / 2, 0, 0.06f).Tinted(Palette.Bark),
        Shapes.Block(0.12f, 2.3f, 0.12f, 0.02f).Standing().Moved(Width / 2, 0, 0.06f).Tinted(Palette.Bark));
}
