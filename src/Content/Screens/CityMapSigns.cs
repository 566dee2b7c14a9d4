/*
 * Lays out the city map as a plane with a picture and marks on it, and the legend that explains
 * them. Build makes fixed signs from the table of places, names from the table of districts, and
 * hidden marks for what comes and goes, which it hands to the MapPlane component. The marks stand
 * at the city's own coordinates, so picture, signs and names fit together only while they share
 * one origin. Legend reads the same table of places, but the marks made one by one in Build are
 * listed for it separately, in others, and both have to be kept in step.
 */
using Content.City.Map;
using Content.City.Plan;
using Content.Festivals;
using Content.Hud;
using Content.Quests;
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>The map of the city with what stands on it. It lies below the ground, where nobody is; only places count.</summary>
static class CityMapSigns
{
    const float Depth = -200;

    /// <summary>What the player can go to. Names come from the table of texts.</summary>
    static readonly (PlaceKind Kind, string Icon, Color Color, int Name)[] places =
    [
        (PlaceKind.Hospital, "Heart", UiStyle.Danger, 31251), (PlaceKind.PoliceStation, "Shield", UiStyle.Energy, 31252),
        (PlaceKind.Casino, "Dice", UiStyle.Primary, 31103), (PlaceKind.DanceClub, "Music", Palette.Lilac, 31107),
        (PlaceKind.HairSalon, "Scissors", Palette.Rose, 31102), (PlaceKind.FightClub, "Punch", UiStyle.Danger, 31109),
        (PlaceKind.StuntTrack, "Plane", UiStyle.Text, 31108), (PlaceKind.WeaponShop, "Pistol", UiStyle.Primary, 310020),
        (PlaceKind.SkateboardShop, "Skateboard", Palette.Orange, 310021), (PlaceKind.Garage, "Car", UiStyle.Good, 310022),
        (PlaceKind.ClothesShop, "Shirt", Palette.Haze, 310551), (PlaceKind.AeroplaneDock, "Plane", UiStyle.Primary, 330311),
        (PlaceKind.AeroplaneShop, "Plane", UiStyle.Energy, 330300),
        (PlaceKind.LootShop, "Gift", UiStyle.Primary, 360018),
        (PlaceKind.GiftTree, "Star", UiStyle.Danger, 360020), (PlaceKind.SnowCorner, "Star", UiStyle.Energy, 360021),
        (PlaceKind.House, "House", Palette.Rose, 350030),
    ];

    /// <summary>
    /// The first of seven texts in a row, 31271 to 31277, for the targets of the jobs, in the order
    /// in which others lists them.
    /// </summary>
    const int Job = 31271;

    /// <summary>What comes and goes.</summary>
    static readonly (string Icon, Color Color, int Name)[] others =
    [
        ("Quest", UiStyle.Primary, 31254), ("Quest", UiStyle.Good, 31278), ("Coin", UiStyle.Good, 31253), ("Tank", UiStyle.Text, 12807),
        ("Mech", UiStyle.Text, 12814), ("Helicopter", UiStyle.Text, 31279), ("Clown", UiStyle.Text, 31280),
        ("Train", UiStyle.Energy, 370000), ("Person", UiStyle.Primary, Job), ("Flame", UiStyle.Primary, Job + 1),
        ("Clock", UiStyle.Primary, Job + 2), ("Bag", UiStyle.Primary, Job + 3), ("Flag", UiStyle.Primary, Job + 4),
        ("Heart", UiStyle.Primary, Job + 5), ("Shield", UiStyle.Primary, Job + 6),
    ];

    /// <summary>
    /// A district listed here needs at least one block in the layout: Name picks one of its blocks
    /// and throws if there is none.
    /// </summary>
    static readonly (District District, int Name)[] districts =
    [
        (District.Downtown, 31260), (District.OldTown, 31261), (District.Housing, 31262), (District.Villas, 31263),
        (District.Warehouses, 31264), (District.Park, 31265), (District.Beach, 31266), (District.Harbour, 31267),
        (District.Airfield, 31268), (District.Landfill, 31269), (District.Stadium, 31270),
    ];

    public static SceneObject Build()
    {
        var covers = CityMap.Covers;
        var (tanks, mechs) = (Pair("Tank"), Pair("Mech"));
        var (helicopters, special) = (Pair("Helicopter"), Pair("Clown"));
        // One coin for each cash machine in the plan. They get no position here, unlike the signs
        // of places.
        var machines = CityLayout.Places.Where(place => place.Kind == PlaceKind.CashMachine)
            .Select(_ => Hidden("Coin", UiStyle.Good)).ToArray();
        // As many marks as there are givers, so a new giver needs no change here.
        SceneObject[] givers = [.. Enumerable.Range(0, Givers.Count).Select(static _ => Hidden("Quest", UiStyle.Primary))];
        var (taxi, fire, bus) = (Target("Person"), Target("Flame"), Target("Clock"));
        var (container, landfill, ambulance, police) = (Target("Bag"), Target("Flag"), Target("Heart"), Target("Shield"));
        // The objective has the same icon as the givers and differs only in colour. The legend
        // tells them apart in the same way, so a colour changed here must change in others too.
        var (objective, hangar) = (Hidden("Quest", UiStyle.Good), Hidden("Plane", UiStyle.Text));
        // Made into arrays at once, because two of them are used twice, as children and by the
        // components for the feasts; a lazy sequence would give those components marks that are
        // not on the map. A kind may stand only once in places, or this throws, and GiftTree and
        // SnowCorner must be among them, as they are looked up below.
        var signs = places.ToDictionary(static place => place.Kind, static place => Signs(place).ToArray());
        return new("Map plane")
        {
            Transform = { LocalPosition = new(0, Depth, 0) },
            Components =
            {
                new MapPlane
                {
                    // The corners come from the same Covers as each other and tell which part of
                    // the city the picture spans; with wrong ones the signs would stand beside
                    // their streets.
                    picture = Resources.Load<Texture>("Map/City")!, southWest = new(covers.West, covers.South),
                    northEast = new(covers.East, covers.North), tankIcons = tanks, mechIcons = mechs, helicopterIcons = helicopters,
                    specialVehicleIcons = special, atmIcons = machines, questProviderIcons = givers, taxiTargetIcon = taxi,
                    fireTargetIcon = fire,
                    busStopTargetIcon = bus, containerTargetIcon = container, landfillTargetIcon = landfill,
                    ambulanceTargetIcon = ambulance, policeTargetIcon = police, objectiveIcon = objective, hangarIcon = hangar,
                },
                // These are there for as long as what they stand for.
                new ChristmasGameObjectActivatorManagerBase
                {
                    m_GameEventID = FeastCalendar.TreeFeast.Event.id, deactiveObjects = signs[PlaceKind.GiftTree],
                },
                new GameEventGameObjectActivatorManagerBase
                {
                    m_GameEventID = FeastCalendar.SnowFeast.Event.id, deactiveObjects = signs[PlaceKind.SnowCorner],
                },
            },
            Children =
            {
                districts.Select(Name), signs.Values.SelectMany(static marks => marks), tanks, mechs, helicopters, special, machines,
                givers, taxi, fire, bus, container, landfill, ambulance, police, objective, hangar,
                Mark("Train", UiStyle.Energy).With(new TrainMark()),
            },
        };
    }

