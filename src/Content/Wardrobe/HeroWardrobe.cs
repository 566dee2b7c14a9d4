/*
 * Holds the clothes that heroes share and hangs them, already cut to a body, on a hero. The static
 * arrays describe the clothes, and the definitions below them list outfit ids that decide when
 * shirts, trousers and vests go with an outfit. Fill turns the arrays into objects, wearing the
 * first of each kind except packs, which begin unworn. Scarves go to the chest bone and hooks for
 * shop goods to the head. Vests are made separately, for the caller to attach.
 */
using Content.People;
using static Content.Places.Casino.Company.EveningWear;

namespace Content.Wardrobe;

/// <summary>
/// What all ordinary heroes can wear: plain things for little money, for the harbour, for the street and for the evening, and bold ones for
/// much. Of every kind the first one is the hero's own.
/// </summary>
static class HeroWardrobe
{
    /// <summary>
    /// Stands for wearing no outfit. It is a real entry among the outfits, without pieces, because
    /// shirts and trousers name its id as the condition for being seen.
    /// </summary>
    public const string NoOutfit = "noOutfit";

    /// <summary>Damage that a vest takes for any hero.</summary>
    public const float VestCapacity = 600;

    static readonly Color denim = Color.Hex(0x2F4E78), khaki = Color.Hex(0xB79F74), crimson = Color.Hex(0xB9243A),
        ice = Color.Hex(0xDFF3FF);

    /// <summary>
    /// The order counts: Fill wears index 0, so the free shirt has to stay in front. The same holds
    /// for trousers, outfits and wrists.
    /// </summary>
    static readonly Cloth[] shirts =
    [
        Shirt("plainShirt", 0, Tops.TShirt(Palette.Chalk)), Shirt("blackShirt", 40, Tops.TShirt(Palette.Ink)),
        Shirt("sailorShirt", 90, Tops.Jersey(Palette.Chalk, denim)), Shirt("redSailorShirt", 90, Tops.Jersey(Palette.Chalk, Palette.Red)),
        Shirt("hoodie", 160, Tops.Hoodie(Palette.Slate)), Shirt("yellowHoodie", 160, Tops.Hoodie(Palette.Yellow)),
        Shirt("jacket", 420, Tops.Jacket(Palette.Slate.Darker(0.2f), Palette.Chalk)),
        Shirt("goldenJacket", 2500, Tops.Jacket(Palette.Gold, Palette.Ink)),
    ];

    /// <summary>
    /// Shoes belong to the trousers, so a change of trousers changes them too. Each entry needs
    /// both pieces.
    /// </summary>
    static readonly Cloth[] trousers =
    [
        Trousers("jeans", 0, Bottoms.Jeans(denim), Shoes.Sneakers(Palette.Chalk, Palette.Red)),
        Trousers("blackJeans", 60, Bottoms.Jeans(Palette.Ink), Shoes.Boots(Palette.DarkWood)),
        Trousers("sailorShorts", 80, Bottoms.Shorts(Palette.Chalk), Shoes.Sneakers(denim, Palette.Chalk)),
        Trousers("khakiShorts", 80, Bottoms.Shorts(khaki), Shoes.Sneakers(Palette.Orange, Palette.Chalk)),
        Trousers("joggers", 150, Bottoms.Joggers(Palette.Slate, Palette.Chalk), Shoes.Sneakers(Palette.Chalk, Palette.Ink)),
        Trousers("yellowJoggers", 150, Bottoms.Joggers(Palette.Ink, Palette.Yellow), Shoes.Sneakers(Palette.Yellow, Palette.Ink)),
        Trousers("suitTrousers", 380, Bottoms.Trousers(Palette.Slate.Darker(0.2f)), Shoes.Flats(Palette.Ink)),
        Trousers("goldenTrousers", 2200, Bottoms.Trousers(Palette.Gold), Shoes.Flats(Palette.Chalk)),
    ];

    /// <summary>Of the hero who has katanas.</summary>
    public static readonly Cloth SwordSuit = Outfit("swordSuit", 0, Wardrobe.SwordSuit.Whole);

