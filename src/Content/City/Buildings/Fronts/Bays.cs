/*
 * Keeps the catalogue of street-level bays and the shops put together from them. A bay is a number
 * and a painting action: Add stores the action under the next free number, and HouseFronts later
 * goes through All and runs each one with a brush at the corner that follows from that number.
 * Open makes a window and a door for a shop in one call. The fields fill one shared list while the
 * class is initialised, so their order in the text decides the numbers.
 */
using Content.Painting;
using static Content.City.Buildings.Fronts.BayPainting;

namespace Content.City.Buildings.Fronts;

/// <summary>Everything that stands at eye level along the streets.</summary>
static class Bays
{
    /// <summary>
    /// Has to stand above the bays: static fields are set from top to bottom, and Add would meet
    /// null if the list came later.
    /// </summary>
    static readonly List<Bay> all = [];

    /// <summary>
    /// Open adds the window before the door, so this shop holds bays 0 and 1, and Books holds 2 and
    /// 3.
    /// </summary>
    public static readonly Shop Bakery = Open(Palette.DarkWood, Goods.Bread, "Early Crust", "Oven & Sons", "Sugar Loaf",
        "Crumb & Daughter", "Morning Bun", "Warm Loaf", "Poppy Seed", "Rye & Shine");
    public static readonly Shop Books = Open(Palette.Violet.Darker(0.35f), Goods.Books, "Paper Lantern", "Last Page",
        "Dog-Ear Books", "Inkwell", "Fourth Shelf", "Plot Twist", "Quiet Corner",
        "Loose Leaf");
    public static readonly Shop Flowers = Open(Palette.Leaf.Darker(0.25f), Goods.Flowers, "Petal Post", "Wild Stem", "Bloom Room",
        "Daisy Chain", "Bee Line", "Fern & Frond", "Tulip Time", "Green Thumb");
    public static readonly Shop Clothes = Open(Palette.Rose.Darker(0.15f), Goods.Dresses, "Velvet Lane", "Mira Moda", "Hem & Haw",
        "Button Up", "Loose Thread", "Sunday Best", "Fine Stitch", "Linen Line");
    public static readonly Shop Grocer = Open(Palette.Yellow.Darker(0.14f), Goods.Fruit, "Corner Basket", "Green Crate",
        "Daily Pantry", "Ripe", "Market Hall", "Sweet Pea", "Full Larder", "Pick & Peel");
    public static readonly Shop Cafe = Open(Palette.Teal.Darker(0.25f), Goods.Cakes, "Café Lumen", "Slow Drip", "Three Spoons",
        "Blue Cup", "Bean There", "Second Sip", "Warm Mug", "Milk & Foam");
    public static readonly Shop Toys = Open(Palette.Red.Darker(0.1f), Goods.Toys, "Wind-Up", "Marble Run", "Jolly Top",
        "Tin Robot", "Kite House", "Paper Boat", "Little Drum", "Spinning Bear");
    public static readonly Shop Tools = Open(Palette.Blue.Darker(0.25f), Goods.Tools, "Bolt Brothers", "The Toolbox", "Nail It",
        "Brass & Oak", "The Hinge", "Spare Part", "Iron Nail", "Plumb Line");
    /// <summary>
    /// Neither this shop nor Armoury is in Shops, the list from which Signs takes shop names for
    /// its boards.
    /// </summary>
    public static readonly Shop Boards = Open(Palette.Orange, Goods.Boards, "Kerb & Wheel");
    public static readonly Shop Armoury = Open(Palette.Ink.Lighter(0.1f), Goods.Arms, "Old Quiver");

    public static readonly Bay StoneWindow = Add(brush => HouseWindow(brush, Palette.Plaster));
    public static readonly Bay StoneDoor = Add(brush => HouseDoor(brush, Palette.Plaster, Palette.Teal.Darker(0.2f)));
    public static readonly Bay StoneGate = Add(brush => Archway(brush, Palette.Plaster, Palette.DarkWood));
    public static readonly Bay PlainWindow = Add(brush => FlatWindow(brush, Palette.Sand.Lighter(0.25f)));
    public static readonly Bay GlassDoor = Add(brush => Entrance(brush, Palette.Sand.Lighter(0.25f)));
    public static readonly Bay Lobby = Add(brush => LobbyGlass(brush, false));
    public static readonly Bay LobbyDoor = Add(brush => LobbyGlass(brush, true));
    public static readonly Bay LoadingGate = Add(brush => RollingGate(brush, Palette.Brick, Palette.Steel));
    public static readonly Bay SteelDoor = Add(brush => YardDoor(brush, Palette.Brick));
    public static readonly Bay GarageGate = Add(brush => RollingGate(brush, Palette.Chalk.Darker(0.05f), Palette.Terracotta));
    public static readonly Bay ClubDoor = Add(NightDoor);

    /// <summary>
    /// Copying Clothes keeps its panel, its door bay and the very same awning mesh, as a copied
    /// record does not run its property initialisers again. It must stand below Clothes, whose
    /// value it reads here.
    /// </summary>
    public static readonly Shop Salon = Clothes with { Window = Add(brush => ShopWindow(brush, Clothes.Panel, Goods.Mirrors)),
        Names = ["Snip & Sing"] };

    /// <summary>Where on the bay the gate or the door is painted.</summary>
    public static readonly Opening GateFrame = new(0.3f, 3.7f, 0, 3.35f), SteelDoorFrame = new(0.5f, 1.8f, 0, 2.4f),
        HouseDoorFrame = new(0.9f, 3.1f, 0, 3.05f);

    /// <summary>For any street with shops.</summary>
    public static readonly Shop[] Shops = [Bakery, Books, Flowers, Clothes, Grocer, Cafe, Toys, Tools];

    public static IReadOnlyList<Bay> All => all;

    /// <summary>
    /// The number is the count before adding, so it is also the index in the list. The 32 bays fill
    /// the sheet down to pixel 2048, where the posters of Signs begin.
    /// </summary>
    static Bay Add(Action<Brush> paint)
    {
        all.Add(new(all.Count, paint));
        return all[^1];
    }

    static Shop Open(Color panel, Action<Brush> goods, params string[] names) =>
        new(panel, Add(brush => ShopWindow(brush, panel, goods)), Add(brush => ShopDoor(brush, panel)), names);
}
