/*
 * Furnishes the first lot of kind WeaponShop, either for trade (Build) or only to be looked at
 * (BuildForMenu). Both hang the same Wall before the same GunRoom, and only Build adds the
 * gunsmith, the threshold and the counter's zone. Wall collects the goods from Gun, Thrown,
 * Rockets and Armour, which all end in Shown, where a model gets its shop item and its text.
 * Models come from Templates, names from the weapon settings and prices from Economy.
 */
using App.Shop.GunSlider;
using App.Shop.Slider;
using Content.City.Buildings.Purposes;
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Money;
using Content.People;
using Content.Things;
using Content.Weapons;
using Cast = Content.Quests.Cast;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Shops;

/// <summary>A wall with everything that hurts or protects, behind a counter.</summary>
static class WeaponShop
{
    /// <summary>
    /// Sixteen goods fill two rows of eight. There is no third row: a seventeenth would get column
    /// 0 of the low row and hang inside the ninth.
    /// </summary>
    const int Columns = 8;

    /// <summary>Of the cards, above the middle of their weapons and of what hangs there by threes.</summary>
    const float CardHeight = 0.2f, HighCardHeight = 0.31f;

    /// <summary>
    /// Metres. Lying keeps guns 0.3 narrower than a column. The widths of the frame and the panels
    /// follow Column, but their heights are plain numbers and must be changed along with the rows.
    /// </summary>
    const float Column = 1.4f, LowRow = 1.25f, HighRow = 2.38f;

    /// <summary>
    /// Needs at least one lot of this kind, else First throws.
    /// </summary>
    public static SceneObject Build()
    {
        var lot = Premises.Of(PlaceKind.WeaponShop).First();
        var back = SalesRoom.BackOf(lot.Forecourt);
        // The threshold reaches from here to the back wall, centred between them. With a Forecourt
        // of 4 and a back of 10 it would start at 1, be 9 deep and have its middle at 5.5.
        var inFront = lot.Forecourt - 3;
        // Made before the rest, because the counter's zone is given the GunSliderControl that sits
        // on it.
        var wall = Wall().At(0, 0, back);
        return new SceneObject("Weapon shop")
        {
            Children =
            {
                wall, GunRoom.Build().At(0, 0, back),
                Premises.Threshold(14, back - inFront).At(0, 0, (back + inFront) / 2), Cast.Gunsmith.At(5.9f, 0, back - 1, 180),
                Premises.Counter("Before the counter", new(8, 2.5f, 3.4f),
                    new ShoppingZone { sliderControl = wall.Find<GunSliderControl>() })
                    .At(0, 0, back - GunRoom.CounterAway - 2.1f),
            },
        }.In(lot);
    }

    /// <summary>The goods in their room, for those who only look. Without its templates new guns would come empty.</summary>
    public static SceneObject BuildForMenu()
    {
        // Same lot and same depth as in Build, so the wall stands in the same spot in both.
        var lot = Premises.Of(PlaceKind.WeaponShop).First();
        var back = SalesRoom.BackOf(lot.Forecourt);
        return new SceneObject("Weapon shop")
        {
            Components = { new PrefabsContainer { gunPrefabs = Templates } },
            Children = { Wall().At(0, 0, back), GunRoom.Build().At(0, 0, back) },
        }.In(lot);
    }

    static SceneObject Wall()
    {
        // The order decides the place: the first eight hang in the high row, the others below,
        // each row from low x to high.
        SceneObject[] goods =
        [
            Gun(GunType.Pistol), Gun(GunType.Revolver), Gun(GunType.Cq16), Gun(GunType.Qk47), Gun(GunType.Carbine), Gun(GunType.Shotgun),
            Gun(GunType.Flamethrower), Gun(GunType.Rpg), Gun(GunType.DoubleKnives), Gun(GunType.DoubleKatana), Gun(GunType.Chainsaw),
            Gun(GunType.Minigun), Thrown(GunType.Grenade), Thrown(GunType.Molotov), Rockets(), Armour(),
        ];
        // Two renderers, since only the panels behind the goods take the lit material.
        var wall = new SceneObject("Wall")
        {
            Components =
            {
                new MeshRenderer { mesh = frame, isStatic = true },
                new MeshRenderer { mesh = panels, material = Premises.Lit, isStatic = true },
                new GunSliderControl { cameraOffset = new(0, 0, 1.3f) },
            },
        };
        // Centres each row on x 0: place 0 gets (0 - 3.5) * 1.4 = -4.9 and place 7 gets 4.9. Place
        // 8 is back at -4.9, one row lower.
        for (var place = 0; place < goods.Length; place++)
            wall.Children.Add(new SceneObject("Hook") { Children = { goods[place] } }
                .At((place % Columns - (Columns - 1) / 2f) * Column, place < Columns ? HighRow : LowRow, -0.2f));
        return wall;
    }

