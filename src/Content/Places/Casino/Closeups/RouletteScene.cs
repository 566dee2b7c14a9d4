/*
 * Puts together the roulette scene: rooms of the casino as a backdrop, the cameras, and the game
 * with its table. Game holds the managers and the table; Table makes the starting points first,
 * because the ball needs their positioner and the wheel needs the ball. Bets are taken by flat
 * patches over the cloth, each with a trigger and a BetSpace. Those patches and the marks for won
 * numbers start with their renderers disabled, so the cloth looks bare until one is enabled.
 */
using App.Minigames.CasinoMiniGames;
using Content.Bystanders;
using Content.Journeys;
using Content.Places.Casino.Company;
using Content.Places.Casino.Gaming;
using Content.Places.Casino.Rooms;
using RouletteGame;
using static Content.Places.Casino.Closeups.Closeup;
using static Content.Things.Placing;

namespace Content.Places.Casino.Closeups;

/// <summary>
/// The roulette table from the player's place. Every field to bet on has a trigger as large as itself, and shows when it is pointed
/// at. The marks of won numbers are called "high17" or "high00".
/// </summary>
static class RouletteScene
{
    /// <summary>
    /// Height of the playing surface; whatever lies on the table is placed from here, so it follows
    /// when the table's height changes.
    /// </summary>
    const float Cloth = RouletteTable.Height;

    [Scene(SceneNames.RouletteScene, index: 4)]
    static IReadOnlyList<Func<SceneObject>> Roulette() =>
    [
        Candlelight.Build, () => Backdrop(Shell.Build()), () => Backdrop(SlotHall.Build()), Game, Eyes, HallSounds.Behind,
        .. Visit.Looking(SceneType.RouletteMiniGame),
    ];

    /// <summary>
    /// Both rooms go through the same place and yaw, that of the first roulette table in the hall,
    /// and so keep their position to each other.
    /// </summary>
    static SceneObject Backdrop(SceneObject part) => Around(part, Tables.FirstRoulette, Tables.RouletteYaw);

    static SceneObject Eyes() => Cameras(
        ("Betting view", new(-0.02f, 1.87f, -1.27f), 30, 59),
        ("Wheel view", new(RouletteTable.WheelX + 0.08f, 1.72f, -0.72f), 46, 50)).With(new RouletteGame.CameraManager());

    static SceneObject Game() => new("Roulette")
    {
        Components =
        {
            new MiniGameService(), new CurrencyMoneyGameProvider(), new RouletteManager(), new BalanceManager(), new AudioSource(),
            new RouletteGame.AudioManager(),
        },
        Children = { Table() },
    };

    static SceneObject Table()
    {
        // Must come before the ball, which is built with the BallRandomPositioner that StartPoints
        // attaches; without that component Find would have nothing to give.
        var starts = StartPoints();
        var ball = Ball(starts.Find<BallRandomPositioner>()!);
        return Enlarged(new("Table")
        {
            Children =
            {
                PlayableWheel.MakePlayable(RouletteTable.Build(), ball), ball, starts, BetFields(), Results(), Bank(), Rack(),
                Mark("winningPosition", 0.3f, Cloth, -0.58f), Parties.Croupier(0), Others(),
            },
        });
    }

    static SceneObject Rack()
    {
        var rack = ChipRow(0.08f).At(0.62f, Cloth + 0.003f, -0.5f);
        // The value comes from the chip's name, so a chip that ChipRow names differently must also
        // be known to Chips.ValueOf.
        foreach (var chip in rack.Children)
            chip.Components.Add(new RouletteGame.Chip { value = Chips.ValueOf(chip.Name) });
        return rack;
    }

    /// <summary>Lies in the first pocket until it is thrown.</summary>
    static SceneObject Ball(BallRandomPositioner starts) => PlayableWheel.Ball(starts).At(
        RouletteTable.WheelX, Cloth + RouletteWheel.PocketHeight + 0.0165f,
        RouletteTable.WheelZ + (RouletteWheel.PocketsInner + RouletteWheel.PocketsOuter) / 2);

