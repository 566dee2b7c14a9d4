/*
 * Builds the HUD out of small pieces and enters them in a SharedGui, through which the screens
 * reach them. Build makes the pieces for a scene, joins those that refer to one another, lays them
 * out on one canvas, with the map on a second, and registers them last. Item decides there whether
 * the scene uses a piece or keeps it hidden. BuildForMenu and BuildForTable register a single
 * piece each. The private builders hand the labels and pictures they make to the component that
 * drives them.
 */
using App.GUI.Buttons;
using App.GUI.Effects;
using App.GUI.HUD;
using Content.Doors;
using Content.Journeys;
using Content.Ui;
using Content.Weapons;
using static Content.Hud.ActionKeys;
using static Content.Ui.UiKit;

namespace Content.Hud;

/// <summary>The parts of the HUD that screens have in common; each switches on what it needs.</summary>
static class SharedHud
{
    /// <summary>
    /// The distance to the edges of the screen that the corner pieces share. Offsets from the right
    /// and from the top are negative, so there it appears as -Margin.
    /// </summary>
    const float Margin = 24;

    /// <summary>Between the signs on the left and the purse: the longest line with its clock fits.</summary>
    const float TaskWidth = 820;

    /// <summary>Over the buttons of the single screens, below menus.</summary>
    const int Order = 1;

    /// <summary>Where notices stand that come and go, clear of a boss, a quest and a job.</summary>
    public const float BelowTasks = -156;

    /// <summary>
    /// The scene decides three things: whether there is a map, whether there are fights, and which
    /// kind of screen carries the signs. Most pieces are built in any case and only then hidden by
    /// Item, so that the layout code stays the same for every scene.
    /// </summary>
    public static SceneObject Build(SceneType scene)
    {
        // Also stands for being in the city: it lets in the treasure room, the wanted stars, the
        // weapon, the grenades, and the buttons to fly and to fire the laser.
        var hasMap = scene == SceneType.Game;
        // Elsewhere nobody can be hurt, and nobody counts.
        var hasFights = hasMap || scene is SceneType.AirTracksMinigame or SceneType.PrisonFightClub;
        // The pieces are kept in variables because each is needed twice, once in the tree of the
        // screen and once in the SharedGui. Only the map may be null.
        var (stick, map, body, air, level) = (Stick.Build(), hasMap ? LittleMap.Build() : null, Gauges.Body(), Gauges.Air(), Level());
        var (cash, weapon, stars) = (Cash(), Weapon(), Stars());
        var (grenades, grenadeKey) = (Grenades(), Key("Grenade", "Bomb"));
        var (laser, fly, vehicle) = (Key("Laser", "BurningEyes"), Key("Fly", "Fly"), Key("Vehicle", "Car"));
        vehicle.FindBelow<AbilityPicture>()!.Object.Components.Add(new VehicleButtonSnippet());
        // The bar and the throw button stand in different parts of the screen, so they can be
        // joined only when both exist.
        WireGrenades(grenades, grenadeKey);
        var (boss, mission, quest) = (Boss(), Mission(), Quest());
        var (pause, guide, interact, dot) = (Pause(isInCity: hasMap), Guide(isInCity: hasMap), Interact(), Dot());
        var (driving, dogs) = (Driving(), Dogs());

        // In the ring the camera takes shots all the time, and the cash is to be seen in them.
        Func<string, SceneObject[], SceneObject> screen = scene == SceneType.PrisonFightClub ? HudScreen : PlayScreen;
        // The body bars start right of the map where there is one, at 24 + 176 + 16 = 216, and
        // otherwise at the margin of 24. The task, the upper row and the offer go through
        // BetweenCorners, because they are the ones that must give way on upright screens.
        var signs = screen("Signs", [stick, dot, driving,
            Corner("Body", new(0, 0), air, level, body).At(0, 0, hasMap ? Margin + LittleMap.Size + 16 : Margin, Margin),
            Corner("Purse", new(1, 1), cash, weapon, grenades, stars).At(1, 1, -Margin, -Margin + 6),
            BetweenCorners(Corner("Task", new(0.5f, 1), boss, quest, mission).Sized(TaskWidth, 150).At(0.5f, 1, 0, -Margin),
                UpperRow(laser, grenadeKey, fly, vehicle), interact),
            pause, guide, dogs]);
        signs.Find<Canvas>()!.sortOrder = Order;
        var hud = new SceneObject("HUD") { Children = { signs } };
        if (map.Exists())
            hud.Children.Add(Turning(map.At(0, 0, Margin, Margin)));
        // Items without a second argument are there in every scene. In the fight club hasMap is
        // false and hasFights true, so body, level and air stay while weapon and stars are hidden;
        // in a scene with neither, all five are hidden.
        return hud.With(new SharedGui
        {
            crimeMeterSnippet = Item(stars, hasMap), playerStatsSnippet = Item(body, hasFights),
            playerLevelSnippet = Item(level, hasFights),
            scoreSnippet = Item(cash), leftJoystick = Item(stick), weaponSnippet = Item(weapon, hasMap), pauseButton = Item(pause),
            vehicleControlButtons = Item(driving), vehicleButton = Item(vehicle), miniMap = Item(map), crosshair = Item(dot),
            flyButton = Item(fly, hasMap), grenadeBarSnippet = Item(grenades, hasMap), grenadeButton = Item(grenadeKey, hasMap),
            laserButton = Item(laser, hasMap),
            fastMissionSnippet = Item(mission), questInfo = Item(quest), interactButton = Item(interact),
            playersGuideButton = Item(guide), dogsReviveOverView = Item(dogs), bossStatsSnippet = Item(boss),
            oxygenSnippet = Item(air, hasFights),
        });
    }

