/*
 * Places the people who stand, sit, walk or dance around the casino. Build collects one group for
 * each part of the house; a group takes bodies from Characters, gives them an occupation and sets
 * them down. Groups at the bar, the exchange and the stage use the coordinates of that place, so
 * they move along with it, while the others use those of the hall. Those who walk go through
 * OnRounds, which adds what a moving person needs.
 */
using Content.Bystanders;
using Content.Clips;
using Content.People;
using Content.Places.Casino.Gaming;
using Content.Places.Casino.Rooms;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Casino.Company;

/// <summary>Everybody who does not sit at a gaming table.</summary>
static class Guests
{
    public static SceneObject Build() => new("Guests") { Children = { AtBar(), AtExchange(), AtSlots(), InLounge(), OnStage(),
        Around(), Waitress(), Stroller() } };

    static SceneObject AtBar() => new SceneObject("At the bar")
    {
        Children =
        {
            Behind(0, Duties.Mix).At(-2.4f, 0, -1.5f, yaw: 180), Behind(3, Duties.Wait).At(2.8f, 0, -1.5f, yaw: 180),
            OnStool(0, 1), OnStool(1, 2), OnStool(3, 5), OnStool(6, 7),
        },
    }.At(Bar.Place, yaw: 90);

    /// <summary>
    /// Looks here count through the staff, not the guests.
    /// </summary>
    static SceneObject Behind(int look, AnimatorController work) => Characters.Staff(look).Busy(work);

    /// <summary>
    /// The look also decides the turn on the stool, 12 degrees for even and -14 for odd ones, so
    /// neighbours do not sit in line.
    /// </summary>
    static SceneObject OnStool(int look, int stool) =>
        Characters.SittingGuest(look).Busy(Pastimes.Drink).WithDrink()
            .At(Bar.StoolX(stool), 0, Bar.StoolZ, yaw: look % 2 == 0 ? 12 : -14);

    static SceneObject AtExchange() => new SceneObject("At the exchange")
    {
        Children =
        {
            Behind(1, Duties.Wait).At(0, 0, Exchange.CounterZ + 0.75f, yaw: 180),
            Characters.Guest(8).Busy(Pastimes.Bet).At(-0.2f, 0, Exchange.CounterZ - 0.62f),
            Characters.Guest(5).Busy(Pastimes.Chat).WithDrink().At(1.1f, 0, Exchange.CounterZ - 1.3f, yaw: -40),
        },
    }.At(Exchange.Place, yaw: 90);

    static SceneObject AtSlots()
    {
        // Machine 2 is the middle of a bay, so machine 0 sits two steps before it. The looks bay *
        // 3 + machine come to 3, 4, 7, 8 and 9, which are five different guests; check this again
        // when adding a player.
        var players = new SceneObject("At the slot machines");
        // Bay, machine: along the inner row, which one passes.
        foreach (var (bay, machine) in (ReadOnlySpan<(int, int)>)[(1, 0), (1, 1), (1, 4), (2, 2), (2, 3)])
            players.Children.Add(Characters.SittingGuest(bay * 3 + machine).Busy(Pastimes.PlaySlots)
                .At(SlotHall.IslandX - SlotMachine.StoolZ, 0, SlotHall.Bay(bay) + (machine - 2) * SlotMachine.Step, yaw: -90));
        return players;
    }

    static SceneObject InLounge()
    {
        var company = new SceneObject("In the lounge");
        foreach (var (group, chair) in (ReadOnlySpan<(int, int)>)[(0, 0), (0, 1), (2, 2), (3, 0), (3, 2), (4, 1)])
        {
            // The seat gives both place and yaw, so guests follow when the lounge is rearranged.
            // Looks can repeat: (2, 2) and (3, 0) both come to 6.
            var (at, yaw) = Lounge.Seat(group, chair);
            company.Children.Add(Characters.SittingGuest(group * 2 + chair).Busy(Pastimes.Relax)
                .At(at, yaw));
        }
        return company;
    }

    /// <summary>
    /// Heights count from the stage floor, as the whole group is lifted by Stage.Height.
    /// </summary>
    static SceneObject OnStage() => new SceneObject("On the stage")
    {
        Children =
        {
            Characters.Singer().Busy(Duties.Sing).At(1.3f, 0, -4.3f, yaw: 180),
            Characters.Guest(2).Busy(Duties.PlayPiano).At(-3.28f, 0, -2.35f, yaw: 150),
        },
    }.At(0, Stage.Height, Stage.Middle);