    /// <summary>
    /// The suit comes before the empty outfit, so a hero without an outfit of his own starts in the
    /// suit, with shirt and trousers covered.
    /// </summary>
    static readonly Cloth[] outfits =
    [
        Outfit("kiteSuit", 0, HeroSuit.Whole(Dye.Any, HeroSuit.Sign)), Outfit(NoOutfit, 0),
        Outfit("crimsonKiteSuit", 900, HeroSuit.Whole(crimson, ice)),
        Outfit("racingSuit", 1200, Suits.Racing(Palette.Orange, Palette.Slate)),
        Outfit("blueRacingSuit", 1200, Suits.Racing(Palette.Blue, Palette.Yellow)),
        Outfit("dinnerSuit", 2400, Tuxedo(Palette.Ink, Palette.Ink, Palette.Red)),
        Outfit("whiteDinnerSuit", 2800, Tuxedo(Palette.Chalk, Palette.Ink, Palette.Ink)),
        Outfit("spaceSuit", 6000, Suits.Space(Palette.Chalk, Palette.Orange)),
        Outfit("violetSpaceSuit", 7500, Suits.Space(Palette.Violet, Palette.Sea)),
    ];

    /// <summary>
    /// No pack is free and there is no empty entry, as none is put on at the start.
    /// </summary>
    static readonly Cloth[] packs =
    [
        Pack("daypack", 70, Packs.Daypack(Palette.Red)), Pack("tealDaypack", 70, Packs.Daypack(Palette.Teal)),
        Pack("rucksack", 240, Packs.Rucksack(Palette.Pine, Palette.Sand)), Pack("sandRucksack", 240, Packs.Rucksack(khaki, Palette.Brick)),
        Pack("guitarCase", 650, Packs.GuitarCase(Palette.Ink, Palette.Yellow)),
        Pack("redGuitarCase", 650, Packs.GuitarCase(Palette.Brick, Palette.Mint)),
        Pack("rocketPack", 3000, Packs.RocketPack(Palette.Steel, Palette.Red)),
        Pack("goldenRocketPack", 5500, Packs.RocketPack(Palette.Gold, Palette.Violet)),
    ];

    /// <summary>
    /// The first entry has no pieces: bare wrists are a choice like any other, and the one that is
    /// worn at the start.
    /// </summary>
    static readonly Cloth[] wrists =
    [
        new("bareWrists", ClothesKind.Wrist, 0), new("sweatbands", ClothesKind.Wrist, 30, Jewels.Sweatbands(Palette.Red)),
        new("goldenWatch", ClothesKind.Wrist, 1800, Jewels.Watch(Palette.Gold)),
    ];

    static readonly DependencyItemDefinition nothing = new() { dependencyItemIDs = [NoOutfit] };
    /// <summary>
    /// Every outfit id but the empty one. Static fields are set from top to bottom, so SwordSuit
    /// and the outfits must stand above this line, or the spread would meet null. The sword suit is
    /// added by hand because it is not among the shared outfits; another hero's own outfit needs
    /// the same to count as covering.
    /// </summary>
    static readonly DependencyItemDefinition covering = Those([SwordSuit, .. outfits], outfit => outfit.Id != NoOutfit);
    /// <summary>
    /// Picks by the end of the id and ignores case, so both "dinnerSuit" and "whiteDinnerSuit"
    /// match. A new evening outfit needs an id with that ending to get the dark vest.
    /// </summary>
    static readonly DependencyItemDefinition formal =
        Those(outfits, outfit => outfit.Id.EndsWith("dinnerSuit", StringComparison.OrdinalIgnoreCase));
    /// <summary>
    /// The rest, so each id listed here or above belongs to exactly one vest. That includes the
    /// empty outfit: over shirt and trousers the blue vest is worn. It reads the formal list and
    /// must come after it.
    /// </summary>
    static readonly DependencyItemDefinition informal =
        Those([SwordSuit, .. outfits], outfit => !formal.dependencyItemIDs.Contains(outfit.Id));