    /// <summary>Where nobody plays yet, only the hero's cash.</summary>
    public static SceneObject BuildForMenu()
    {
        // The same offsets as the purse in Build, 24 from the right and 18 from the top, so that
        // the cash does not jump between menu and game.
        var cash = Cash().At(1, 1, -Margin, -Margin + 6);
        return Screen("HUD", cash).With(new SharedGui { scoreSnippet = Item(cash) });
    }

    /// <summary>Whoever sits at a table only needs the way to the pause.</summary>
    public static SceneObject BuildForTable()
    {
        // Without the city there is no treasure room here, but the key for the skills still comes
        // along with the pause.
        var pause = Pause(isInCity: false);
        return Screen("HUD", pause).With(new SharedGui { pauseButton = Item(pause) });
    }

    /// <summary>It changes with every frame, and so is drawn apart from the rest.</summary>
    static SceneObject Turning(SceneObject map)
    {
        // Both canvases get the same order, so the map keeps its place over the buttons and below
        // the menus although it is apart from the signs.
        var screen = PlayScreen("Map", map);
        screen.Find<Canvas>()!.sortOrder = Order;
        return screen;
    }

    /// <summary>What the scene has no use for stays hidden, whatever its screens ask for.</summary>
    static AnyGuiItem Item(SceneObject? element, bool isUsed = true)
    {
        // A null element, such as the map outside the city, gives an item without a transform. An
        // unused one is switched off and its transform kept back, so the item holds nothing that
        // could be switched on again.
        if (isUsed)
            return new() { uiTransform = element.OrNull()?.Transform };
        element.SetActiveSafe(false);
        return new();
    }

    /// <summary>
    /// What stands beside the little map, the bars and the purse. Upright screens are too narrow for that: there it is above the
    /// first ones and below the last.
    /// </summary>
    internal static SceneObject BetweenCorners(params SceneObject[] pieces)
    {
        // On upright screens the lower inset is 176 + 16 = 192, which clears the map. The margin
        // is taken off the upper inset because the task corner already keeps that distance from
        // the top of this room.
        var room = Piece("Between the corners", new UiRect()).Filling()
            .Upright(static room => room.Filling(new(0, LittleMap.Size + 16, 0, Feedback.PurseBottom - Margin)));
        room.Children.Add(pieces);
        return room;
    }

    /// <summary>Pieces of the HUD under each other, at one side; what is hidden leaves no gap.</summary>
    internal static SceneObject Corner(string name, Vector2 alignment, params SceneObject[] pieces) => new(name)
    {
        Components =
        {
            new UiRect { sizeDelta = new(640, 150) },
            new VerticalLayout { spacing = 7, stretches = false, alignment = alignment },
        },
        Children = { pieces },
    };

    static SceneObject Cash()
    {
        // Starts empty; the ScoreSnippet gets this very label to write the amount into.
        var amount = Floating("", UiStyle.TitleSize);
        return RightRow("Cash", 42, Coin(26), amount).With(new ScoreSnippet { text = amount.Find<Label>()! });
    }

