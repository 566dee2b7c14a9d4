/*
 * Provides the templates of what a box can hold: money, chips, armour, weapons, vehicles and a
 * worthless boot. Each template pairs a collectable item, which says what the player gets, with a
 * look taken from a pickup, a weapon, a vehicle or a mesh made here. Cash, Gun and Vehicle fill in
 * the item and find the look, and all of them end in Thing, which tags the object, fits the look
 * to a size and lets it float.
 */
using Content.Things;
using Content.Vehicles.Assembly;
using static Content.Things.Crafting;

namespace Content.Loot;

/// <summary>What can come out of a box: each floats and turns, all of them about as large.</summary>
static class LootThings
{
    /// <summary>Metres of the longest side.</summary>
    const float Size = 1.05f;

    [Template("Loot/Money")]
    static SceneObject Money() => Cash(new CollectableLootItemMoney(), CurrencyType.GameMoney, Pickup("Money"));

    /// <summary>
    /// Chips of both games share one shape and differ in colour; the item and the currency have to
    /// name the same game.
    /// </summary>
    [Template("Loot/RouletteMoney")]
    static SceneObject RouletteChips() => Cash(new CollectableLootItemRouletteMoney(), CurrencyType.RouletteMoney, Chips(Palette.Red));

    [Template("Loot/BlackJackMoney")]
    static SceneObject BlackJackChips() => Cash(new CollectableLootItemBlackJackMoney(), CurrencyType.BlackJackMoney, Chips(Palette.Blue));

    [Template("Loot/Armor")]
    static SceneObject Armour() => Thing(new CollectableLootItemArmor(), Pickup("Armor"), 0.8f);

    /// <summary>Somebody's old boot.</summary>
    [Template("Loot/Nothing")]
    static SceneObject Nothing() =>
        Thing(new CollectableLootItemEmpty(), new("Boot") { Components = { new MeshRenderer { mesh = boot } } }, 0.7f);

    /// <summary>
    /// The numbers are the rounds that come with the gun: first the ammo, then the reserve.
    /// </summary>
    [Template("Loot/Pistol")]
    static SceneObject Pistol() => Gun(GunType.Pistol, 12, 36);

    [Template("Loot/Revolver")]
    static SceneObject Revolver() => Gun(GunType.Revolver, 6, 30);

    [Template("Loot/Shotgun")]
    static SceneObject Shotgun() => Gun(GunType.Shotgun, 8, 24);

    [Template("Loot/Qk47")]
    static SceneObject Rifle() => Gun(GunType.Qk47, 30, 120);

    [Template("Loot/Rpg")]
    static SceneObject RocketLauncher() => Gun(GunType.Rpg, 1, 6);

    [Template("Loot/Minigun")]
    static SceneObject Minigun() => Gun(GunType.Minigun, 200, 400);

    [Template("Loot/SnowGun")]
    static SceneObject SnowGun() => Gun(GunType.SnowGun, 20, 60);

    /// <summary>
    /// Blades need no rounds, so both numbers are 0.
    /// </summary>
    [Template("Loot/DoubleKatana")]
    static SceneObject Katanas() => Gun(GunType.DoubleKatana, 0, 0);

    /// <summary>
    /// A plain vehicle takes its look from the path that PlainVehicleAttribute gives for the id,
    /// the others from the Vehicles folder.
    /// </summary>
    [Template("Loot/hatchback")]
    static SceneObject Hatchback() => Vehicle(new CollectableLootItemCar(), "hatchback", isPlain: true);

    [Template("Loot/sportsCar")]
    static SceneObject SportsCar() => Vehicle(new CollectableLootItemCar(), "sportsCar", isPlain: true);

    [Template("Loot/motorbike")]
    static SceneObject Motorbike() => Vehicle(new CollectableLootItemMotorbike(), "motorbike", isPlain: true);

    [Template("Loot/longboard")]
    static SceneObject Longboard() => Vehicle(new CollectableLootItemSkateboard(), "longboard");

    [Template("Loot/trickboard")]
    static SceneObject TrickBoard() => Vehicle(new CollectableLootItemSkateboard(), "trickboard");

    [Template("Loot/propellerPlane")]
    static SceneObject Plane() => Vehicle(new CollectableLootItemAirplane(), "propellerPlane");

    [Template("Loot/tank")]
    static SceneObject Tank() => Vehicle(new CollectableLootItemTank(), "tank");

