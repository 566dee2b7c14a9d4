using static Content.Things.Crafting;

namespace Content.Places.Casino.Gaming;

/// <summary>A high stool, the same at bar, slot machines and tables. Whoever sits on it stands on its foot ring.</summary>
static class Stool
{
    public const float Height = 0.7f;

    /// <summary>Leg and seat. <see cref="Metal"/> belongs to it, but is gilded.</summary>
    public static Mesh Soft(Color color) => Shapes.Combine(
        Post(Palette.Iron, 0.035f, Height - 0.1f), Post(color, 0.2f, 0.1f, 0, Height - 0.1f, 0, 10, 0.18f));

    /// <summary>Foot, foot ring and the seat's rim. White, since the gilding brings the colour.</summary>
    public static Mesh Metal { get; } = Shapes.Combine(
        Post(Color.White, 0.22f, 0.03f, sides: 10), Post(Color.White, 0.17f, 0.02f, 0, 0.13f, 0, 8),
        Post(Color.White, 0.205f, 0.025f, 0, Height - 0.12f, 0, 10));
}