    static SceneObject Weapon()
    {
        var (sign, name) = (Picture("Pistol", 30), Floating("", UiStyle.BodySize));
        // The row is a control as well as a display: the button, the key and the wheel for
        // changing weapons all sit on it, together with the snippet that shows name and picture.
        return RightRow("Weapon", 30, sign, name).With(new WeaponSnippet
            {
                text = name.Find<Label>()!, image = sign.Find<Image>(), change = Resources.Load<AudioClip>("Sounds/Weapons/Draw"),
            })
            .With(new NextWeaponButton()).With(new KeyPress { input = "SwitchWeapon" }).With(new WeaponWheel());
    }

    static SceneObject Grenades()
    {
        var (sign, count) = (Picture("Bomb", 18), Floating("", UiStyle.BodySize));
        // The snippet sits on the outer row and gets this inner one as its button. So the inner
        // row can be switched off without switching off the object that carries the snippet.
        var some = RightRow("Some", 24, sign, count);
        // Only the key is wanted here, so the button has no size and takes no width from the
        // picture and the count.
        some.Children.Add(Unseen("SwitchGrenade").Sized(0, 0));
        return RightRow("Grenades", 24, some)
            .With(new GrenadeBarSnippet { label = count.Find<Label>()!, button = some, image = sign.Find<Image>() });
    }

    static void WireGrenades(SceneObject bar, SceneObject key)
    {
        // Grenades returns only the object, so the snippet is looked up again. The picture to
        // change is the one on the key's AbilityPicture, not the first image that the key may
        // have.
        var snippet = bar.Find<GrenadeBarSnippet>()!;
        snippet.throwGrenadeButton = key;
        snippet.throwGrenadeImage = key.FindBelow<AbilityPicture>()!.Find<Image>();
    }

    /// <summary>
    /// Pieces keep their own width and gather at the right end, so rows of different length line up
    /// under each other in the purse.
    /// </summary>
    static SceneObject RightRow(string name, float height, params SceneObject[] pieces) => new SceneObject(name)
    {
        Components = { new UiRect(), new HorizontalLayout { spacing = 8, alignment = new(1, 0.5f), stretches = false } },
        Children = { pieces },
    }.Sized(360, height);

    static SceneObject Stars()
    {
        var advice = Floating("", UiStyle.BodySize).Saying(320921);
        // The array is needed, not just a saving: the row and the snippet both go through the
        // stars, and an unstored query would build five new ones for each, leaving the snippet
        // with stars that are not on the screen.
        var stars = Enumerable.Range(0, 5).Select(_ => Picture("Star", 24, UiStyle.Primary)).ToArray();
        // The advice comes first and so stands left of the stars. Five stars of 24 and five gaps
        // of 8 take 160 of the row's 360, which leaves 200 for the words.
        return RightRow("Wanted", 26, [advice, .. stars]).With(new CrimeMeterSnippet
            { stars = stars, advice = advice, newStar = Resources.Load<AudioClip>("Sounds/Interface/Wanted") });
    }

    static SceneObject Level()
    {
        var (number, button) = (Heading(""), new Button());
        // The K is plain text. The key itself works through the Skills piece in Pause and the
        // table in KeyMap, so another key there has to be written here too.
        var badge = Plate("Level", Picture("Trophy", 17, UiStyle.Primary), number, Caption("K"))
            .With(button)
            .With(new PlayerLevelSnippet { textLevel = number.Find<Label>()!, button = button });
        // Plate makes its background deaf to the pointer; this plate is a button and has to hear
        // it.
        badge.Find<Image>()!.catchesPointer = true;
        return badge;
    }

    static SceneObject Boss()
    {
        var name = Floating("", UiStyle.BodySize).Sized(420, 26);
        var bar = Gauges.Bar(UiStyle.Danger, 420, 9);
        // The name of 26, the gap of 4 and the bar of 9 add up to 39, which fits the height of 42.
        return new SceneObject("Boss")
        {
            Components =
            {
                new UiRect(), new VerticalLayout { spacing = 4, stretches = false, alignment = new(0.5f, 1) },
                new BossStatsSnippet { bossName = name.Find<Label>()!, healthBar = bar.Find<ProgressBar>()! },
            },
            Children = { name, bar },
        }.Sized(420, 42);
    }

