/*
 * Builds the table with its legs, rails and collider, and sets the wheel on it as a child. Its
 * size comes from RouletteCloth, so the plane under the print fits the picture. The meshes are
 * made once and shared by the tables that Build returns. Places are counted from the middle of the
 * table, at floor level.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Casino.Gaming;

/// <summary>The players stand on the side of -z, the croupier on the other.</summary>
static class RouletteTable
{
    /// <summary>
    /// The bowl reaches 0.47 from its middle, so on the right it ends at x -0.46, just before the
    /// zeros, which begin at -0.425. Moving the wheel or the bets means checking this gap.
    /// </summary>
    public const float Height = 0.9f, WheelX = -0.93f, WheelZ = 0.05f;

    const float Width = RouletteCloth.Width, Depth = RouletteCloth.Depth;

    public static SceneObject Build() => new("Roulette table")
    {
        Components =
        {
            new MeshRenderer { mesh = cloth, material = RouletteCloth.Material, isStatic = true, castsShadow = false },
            Decor.Polished(body), Decor.Gilded(trim),
            new BoxCollider { center = new(0, Height / 2, 0), size = new(Width + 0.2f, Height, Depth + 0.2f) },
        },
        Children = { RouletteWheel.Build().At(WheelX, Height + 0.005f, WheelZ) },
    };

    static readonly Mesh cloth = Shapes.Plane(Width, Depth).Moved(0, Height, 0);

    /// <summary>
    /// The long rails are 0.28 longer than the cloth and so close the corners; the short ones fit
    /// between them. The wooden top ends 1 cm below the cloth, which keeps the two surfaces from
    /// flickering through each other.
    /// </summary>
    static readonly Mesh body = Shapes.Combine(
        Rail(Width + 0.28f).Moved(0, 0, -Depth / 2 - 0.06f), Rail(Width + 0.28f).Moved(0, 0, Depth / 2 + 0.06f),
        Rail(Depth).Turned(yaw: 90).Moved(-Width / 2 - 0.06f, 0, 0), Rail(Depth).Turned(yaw: 90).Moved(Width / 2 + 0.06f, 0, 0),
        Box(Decor.Walnut, Width, 0.16f, Depth, 0, Height - 0.17f), Leg(-0.9f), Leg(0.9f));

    static readonly Mesh trim = Shapes.Combine(
        Box(Color.White, Width + 0.1f, 0.03f, Depth + 0.1f, 0, Height - 0.19f),
        Box(Color.White, 0.62f, 0.05f, 0.95f, -0.9f, 0.06f), Box(Color.White, 0.62f, 0.05f, 0.95f, 0.9f, 0.06f));

    /// <summary>Padded leather to lean on.</summary>
    public static Mesh Rail(float length) =>
        Shapes.Block(length, 0.09f, 0.14f, 0.035f).Moved(0, Height + 0.005f, 0).Tinted(Decor.Wine.Lighter(0.05f));

    static Mesh Leg(float x) => Shapes.Combine(
        Box(Decor.Walnut.Darker(0.2f), 0.5f, Height - 0.17f, 0.8f, x), Box(Decor.Walnut.Darker(0.3f), 0.66f, 0.06f, 1, x));
}