    /// <summary>Two cards: of places, and of all else. They leave the city between them free.</summary>
    public static SceneObject[] Legend(MapWindow map) =>
    [
        Rows(map, places.Select(static place => (Icon(place.Icon), place.Color, place.Name))),
        Rows(map, [(LittleMap.Pointer, UiStyle.Text, 31250), .. others.Select(static sign => (Icon(sign.Icon), sign.Color, sign.Name))]),
    ];

    /// <summary>
    /// Makes one card with a row for each sign, in the order given. Both cards of the legend come
    /// from here, so they keep the same width and spacing.
    /// </summary>
    static SceneObject Rows(MapWindow map, IEnumerable<(Icon Icon, Color Color, int Name)> signs)
    {
        var rows = Card([.. signs.Select(static sign =>
            Row(Picture(sign.Icon, 18, sign.Color), Text("").Saying(sign.Name).Growing()).Sized(height: 22))]);
        rows.Find<VerticalLayout>()!.spacing = 4;
        return rows.Sized(222).With(EasesIn()).With(new MapLegend { map = map });
    }

    /// <summary>One for each place of the kind.</summary>
    static IEnumerable<SceneObject> Signs((PlaceKind Kind, string Icon, Color Color, int Name) sign) =>
        CityLayout.Places.Where(place => place.Kind == sign.Kind)
            .Select(place => Mark(sign.Icon, sign.Color).Over(place.Position));

    /// <summary>On that of its blocks which lies nearest to the middle of all, and where no sign covers it if there is one.</summary>
    static SceneObject Name((District District, int Name) district)
    {
        var blocks = CityLayout.Blocks.Where(block => block.District == district.District).ToArray();
        // The mean of the centres, each block counting the same whatever its size. It may lie
        // outside the district, so a name is put on a block and not here.
        var middle = blocks.Aggregate(Vector3.Zero, (sum, block) => sum + block.Ground.Center) / blocks.Length;
        // Pairs compare by their first part, and false comes before true: a free block 200 metres
        // from the middle beats a covered one at 10. Distance decides among the free ones, or
        // among all if none is free.
        return new SceneObject(district.District.ToString()) { Components = { new MapMark { textID = district.Name } } }
            .Over(blocks.Select(block => block.Ground.Center)
                .MinBy(center => (IsCovered(center), Vector3.Distance(center, middle))));
    }

    /// <summary>A sign lies over a name there, as large as they are when the map opens.</summary>
    static bool IsCovered(Vector3 name)
    {
        // Metres to each side of the name. A sign 60 east and 20 north covers it; one 70 east and
        // 20 north does not, since both distances have to be within.
        const float HalfWidth = 62, HalfHeight = 25;
        // Places without a sign on the map do not count. Cash machines are asked for by
        // themselves, as they have marks but no entry in places.
        return CityLayout.Places.Any(place =>
            (place.Kind == PlaceKind.CashMachine || places.Any(sign => sign.Kind == place.Kind))
            && MathF.Abs(place.Position.X - name.X) < HalfWidth && MathF.Abs(place.Position.Z - name.Z) < HalfHeight);
    }

    /// <summary>
    /// Two separate marks, as one object cannot stand in two spots.
    /// </summary>
    static SceneObject[] Pair(string icon) => [Hidden(icon, UiStyle.Text), Hidden(icon, UiStyle.Text)];

    static SceneObject Target(string icon) => Hidden(icon, UiStyle.Primary);

    /// <summary>
    /// For marks whose place is not known yet: inactive and without a position, until whoever holds
    /// them turns them on.
    /// </summary>
    static SceneObject Hidden(string icon, Color color)
    {
        var mark = Mark(icon, color);
        mark.Active = false;
        return mark;
    }

    static SceneObject Mark(string icon, Color color) => new(icon)
    {
        Components = { new MapMark { picture = Icon(icon), color = color } },
    };

    static SceneObject Over(this SceneObject mark, Vector3 place)
    {
        // Relative to the plane, yet in the city's coordinates: this holds because the plane is
        // moved only in height. Moved sideways, it would take the signs with it.
        mark.Transform.LocalPosition = Maths.Flat(place);
        return mark;
    }
}