    /// <summary>Hangs everything on a hero, and on his head the hooks for what comes from the shop's own catalogue.</summary>
    /// <param name="own">An outfit that nobody else has, and without a scarf.</param>
    public static void Fill(
        SceneObject hero, Physique body, Cloth[] haircuts, Cloth[] beards, Cloth? own = null, bool hasRoomForPacks = true)
    {
        // Indexed by HumanBone below, for the things that hang on a bone and not in the wardrobe.
        var bones = HumanSkeleton.BonesBelow(hero);
        // Shirts and trousers are made with Below, which keeps a seen and a covered variant; all
        // else is made with For. An own outfit is put in front of the shared ones, which moves the
        // suit to index 1 and so leaves it unworn. Without room for packs none are made.
        hero.Children.Add(new SceneObject("Wardrobe")
        {
            Children =
            {
                shirts.Select((cloth, i) => cloth.Below(nothing, covering, body, isWorn: i == 0)),
                trousers.Select((cloth, i) => cloth.Below(nothing, covering, body, isWorn: i == 0)),
                (own is null ? outfits : [own, .. outfits]).Select((cloth, i) => cloth.For(body, isWorn: i == 0)),
                haircuts.Select((cloth, i) => cloth.For(body, isWorn: i == 0)),
                beards.Select((cloth, i) => cloth.For(body, isWorn: i == 0)), wrists.Select((cloth, i) => cloth.For(body, isWorn: i == 0)),
                hasRoomForPacks ? packs.Select(cloth => cloth.For(body)) : [],
            },
        });
        // Exactly one of the three is worn: the kite scarf when there is no own outfit, otherwise
        // the empty one.
        bones[(int)HumanBone.Chest].Children.Add(
        [
            Scarf("kiteScarf", 0, body, HeroSuit.Sign, HeroSuit.Band, isWorn: own is null),
            Scarf("crimsonScarf", 120, body, crimson, ice, isWorn: false),
            new Cloth("noScarf", ClothesKind.Scarf, 0).For(body, isWorn: own is not null),
        ]);
        bones[(int)HumanBone.Head].Children.Add(new SceneObject("Head hooks")
        {
            Components = { new ClothingHolderParent { clothesKinds = [ClothesKind.Hat, ClothesKind.Glasses, ClothesKind.Mask] } },
        });
    }

    /// <summary>One for the street, one for the evening. For the chest bone; worn while there is armour left.</summary>
    public static SceneObject[] Vests() =>
        [Vest(informal, Palette.Blue.Darker(0.3f), Palette.Steel), Vest(formal, Palette.Ink, Palette.Gold.Darker(0.25f))];

    /// <summary>
    /// Starts inactive, whatever the hero wears. Its condition is the list of outfit ids passed in,
    /// so the two vests differ in that and in colour only.
    /// </summary>
    static SceneObject Vest(DependencyItemDefinition with, Color cloth, Color metal) => new("Vest")
    {
        Active = false,
        Components =
        {
            new MeshRenderer { mesh = HeroSuit.Vest(cloth, metal) },
            new DependencyItem
            {
                itemType = DependencyItemType.Armor, clothesKind = ClothesKind.Armor, dependencyKind = ClothesKind.Outfit,
                dependencyItemDefinition = with,
            },
        },
    };

    /// <summary>Its loose ends hang down the back, where a backpack leaves them no room.</summary>
    static SceneObject Scarf(string id, int price, Physique body, Color cloth, Color band, bool isWorn)
    {
        // The garment gets both the ends and the part of the body they lie over, Skin.Back, which
        // is also what every pack is marked with.
        var (scarf, ends) =
            (new Cloth(id, ClothesKind.Scarf, price, HeroSuit.Scarf(cloth)).For(body, isWorn), HeroSuit.ScarfEnds(cloth, band));
        (scarf.Find<Garment>()!.looseEnds, scarf.Find<Garment>()!.looseOver) = (ends, (int)Skin.Back);
        // The ends are a child of the scarf, so they are hidden along with it when it is not worn.
        scarf.Children.Add(ends);
        return scarf;
    }

    /// <summary>
    /// Keeps ids only, in the order of the array; the clothes themselves are not referred to.
    /// </summary>
    static DependencyItemDefinition Those(Cloth[] clothes, Func<Cloth, bool> which) =>
        new() { dependencyItemIDs = [.. clothes.Where(which).Select(cloth => cloth.Id)] };

    static Cloth Shirt(string id, int price, Piece piece) => new(id, ClothesKind.Shirt, price, piece);

    static Cloth Trousers(string id, int price, Piece trousers, Piece shoes) => new(id, ClothesKind.Pants, price, trousers, shoes);

    static Cloth Outfit(string id, int price, params Piece[] pieces) => new(id, ClothesKind.Outfit, price, pieces);

    static Cloth Pack(string id, int price, Piece piece) => new(id, ClothesKind.Backpack, price, piece);
}