    static SceneObject Mission()
    {
        var (words, clock) = Task();
        // The flag takes its colour from the little map, so that the line and the pointer to the
        // job are seen to belong together. Quest does the same with the other colour.
        return Plate("Mission", Picture("Flag", 18, LittleMap.JobColor), words, clock)
            .With(new SimpleMissionSnippet { missionText = words.Find<Label>()!, counterText = clock.Find<Label>()! });
    }

    static SceneObject Quest()
    {
        var (words, clock) = Task();
        return Plate("Quest", Picture("Quest", 18, LittleMap.QuestColor), words, clock)
            .With(new QuestInfoSnippet { textDescription = words.Find<Label>()!, textCountDown = clock.Find<Label>()! });
    }

    /// <summary>What is to be done, and how much time is left.</summary>
    internal static (SceneObject Words, SceneObject Clock) Task()
    {
        var (words, clock) = (Text(""), Heading(""));
        // Without wrapping the words stay on one line, and the plate around them takes its width
        // from that.
        words.Find<Label>()!.wraps = clock.Find<Label>()!.wraps = false;
        clock.Find<Label>()!.color = UiStyle.Primary;
        return (words, clock);
    }

    /// <summary>As wide as its words.</summary>
    internal static SceneObject Plate(string name, params SceneObject[] pieces) => new(name)
    {
        Components =
        {
            new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass, catchesPointer = false }, new WordPlate(),
            new HorizontalLayout { padding = new(16, 7), spacing = 14, stretches = false, alignment = new(0.5f, 0.5f) },
        },
        Children = { pieces },
    };

    /// <summary>A small sign with its key, in the upper left corner.</summary>
    static SceneObject Sign(string icon, string input)
    {
        // The picture of 16 starts at 9 and ends at 25; the caption begins at 26 and stops 4
        // before the edge, which leaves 42 of the 72 for the name of the key. Unlike Plate, this
        // background hears the pointer.
        var sign = Piece(icon, new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass }).Sized(72, 32);
        var caption = KeyName(input);
        caption.Find<Label>()!.alignment = new(0.5f, 0.5f);
        sign.Children.Add([Picture(icon, 16).At(0, 0.5f, 9), caption.Filling(new(26, 0, 4, 0))]);
        return sign.With(new KeyPress { input = input });
    }

    static SceneObject Pause(bool isInCity)
    {
        var pause = Sign("Pause", "Pause").With(new PauseButton()).At(0, 1);
        // Beside what is there at the wheel, too, in flight and in the sea: everywhere somebody reaches a new level.
        var skills = Piece("Skills", new UiRect(), new SkillsButton(), new KeyPress { input = "Skills" });
        // A sign is 72 wide, so the second one at 80 leaves a gap of 8. Outside the city an empty
        // piece takes its place. The skills piece has no picture and only listens for its key.
        return Piece("Ways", new UiRect()).With(pause).With(skills)
            .With(isInCity ? TreasureRoom().At(0, 1, 80) : Piece("", new UiRect()))
            .Sized(160, 32).At(0, 1, Margin, -Margin);
    }

    /// <summary>
    /// Follows the signs of Pause in steps of 80: two signs in the city put it at 24 + 160 = 184,
    /// one sign elsewhere at 24 + 80 = 104.
    /// </summary>
    static SceneObject Guide(bool isInCity) => Sign("Info", "Guide").With(new PlayersGuideButton())
        .At(0, 1, Margin + (isInCity ? 160 : 80), -Margin);

    /// <summary>With the number of boxes that wait there.</summary>
    static SceneObject TreasureRoom()
    {
        var room = Sign("Gift", "TreasureRoom");
        // Relies on Sign adding the picture before the caption. In the other order the caption
        // would be resized here, and the button below would find no image for its face.
        var box = room.Children[0].Sized(24, 24).At(0, 0.5f, 7);
        room.Components.Add(new UIScaleEffect { toValue = new(1.2f), speed = 0.8f, countRepeat = 4 });
        room.Components.Add(new LootSystemGameObjectActivatorManager());
        room.Components.Add(new LootSceneEnterButton
        {
            textures = Resources.Load<LootBoxTextures>("Settings/LootBoxTextures")!, face = box.Find<Image>()!,
        });
        // The way into the loot scene is a child without a picture of its own. The badge is moved
        // 7 up and 7 to the right, so it juts out over the corner of the sign.
        room.Children.Add([Doorways.UnseenInto(SceneType.LootScene), LootBadge().At(1, 1, 7, 7)]);
        return room;
    }

    /// <summary>In the colour of the best box.</summary>
    static SceneObject LootBadge()
    {
        var face = new Image { picture = UiStyle.TouchPanel, catchesPointer = false };
        var count = new Label { fontSize = UiStyle.CaptionSize, weight = FontWeight.Bold, color = UiStyle.Ink, wraps = false };
        // The same component as on the larger badge from LootBoxBadge.Build, here 19 wide instead
        // of 30 and without the pulse. It sets count and colour and hides itself when no box is
        // left.
        var badge = Piece("Loot boxes", new UiRect(), face,
            new LootBoxBadge { face = face, count = count, colors = Resources.Load<RarityTextColors>("Settings/RarityColors")! });
        badge.Children.Add(Piece("Count", new UiRect(), count).Filling());
        return badge.Sized(19, 19);
    }

    static SceneObject Interact()
    {
        var caption = Floating("", UiStyle.BodySize).With(new OfferCaption());
        // A second line grows upwards.
        caption.Find<Label>()!.alignment = new(0.5f, 0);
        return Offer("Interaction", "Hand", "Interact", caption).With(new OfferPlace());
    }

    /// <summary>At the hero's right hand: the picture of what can be used, what it is called, and the key for it.</summary>
    internal static SceneObject Offer(string name, string icon, string button, SceneObject caption)
    {
        // Stands 104 right of the middle and 206 above the bottom of its parent. On upright
        // screens BetweenCorners raises that bottom by 192, so the sign then stands 398 above the
        // edge of the screen.
        var offer = Piece(name, new UiRect(), new Image { picture = Icon(icon).Rimmed, color = UiStyle.Text, catchesPointer = false })
            .Sized(34, 34).At(0.5f, 0, 104, 206);
        offer.Children.Add([KeySign(button).At(1, 0.5f, 46), caption.Sized(400, 30).At(0.5f, 1, 0, 36)]);
        return offer;
    }

    static SceneObject Dot()
    {
        var face = new Image { picture = dot, color = UiStyle.Text, catchesPointer = false };
        // The height comes from FightServices, so that the dot and the aim share one value; move
        // it there, not here.
        return Piece("Crosshair", new UiRect(), face, new AimDot { dot = face }).Sized(7, 7).At(0.5f, 0.5f, 0, FightServices.AimHeight);
    }

    static readonly Panel dot = new() { Name = "Dot", radius = 4, outline = 1, outlineColor = UiStyle.Ink with { A = 0.7f } };

    static SceneObject Driving()
    {
        var keys = Piece("Driving", new UiRect());
        // Keys without pictures. They hang on one parent, which is what SharedGui gets, so all
        // four are switched together.
        keys.Children.Add([Unseen("VehicleForward"), Unseen("VehicleBack"), Unseen("VehicleLeft"), Unseen("VehicleRight")]);
        return keys;
    }

    static SceneObject Dogs()
    {
        var (level, name, time) = (Caption(""), Heading(""), Caption(""));
        var revive = Controls.IconButton("Heart", UiStyle.Primary, 36);
        // The entry is a template and is not put on the screen itself: the overview gets it along
        // with the empty list. Like the K on the level plate, the Y is plain text and has to
        // follow KeyMap.
        var entry = Card(Row(Picture("Dog", 22), Column(name, Row(level, time)).Growing(), revive, Caption("Y")))
            .With(new DogReviveControlItem
        {
            textLevel = level.Find<Label>()!, textName = name.Find<Label>()!, textTime = time.Find<Label>()!,
            buttonRevive = revive.Find<Button>(),
        });
        var list = Column();
        var dogs = Piece("Dogs", new UiRect(), new DogsReviveOverview
        {
            itemTemplate = entry.Find<DogReviveControlItem>()!, list = list.Find<UiRect>()!,
        }).Sized(230, 260).At(0, 0.5f, Margin, 40);
        dogs.Children.Add(list.Filling());
        // Hidden from the start, until the item in SharedGui is asked for.
        dogs.Active = false;
        return dogs;
    }
}
