/*
 * Composes a poster from a wig out of WildHair.All, a plain head with glasses and shoulders, a
 * coloured ground and four golden bars. The number passed to Build picks wig, skin and ground
 * together, and everything is merged into a single scenery mesh whose origin is the middle of the
 * picture.
 */
using Content.People;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Famous heads in golden frames. They hang on a wall behind them and look towards -z.</summary>
static class Posters
{
    static readonly Color[] grounds = [Palette.Teal, Palette.Red, Palette.Blue, Palette.Violet, Palette.Orange, Palette.Teal];

    /// <summary>
    /// Skins repeat after five and grounds after six, but the wig is not wrapped: number must be a
    /// valid index of WildHair.All. Number 7, for instance, takes wig 7, skin 2 and ground 1.
    /// </summary>
    public static SceneObject Build(int number)
    {
        var head = Shapes.Combine(
            WildHair.All[number],
            Shapes.Sphere(0.105f, 12).Scaled(0.84f, 1.15f, 0.9f).Moved(0, 0.11f, 0.012f).Tinted(Palette.Skins[number % 5]),
            Shapes.Block(0.3f, 0.12f, 0.14f, 0.05f).Moved(0, -0.12f, 0).Tinted(Palette.Chalk),
            Post(Palette.Skins[number % 5], 0.045f, 0.12f, 0, -0.1f, 0, 8),
            Faces.Glasses(Palette.Ink));
        // Half sunk into the picture, as a relief.
        return Scenery("Poster", Shapes.Combine(
            head.Turned(yaw: 180).Scaled(1.9f, 1.9f, 0.35f).Moved(0, -0.25f, -0.06f),
            Box(grounds[number % grounds.Length], 0.9f, 1.15f, 0.04f, 0, -0.575f, -0.02f),
            Box(Palette.Gold, 1, 0.06f, 0.08f, 0, 0.575f, -0.04f), Box(Palette.Gold, 1, 0.06f, 0.08f, 0, -0.635f, -0.04f),
            Box(Palette.Gold, 0.06f, 1.2f, 0.08f, -0.47f, -0.6f, -0.04f),
            Box(Palette.Gold, 0.06f, 1.2f, 0.08f, 0.47f, -0.6f, -0.04f)));
    }
}