    [Template("Loot/mech")]
    static SceneObject Mech() => Vehicle(new CollectableLootItemMech(), "mech");

    /// <summary>
    /// Sets only which currency it is; an amount isn't given here.
    /// </summary>
    static SceneObject Cash(CollectableLootItemCurrencyBase item, CurrencyType currency, SceneObject look)
    {
        item.rewardBaseData.currencyType = currency;
        return Thing(item, look, 0.75f);
    }

    static SceneObject Gun(GunType type, int ammo, int reserve)
    {
        var templates = Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!.weaponLauncherPrefabs;
        // Takes the first launcher of that type. First throws if the settings have none, so a new
        // gun has to be in GunPrefabs before it gets a template here.
        var look = Showpieces.Of(templates.First(template => template.Find<IWeapon>()!.GetGunType() == type)).At(default, 90);
        return Thing(new CollectableLootItemWeapon { gunLoad = new(type, ammo, reserve) }, look, Size);
    }

    /// <summary>
    /// The id serves twice, as the vehicle that the item names and as the key to its look, so the
    /// two can't drift apart. Vehicles are shown a quarter larger than guns: 1.05 * 1.25 = 1.31
    /// metres.
    /// </summary>
    static SceneObject Vehicle(CollectableLootItemVehicleIDBase item, string id, bool isPlain = false)
    {
        item.settingVehicleID = id;
        var template = Resources.Load<SceneObject>(isPlain ? PlainVehicleAttribute.PathOf(id) : $"Vehicles/{id}")!;
        return Thing(item, Showpieces.Painted(template), Size * 1.25f);
    }

    /// <summary>
    /// The item and the tag sit on the outer object, while only the inner one floats and turns. The
    /// name comes from the item's category.
    /// </summary>
    static SceneObject Thing(CollectableLootItem item, SceneObject look, float size) => new(item.Category.ToString())
    {
        Tag = Tags.CollectableLootItem,
        Components = { item },
        Children =
        {
            new SceneObject("Floating")
            {
                // At 40 degrees a second a full turn takes 9 seconds.
                Components = { new Bobbing { height = 0.05f, degreesPerSecond = 40, secondsPerWave = 2.4f } },
                Children = { look.Fitted(size) },
            },
        },
    };

    /// <summary>
    /// Takes only the child named "Look" and leaves the rest of the pickup behind. A pickup without
    /// such a child makes First throw.
    /// </summary>
    static SceneObject Pickup(string name) =>
        Showpieces.Of(Resources.Load<SceneObject>($"Pickups/{name}")!.Children.First(part => part.Name == "Look")).At(default);

    /// <summary>Three piles.</summary>
    static SceneObject Chips(Color color) => new("Chips")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Shapes.Combine(Pile(color, 7, -0.22f, 0), Pile(Palette.Chalk, 5, 0.22f, 0), Pile(color.Darker(0.3f), 4, 0, -0.36f))
            }
        },
    };

    /// <summary>
    /// Chips lie 0.06 apart in height, and every second one is lighter and shifted by 0.015, so
    /// that single chips can be told apart. In the pile at x = -0.22, chip 3 lies at x = -0.205 and
    /// y = 0.18.
    /// </summary>
    static Mesh Pile(Color color, int count, float x, float z) => Shapes.Combine(
        [.. Enumerable.Range(0, count).Select(chip => Shapes.Cylinder(0.2f, 0.05f, 14)
            .Moved(x + chip % 2 * 0.015f, chip * 0.06f, z).Tinted(chip % 2 == 0 ? color : color.Lighter(0.35f)))]);

    /// <summary>
    /// Leg, foot, sole and lining in one mesh, built once and shared by all boots. Sole and lining
    /// are slightly wider than the leather beside them, so that their edges show.
    /// </summary>
    static readonly Mesh boot = Shapes.Combine(
        Shapes.Block(0.24f, 0.5f, 0.26f, 0.05f).Moved(0, 0.35f, 0.08f).Tinted(Palette.Terracotta.Darker(0.4f)),
        Shapes.Block(0.25f, 0.2f, 0.56f, 0.07f).Moved(0, 0.12f, -0.08f).Tinted(Palette.Terracotta.Darker(0.45f)),
        Box(Palette.Ink, 0.27f, 0.05f, 0.6f, 0, -0.02f, -0.08f), Box(Palette.Haze, 0.26f, 0.06f, 0.28f, 0, 0.56f, 0.08f));
}