    /// <summary>On the track around the wheel, from where the ball is thrown.</summary>
    static SceneObject StartPoints()
    {
        var starts = new SceneObject("RandomPositions")
        {
            Children =
            {
                Enumerable.Range(0, 4).Select(start =>
                {
                    // Four points a quarter turn apart. For start = 1 the angle is 90 degrees, sin
                    // is 1 and cos 0, so "Start 2" lies at x = TrackRadius, z = 0 with a yaw of
                    // 90.
                    var (sin, cos) = MathF.SinCos(start * MathF.PI / 2);
                    return Mark($"Start {start + 1}", sin * RouletteWheel.TrackRadius, 0, cos * RouletteWheel.TrackRadius,
                        start * 90);
                }),
            },
        }.At(RouletteTable.WheelX, Cloth + RouletteWheel.TrackHeight + 0.01f, RouletteTable.WheelZ);
        // Attached last, because it collects the transforms of the children made above.
        return starts.With(new BallRandomPositioner { startPositions = [.. starts.Children.Select(start => start.Transform)] });
    }

    static SceneObject BetFields()
    {
        // The numbers come first, since the outside and line fields look up the renderers of the
        // numbers they cover here. The key is a field's first number: two fields with the same one
        // would make ToDictionary throw, and a covered number that is missing would fail in the
        // lookup inside Field.
        var numbers = RouletteBets.Numbers.ToDictionary(field => field.Numbers[0], field => Field(field, 0.006f));
        var fields = new SceneObject("Bet fields") { Children = { numbers.Values } }.At(0, Cloth, 0);
        foreach (var field in RouletteBets.Outside)
            fields.Children.Add(Field(field, 0.006f, numbers));
        // Higher, so that a finger finds the line before the fields beside it.
        foreach (var field in RouletteBets.OnLines)
            fields.Children.Add(Field(field, 0.012f, numbers));
        return fields;
    }

    /// <summary>
    /// At 0.002 these lie under the hover patches at 0.003, so a won number that is also pointed at
    /// does not flicker between two planes at one height.
    /// </summary>
    static SceneObject Results() => new SceneObject("Results")
    {
        Children = { RouletteBets.Numbers.Select(field => Patch($"high{BetField.Label(field.Numbers[0])}", field, won, 0.002f)) },
    }.At(0, Cloth, 0);

    /// <summary>
    /// One material for all fields, so a change at run time would show on each of them. It is
    /// fainter than the one for won numbers, with an alpha of 0.3 against 0.6.
    /// </summary>
    static readonly Material hover = new() { Name = "Field pointed at", color = Palette.Chalk with { A = 0.3f }, glow = 1,
        blend = BlendMode.Transparent };
    static readonly Material won = new() { Name = "Number won", color = Palette.Yellow with { A = 0.6f }, glow = 1,
        blend = BlendMode.Transparent };

    /// <param name="numbers">Those that are covered light up too.</param>
    static SceneObject Field(BetField field, float height, Dictionary<int, SceneObject>? numbers = null) =>
        Patch(field.Name, field, hover, 0.003f)
            .With(new BoxCollider { center = new(0, height / 2, 0), size = new(field.Width, height, field.Depth), isTrigger = true })
            .With(new BetSpace
            {
                winningNumbers = field.Numbers,
                betSpaceRender = numbers is null ? [] : [.. field.Numbers.Select(number => numbers[number].Find<MeshRenderer>()!)],
            });

    /// <summary>
    /// The mesh is raised, not the object, so a field's collider still measures from the cloth:
    /// with a height of 0.006 its centre is at 0.003 and it reaches from 0 to 0.006.
    /// </summary>
    static SceneObject Patch(string name, BetField field, Material material, float height) => new SceneObject(name)
    {
        Components =
        {
            new MeshRenderer { mesh = Shapes.Plane(field.Width, field.Depth).Moved(0, height, 0), material = material,
                castsShadow = false, Enabled = false },
        },
    }.At(field.X, 0, field.Z);

    /// <summary>What the house pays from.</summary>
    static SceneObject Bank() => new SceneObject("Bank")
    {
        Components =
        {
            Decor.Polished(Shapes.Combine([.. Enumerable.Range(0, 18).Select(i =>
                Chips.Pile(Chips.All[i / 3].Color, 22 - i * 5 % 9).Moved(i / 3 * 0.06f, 0, i % 3 * 0.057f))])),
        },
    }.At(0.3f, Cloth, 0.42f);

    static SceneObject Others() => new("Players")
    {
        Children =
        {
            Characters.Guest(1).Busy(Pastimes.Bet).At(1.85f, 0, 0.3f, yaw: -90),
            Characters.Guest(2).Busy(Pastimes.Cheer).At(-1, 0, 1, yaw: 170),
            Characters.Guest(5).Busy(Pastimes.Bet).At(1.15f, 0, 1, yaw: 190),
        },
    };
}