    /// <summary>
    /// The template must exist for the type, or First throws. Its own IWeapon fills the card, so
    /// the card follows the weapon's values. Where Economy gives a price of 0 for rounds, the list
    /// of upgrade prices stays empty.
    /// </summary>
    static SceneObject Gun(GunType type)
    {
        var (rounds, price) = Economy.RoundsFor(Known(type).id);
        var template = Templates.weaponLauncherPrefabs.First(template => template.Find<IWeapon>()!.GetGunType() == type);
        return Good(type, Lying(template),
            new GunShopItem { gunType = type, price = PriceOf(type), ammo = rounds, upgradePrices = price > 0 ? [price] : [] })
            .With(WeaponCards.Of(template.Find<IWeapon>()!).At(0, CardHeight, 0));
    }

    /// <summary>Three at a time, with the card before the flames of bottles. Everybody can throw.</summary>
    static SceneObject Thrown(GunType type)
    {
        var one = Templates.grenadePrefabs.First(grenade => grenade.gunType == type).Object;
        return Good(type, Three(new(0.17f, 0, 0), () => Showpieces.Of(one)),
            new GunShopItem { gunType = type, price = PriceOf(type), ammo = 3, upgradePrices = [PriceOf(type)] })
            .With(WeaponCards.OfThrown(one).At(0, HighCardHeight, -0.12f));
    }

    /// <summary>
    /// As in Thrown, but with an item that has a count in place of ammo. The rockets are stacked
    /// upwards instead of side by side.
    /// </summary>
    static SceneObject Rockets() =>
        Good(GunType.StickyRocket, Three(new(0, 0.11f, 0), () => Showpieces.Of(StickyRockets.Rocket.Object).At(default, 90)),
        new StickyRocketShopItem { price = PriceOf(GunType.StickyRocket), count = 3, upgradePrices = [PriceOf(GunType.StickyRocket)] })
            .With(WeaponCards.OfThrown(StickyRockets.Rocket.Object).At(0, HighCardHeight, 0));

    /// <summary>
    /// Has no GunType, so it goes past Good and hands Shown its text directly. Its price has a key
    /// of its own, and it gets no card.
    /// </summary>
    static SceneObject Armour()
    {
        var vest = new SceneObject("Vest")
        {
            Components = { new MeshRenderer { mesh = HeroSuit.Vest(Palette.Blue.Darker(0.3f), Palette.Steel) } }
        };
        return Shown(vest.At(default, 180).Centred(), new GunShopItem { isArmor = true, price = Economy.PriceOf("armour") }, 310004);
    }

    static GunPrefabsAsset Templates => Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!;

    /// <summary>
    /// For goods with a GunType, whose name is looked up in the weapon settings.
    /// </summary>
    static SceneObject Good(GunType type, SceneObject shown, AbstractShopItem item) =>
        Shown(shown, item, Known(type).nameID);

    /// <summary>
    /// Nothing is checked here: a null from the search would only show as an exception where the id
    /// or the name is read.
    /// </summary>
    static WeaponSettingsItem Known(GunType type) => SettingsManager.WeaponSettings.FindWeaponSettingsItemByGunType(type)!;

    static int PriceOf(GunType type) => Economy.PriceOf(Known(type).id);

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
        // The scale enlarges the step as well: 0.17 between grenades becomes 0.255 metres on the
        // wall.
        var three = new SceneObject("Three") { Transform = { LocalScale = new(1.5f) } };
        for (var place = -1; place <= 1; place++)
        {
            // Asked for anew each time, since each of the three needs its own position.
            var thing = one();
            thing.Transform.LocalPosition = step * place;
            three.Children.Add(thing);
        }
        return three;
    }

    /// <summary>
    /// With eight columns 11.6 metres wide, so 0.15 shows on either side of the lit panels.
    /// </summary>
    static readonly Mesh frame = Box(Palette.DarkWood, Columns * Column + 0.4f, 2.4f, 0.08f, 0, 0.6f, -0.05f);

    /// <summary>Lit from behind, so that dark steel stands out against it.</summary>
    static readonly Mesh panels = Shapes.Combine(
        Box(Palette.Butter.Lighter(0.45f), Columns * Column + 0.1f, 1.06f, 0.1f, 0, 0.7f, -0.06f),
        Box(Palette.Butter.Lighter(0.45f), Columns * Column + 0.1f, 1.06f, 0.1f, 0, 1.84f, -0.06f));
}
