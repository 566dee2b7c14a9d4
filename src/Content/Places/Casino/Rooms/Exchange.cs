/*
 * Builds the cashier's booth against the right wall, with a counter, bars, a safe and two points
 * where chips are bought. The booth is laid out with the wall at z 0 and then turned by 90
 * degrees, so its -z side faces the hall. The visible parts are merged into one polished and one
 * gilded mesh, while each Window adds just the interaction.
 */
using Content.Places.Casino.Gaming;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>Cash for chips, behind gilded bars. Customers stand on the side of -z; the wall is at z 0.</summary>
static class Exchange
{
    /// <summary>
    /// Negative, because the counter stands in front of the wall. Depths are therefore written with
    /// -CounterZ, and CounterZ / 2 is the middle between wall and counter.
    /// </summary>
    public const float CounterZ = -1.9f;

    const float Length = 4.6f, Height = 1.1f;

    public static readonly Vector3 Place = new(Shell.Side - 0.4f, 0, SlotHall.Bay(0) - 1.2f);

    /// <summary>
    /// The collider runs from z -2.3 to the wall and closes the booth, so customers stay outside.
    /// Each group of ten bars spans 9 * 0.14 = 1.26 m, mirrored about the middle, and rises from
    /// the counter at 1.1 to the beam at 2.7.
    /// </summary>
    public static SceneObject Build() => new SceneObject("Exchange")
    {
        Components =
        {
            Decor.Polished(Shapes.Combine(
                Box(Decor.Walnut, Length, Height - 0.06f, 0.5f, 0, 0, CounterZ),
                Box(Decor.Ivory, Length + 0.15f, 0.06f, 0.75f, 0, Height - 0.06f, CounterZ),
                Box(Decor.Walnut, 0.2f, 3.1f, -CounterZ + 0.25f, -Length / 2, 0, CounterZ / 2),
                Box(Decor.Walnut, 0.2f, 3.1f, -CounterZ + 0.25f, Length / 2, 0, CounterZ / 2),
                Box(Decor.Walnut, Length + 0.2f, 0.5f, 0.5f, 0, 2.7f, CounterZ), Safe(),
                Chips.Piles(4, 30, 1.4f, 0.2f).Moved(1.1f, Height, CounterZ + 0.1f))),
            Decor.Gilded(Shapes.Combine(
                Shapes.Cylinder(0.014f, 1.6f, 5).Standing().Moved(-2.1f, Height, CounterZ).Row(10, 0.14f),
                Shapes.Cylinder(0.014f, 1.6f, 5).Standing().Moved(0.84f, Height, CounterZ).Row(10, 0.14f),
                Box(Color.White, Length, 0.05f, 0.06f, 0, 2.64f, CounterZ),
                Box(Color.White, Length, 0.04f, 0.52f, 0, 0.3f, CounterZ),
                Box(Color.White, 0.06f, 1.6f, 0.06f, -0.72f, Height, CounterZ),
                Box(Color.White, 0.06f, 1.6f, 0.06f, 0.72f, Height, CounterZ),
                Shapes.Cylinder(0.28f, 0.06f, 16).Turned(pitch: 90).Moved(-1.2f, 1.35f, -0.62f))),
            Signs.Show("EXCHANGE", 0.46f, 0, 2.72f, CounterZ - 0.26f),
            new BoxCollider { center = new(0, 1.5f, CounterZ / 2 - 0.2f), size = new(Length + 0.2f, 3, -CounterZ + 0.4f) },
        },
        Children = { Window(CurrencyType.RouletteMoney, 11118, -1.4f), Window(CurrencyType.BlackJackMoney, 11119, 1.4f) },
    }.At(Place, yaw: 90);

    /// <summary>
    /// Has no mesh of its own. It stands at z -2.5, 0.2 in front of the booth's collider, where a
    /// customer can get to it.
    /// </summary>
    static SceneObject Window(CurrencyType chips, int name, float x) => new SceneObject($"Window for {chips}")
    {
        Components = { new ExchangeCounter { chips = chips, captionID = name, icon = Ui.UiKit.Icon("Coin"), interactionDistance = 2 } },
    }.At(x, 0, CounterZ - 0.6f);

    /// <summary>
    /// The round handle is gilded and so belongs to the other mesh in Build, at z -0.62 just before
    /// this door. Move them together.
    /// </summary>
    static Mesh Safe() => Shapes.Combine(
        Shapes.Block(1.5f, 1.9f, 0.6f, 0.04f).Standing().Moved(-1.2f, 0.3f, -0.3f).Tinted(Palette.Iron),
        Shapes.Block(1.25f, 1.6f, 0.06f, 0.02f).Standing().Moved(-1.2f, 0.45f, -0.6f).Tinted(Palette.Steel));
}