    static SceneObject Around() => new("Around")
    {
        Children =
        {
            // The doorman and the lady who greets.
            Characters.Staff(2).Busy(Duties.Wait).At(-2.6f, 0, Shell.Front + 1.5f, yaw: 30),
            Characters.Staff(1).Busy(Duties.Wait).At(2.8f, 0, Shell.Front + 6, yaw: -120),
            Characters.Guest(3).Busy(Pastimes.Chat).WithDrink().At(-5.6f, 0, -14, yaw: 60),
            Characters.Guest(0).Busy(Pastimes.Chat).WithDrink().At(-4.6f, 0, -13.5f, yaw: -120),
            Characters.Guest(1).Busy(Pastimes.Chat).WithDrink().At(11.6f, 0, 10, yaw: 150),
            Characters.Guest(6).Busy(Pastimes.Chat).WithDrink().At(12.1f, 0, 9, yaw: -30),
            Pair(1, 11, -3.1f, 7.6f, 25), Pair(5, 4, 3, 8.4f, -50),
        },
    };

    /// <summary>Between the bar and the blackjack tables.</summary>
    static SceneObject Waitress()
    {
        // Used twice, for the Rounds component and for the tray object below; both must get the
        // same place.
        var tray = new Vector3(-0.3f, 1.2f, 0.34f);
        var waitress = OnRounds(Characters.Staff(3), new Rounds { tray = tray,
            stops = [new(11.3f, 0, 5.3f), new(3.1f, 0, 5.3f), new(3.1f, 0, -12), new(11.3f, 0, -12)] });
        waitress.Children.Add(new SceneObject("Tray")
        {
            Components =
            {
                new MeshRenderer { mesh = Shapes.Cylinder(0.19f, 0.015f, 14), material = Decor.Gold },
                new MeshRenderer { mesh = Shapes.Cylinder(0.02f, 0.13f, 6, 0.04f).Moved(0, 0.07f, 0.09f).Tinted(Palette.Rose)
                    .Ring(3), material = OwnLight },
            },
        }.At(tray));
        // Starts on the straight line between her last stop and her first, both at x = 11.3, and
        // so already on her round.
        return waitress.At(11.3f, 0, -6);
    }

    /// <summary>Cannot decide which machine will bring luck.</summary>
    static SceneObject Stroller() => OnRounds(Characters.Guest(7), new Rounds
    {
        stay = 5, pace = 0.75f, stops = [new(-10.85f, 0, -12), new(-10.85f, 0, 5.3f), new(-3.1f, 0, 5.3f), new(-3.1f, 0, -11.6f)],
    }).At(-10.85f, 0, -4);

    /// <summary>
    /// Uses the general "Animators/Human" controller, not one of the fixed routines, since these
    /// people change between walking and standing. The body is kinematic, so it is moved by code
    /// and not by forces or gravity.
    /// </summary>
    static SceneObject OnRounds(SceneObject person, Rounds rounds)
    {
        person.Children.Add(GroundShadow.Build(person));
        // Set here for everybody on rounds and overwrites what the caller gave; to make one person
        // slower, use pace, as Stroller does.
        rounds.walkSpeed = Walking.WalkSpeed;
        return person.Doing(Resources.Load<AnimatorController>("Animators/Human")!).With(rounds)
            .With(new Body { isKinematic = true });
    }

    /// <summary>
    /// The two face each other, 0.24 to either side of the middle, and the parent turns them around
    /// it. At 9 degrees a second a full turn takes 40 seconds.
    /// </summary>
    static SceneObject Pair(int lady, int gentleman, float x, float z, float yaw) => new SceneObject("Dancers")
    {
        Components = { new Turntable { degreesPerSecond = 9 } },
        Children =
        {
            Characters.Guest(lady).Doing(Pastimes.Dance).At(0, 0, -0.24f),
            Characters.Guest(gentleman).Doing(Pastimes.Dance).At(0, 0, 0.24f, yaw: 180),
        },
    }.At(x, 0, z, yaw);
}
