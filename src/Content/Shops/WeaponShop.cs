using App.Shop.GunSlider;
using App.Shop.Slider;
using Content.City.Buildings.Purposes;
using Content.City.Plan;
using Content.City.Props.Street;
using Content.People;
using Content.Things;
using Content.Weapons;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Shops;

/// <summary>A wall with everything that hurts or protects, behind a counter.</summary>
static class WeaponShop
{
    const int Columns = 8;
    const float Column = 1.4f, LowRow = 1.25f, HighRow = 2.38f;

    /// <summary>Metres from the wall to the counter; the eye of whoever chooses stands between the two.</summary>
    const float CounterAway = 2.1f;

    public static SceneObject Build()
    {
        var lot = Premises.Of(PlaceKind.WeaponShop).First();
        var back = SalesRoom.BackOf(lot.Forecourt);
        var wall = Wall().At(0, 0, back);
        return new SceneObject("Weapon shop")
        {
            Children =
            {
                wall, Counter().At(0, 0, back - CounterAway),
                new SceneObject("Clerk") { Children = { Seats.Vendor(0, 0) } }.At(5.9f, 0, back - 1, 180),
                Premises.Counter("Before the counter", new(8, 2.5f, 3.4f),
                    new ShoppingZone { sliderControl = wall.Find<GunSliderControl>() })
                    .At(0, 0, back - CounterAway - 2.1f),
            },
        }.In(lot);
    }

    static SceneObject Wall()
    {
        SceneObject[] goods =
        [
            Gun(GunType.Pistol, 300, 48, 60), Gun(GunType.Revolver, 900, 30, 90), Gun(GunType.Cq16, 2600, 90, 140),
            Gun(GunType.Qk47, 3400, 90, 160),
            Gun(GunType.Carbine, 4200, 72, 180), Gun(GunType.Shotgun, 1800, 32, 120), Gun(GunType.Flamethrower, 7500, 100, 300),
            Gun(GunType.Rpg, 9500, 5, 600),
            Gun(GunType.DoubleKnives, 350), Gun(GunType.DoubleKatana, 2400), Gun(GunType.Chainsaw, 1500),
            Gun(GunType.Minigun, 15000, 400, 450),
            Thrown(GunType.Grenade, 200), Thrown(GunType.Molotov, 240), Rockets(), Armour(),
        ];
        var wall = new SceneObject("Wall")
        {
            Components =
            {
                new MeshRenderer { mesh = frame, isStatic = true },
                new MeshRenderer { mesh = panels, material = Premises.Lit, isStatic = true },
                new GunSliderControl { cameraOffset = new(0, 0, 1.3f) },
            },
        };
        for (var place = 0; place < goods.Length; place++)
            wall.Children.Add(new SceneObject("Hook") { Children = { goods[place] } }
                .At((place % Columns - (Columns - 1) / 2f) * Column, place < Columns ? HighRow : LowRow, -0.2f));
        return wall;
    }

    /// <param name="ammo">Rounds that come with each further purchase.</param>
    static SceneObject Gun(GunType type, int price, int ammo = 0, int ammoPrice = 0) => Good(type,
        Lying(Templates.weaponLauncherPrefabs.First(template => template.Find<IWeapon>()!.GetGunType() == type)),
        new GunShopItem { gunType = type, price = price, ammo = ammo, upgradePrices = ammoPrice > 0 ? [ammoPrice] : [] });

    /// <summary>Three at a time. Everybody can throw.</summary>
    static SceneObject Thrown(GunType type, int price)
    {
        var one = Templates.grenadePrefabs.First(grenade => grenade.gunType == type).Object;
        return Good(type, Three(new(0.17f, 0, 0), () => Showpieces.Of(one)),
            new GunShopItem { gunType = type, price = price, ammo = 3, upgradePrices = [price] });
    }

    static SceneObject Rockets() =>
        Good(GunType.StickyRocket, Three(new(0, 0.11f, 0), () => Showpieces.Of(StickyRockets.Rocket.Object).At(default, 90)),
        new StickyRocketShopItem { price = 450, count = 3, upgradePrices = [450] });

    static SceneObject Armour()
    {
        var vest = new SceneObject("Vest")
        {
            Components = { new MeshRenderer { mesh = HeroSuit.Vest(Palette.Blue.Darker(0.3f), Palette.Steel) } }
        };
        return Shown(vest.At(default, 180).Centred(), new GunShopItem { isArmor = true, price = 800 }, 310004);
    }

    static GunPrefabsAsset Templates => Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!;

    static SceneObject Good(GunType type, SceneObject shown, AbstractShopItem item) =>
        Shown(shown, item, SettingsManager.WeaponSettings.FindWeaponSettingsItemByGunType(type)!.nameID);

    /// <summary>Above the middle of the picture, where the screen leaves room.</summary>
    static SceneObject Shown(SceneObject shown, AbstractShopItem item, int nameID) => new(shown.Name)
    {
        Transform = { LocalPosition = new(0, 0.08f, 0) },
        Components = { item, new LocalizationShopItems { textID = nameID }, new FocusedGunShopItem { focusOffset = new(0, 0, 0.35f) } },
        Children = { shown },
    };

    /// <summary>Its side to the room.</summary>
    static SceneObject Lying(SceneObject template) => Showpieces.Of(template).At(default, 90).Within(Column - 0.3f);

    /// <param name="step">From one to the next.</param>
    static SceneObject Three(Vector3 step, Func<SceneObject> one)
    {
        var three = new SceneObject("Three") { Transform = { LocalScale = new(1.5f) } };
        for (var place = -1; place <= 1; place++)
        {
            var thing = one();
            thing.Transform.LocalPosition = step * place;
            three.Children.Add(thing);
        }
        return three;
    }

    static SceneObject Counter() => Solid("Counter", counter, new(9, 1.05f, 0.7f));

    static readonly Mesh counter = Shapes.Combine(
        Box(Palette.DarkWood, 9, 0.95f, 0.6f), Box(Palette.Wood.Lighter(0.1f), 9.2f, 0.1f, 0.75f, 0, 0.95f),
        Box(Palette.Ink, 9, 0.1f, 0.62f));

    static readonly Mesh frame = Box(Palette.DarkWood, Columns * Column + 0.4f, 2.4f, 0.08f, 0, 0.6f, -0.05f);

    /// <summary>Lit from behind, so that dark steel stands out against it.</summary>
    static readonly Mesh panels = Shapes.Combine(
        Box(Palette.Butter.Lighter(0.45f), Columns * Column + 0.1f, 1.06f, 0.1f, 0, 0.7f, -0.06f),
        Box(Palette.Butter.Lighter(0.45f), Columns * Column + 0.1f, 1.06f, 0.1f, 0, 1.84f, -0.06f));
}
