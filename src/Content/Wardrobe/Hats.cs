/*
 * Defines hats, each as a method whose attribute holds the id and kind while its body chooses
 * shape and colours. Caps, beanies and brimmed hats come from Extras; only the top hats are shaped
 * here, by one shared method.
 */
using Content.People;

namespace Content.Wardrobe;

/// <summary>What the hat shelf of every shop holds.</summary>
static class Hats
{
    [Wearable("cap", ClothesKind.Hat)]
    static Piece Cap() => Extras.Cap(Palette.Orange);

    [Wearable("blueCap", ClothesKind.Hat)]
    static Piece BlueCap() => Extras.Cap(Palette.Blue);

    [Wearable("beanie", ClothesKind.Hat)]
    static Piece Beanie() => Extras.Beanie(Palette.Slate);

    [Wearable("redBeanie", ClothesKind.Hat)]
    static Piece RedBeanie() => Extras.Beanie(Palette.Red);

    [Wearable("strawHat", ClothesKind.Hat)]
    static Piece StrawHat() => Extras.SunHat(Palette.Sand, Palette.Red);

    [Wearable("fedora", ClothesKind.Hat)]
    static Piece Fedora() => Extras.SunHat(Palette.Slate, Palette.Ink);

    [Wearable("topHat", ClothesKind.Hat)]
    static Piece TopHat() => Top(Palette.Ink, Palette.Red);

    [Wearable("goldenTopHat", ClothesKind.Hat)]
    static Piece GoldenTopHat() => Top(Palette.Gold, Palette.Violet);

    /// <summary>It can be folded.</summary>
    static Piece Top(Color color, Color band) => new("Top hat", Skin.Crown, (into, _) =>
    {
        // Without headroom the hat is 0.27 high instead of 0.375. Keep the lower figure above
        // 0.23, the height of the ring before it, or the wall would fold back into itself.
        var (head, height) = (Faces.Skull.At(0.17f), into.Shows(Skin.Headroom) ? 0.375f : 0.27f);
        // Brim, crown and band are separate tubes. The band is grown by about 0.021 against the
        // crown's 0.016, so it lies outside and stays visible.
        into.Tube(Chain.Head, color, head.Grown(0.058f) with { Y = 0.166f }, head.Grown(0.06f) with { Y = 0.176f },
            head.Grown(0.02f) with { Y = 0.178f })
            .Tube(Chain.Head, color, head.Grown(0.016f) with { Y = 0.165f }, head.Grown(0.014f) with { Y = 0.23f },
                head.Grown(0.026f) with { Y = height }, head.Grown(0.02f) with { Y = height + 0.007f })
            .Tube(Chain.Head, band, head.Grown(0.021f) with { Y = 0.176f }, head.Grown(0.02f) with { Y = 0.212f });
    });
}
