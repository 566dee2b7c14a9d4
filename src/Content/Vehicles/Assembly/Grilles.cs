using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;

namespace Content.Vehicles.Assembly;

/// <summary>What a car shows between its headlamps; one knows it by that.</summary>
static class Grilles
{
    /// <summary>A dark slot with a badge.</summary>
    public static Mesh Slot(CarShape shape) => Shapes.Combine(Opening(shape, 0.09f), Badge(shape, 0.075f));

    /// <summary>Upright bars of chrome in a frame.</summary>
    public static Mesh Bars(CarShape shape)
    {
        var (half, top) = (Half(shape), Top(shape));
        var bars = Shapes.Box(0.014f, 0.13f, 0.016f).Row(9, half / 5).Moved(-half * 0.8f, top - 0.065f, shape.Nose + 0.075f);
        var frame = Shapes.Block(half * 2 - 0.02f, 0.022f, 0.03f, 0.008f).Moved(0, top, shape.Nose + 0.065f);
        return Shapes.Combine(Opening(shape, 0.13f), bars.Tinted(Palette.Chrome.color), frame.Tinted(Palette.Chrome.color));
    }

    /// <summary>Nothing but the badge.</summary>
    public static Mesh Smooth(CarShape shape) => Badge(shape, 0.06f);

    /// <summary>A ram before the slot, to push others off the road.</summary>
    public static Mesh Ram(CarShape shape)
    {
        var (z, low, high) = (shape.Nose + 0.16f, shape.Sill + 0.1f, Top(shape) + 0.02f);
        return Shapes.Combine(Slot(shape),
            Beam(Palette.Ink, new(0.3f, low, z), new(0.3f, high, z), 0.05f).OnBothSides(),
            Beam(Palette.Ink, new(-0.48f, high - 0.04f, z), new(0.48f, high - 0.04f, z), 0.05f),
            Beam(Palette.Ink, new(-0.48f, (low + high) / 2 + 0.04f, z), new(0.48f, (low + high) / 2 + 0.04f, z), 0.05f));
    }

    static float Top(CarShape shape) => shape.Belt.At(shape.Nose) - 0.035f;

    static float Half(CarShape shape) => shape.Side.At(shape.Nose) - 0.39f;

    static Mesh Opening(CarShape shape, float height) =>
        shape.OnFace(isFront: true, -Half(shape), Half(shape), Top(shape) - height, Top(shape), 0.008f).Tinted(Palette.Ink);

    static Mesh Badge(CarShape shape, float below) =>
        Shapes.Block(0.1f, 0.045f, 0.03f, 0.01f).Moved(0, Top(shape) - below + 0.025f, shape.Nose + 0.062f).Tinted(Palette.Chrome.color);
}
