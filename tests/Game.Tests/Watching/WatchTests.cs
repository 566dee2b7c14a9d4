/*
 * Stages one fault at a time in front of a watch and checks what it reports. Look alternates
 * between running the world and calling the watch, because a watch compares what it sees with
 * earlier looks. Most reports land in the shared findings, whose texts begin with a count;
 * StreetWatch keeps its own Tricks.
 */
using App.Player;
using Bots;
using Engine.Rendering;
using Game.Tests.Ai;

namespace Game.Tests.Watching;

/// <summary>What the random player sees of what a deed has left behind. Each fault is made by hand.</summary>
public sealed class WatchTests : StreetLifeTest
{
    readonly Findings findings = new();

    [Fact]
    public void Sees_somebody_who_sits_like_a_statue()
    {
        var (watch, person) = (new IdleWatch(findings), Citizen("Civilian", new(0, 0, 6)));
        Look(25, () => watch.Look([person]));
        Assert.Empty(findings.All);

        // All three have to stop: control, walking and animation. The first 25 seconds showed that
        // a living person isn't reported.
        person.Find<CharacterControl>()!.Enabled = false;
        person.FindBelow<NavmeshWalker>()!.Enabled = false;
        person.Find<Animator>()!.speed = 0;
        Look(25, () => watch.Look([person]));
        Assert.StartsWith("1 × stands or sits like a statue", Assert.Single(findings.All));
    }

    [Theory, InlineData("taxi", 1), InlineData("clownCar", 0)]
    public void Sees_somebody_vanish_but_not_into_the_clown_car(string kind, int found)
    {
        var (watch, person) = (new StreetWatch(), Citizen("Civilian", new(3, 0, 6)));
        Resources.Load<SceneObject>($"Vehicles/{kind}")!.Instantiate(new Vector3(0, 0, 6), Quaternion.Identity);
        World.Place(new SceneObject("Eye")
        {
            Tag = Tags.MainCamera, Transform = { LocalPosition = new(3, 1.5f, -2) }, Components = { new Camera() },
        });
        // The watch must have seen the person once before he vanishes, or there is nobody to miss.
        Look(0.5f, watch.Look);
        person.Active = false;
        Look(0.1f, watch.Look);
        Assert.Equal(found, watch.Tricks.Count());
    }

    [Theory, InlineData(0, 1), InlineData(10, 0)]
    public void Sees_somebody_drown_whom_nothing_has_touched(float harm, int found)
    {
        var (watch, person) = (new DrownWatch(findings), Citizen("Civilian", new(0, 0, 6)));
        var health = person.Find<Health>()!;
        // A harm of 0 leaves him untouched, so his drowning is reported. With 10 from the hero it
        // has a cause and is not.
        health.ApplyDamage(harm, DamageTypes.Punch, Hero);
        watch.Look([person], Hero.Transform.Position);
        person.Find<Drowning>()!.IsUnderWater = true;
        health.Kill(DamageTypes.Internal, null);
        watch.Look([person], Hero.Transform.Position);
        Assert.Equal(found, findings.All.Count());
    }

    [Fact]
    public void Sees_somebody_get_in_again_and_again_and_a_door_that_is_kept_for_nobody()
    {
        var (watch, person) = (new DoorWatch(findings), Citizen("Civilian", new(0, 0, 6)));
        var car = Resources.Load<SceneObject>("Vehicles/taxi")!.Instantiate(new Vector3(9, 0, 0), Quaternion.Identity);
        var door = car.Find<VehicleComponents>()!.doorReservator!;
        watch.Look([car]);
        // Each round shows the door once taken and once free. The check at the top of the loop
        // means that three rounds are still fine and the fourth brings the report.
        for (var time = 0; time < 4; time++)
        {
            Assert.Empty(findings.All);
            door.Reserve(person.Transform);
            watch.Look([car]);
            door.ReleaseReservation(person.Transform);
            watch.Look([car]);
        }
        Assert.StartsWith("1 × gets in again and again", Assert.Single(findings.All));

        door.Reserve(Hero.Transform);
        Look(35, () => watch.Look([car]));
        // Contains and not Single, since the report from the loop is still in the list.
        Assert.Contains(findings.All, static fault => fault.StartsWith("1 × keeps a door for himself"));
    }

    [Theory]
    [InlineData("propellerPlane", 2, "2 × car in a car")]
    [InlineData("propellerPlane", 12, "")]
    [InlineData("taxi", 3, "2 × car in a car")]
    public void Sees_what_stands_in_something_else(string kind, float apart, string fault)
    {
        var watch = new FootingWatch(findings);
        var player = new Bot(1, static () => [new Linger()]);
        // Kinematic bodies hang where they are put, so the two neither fall nor push each other
        // apart.
        for (var i = 0; i < 2; i++)
            Resources.Load<SceneObject>($"Vehicles/{kind}")!.Instantiate(new Vector3(20, 2, i * apart), Quaternion.Identity)
                .Find<Body>()!.isKinematic = true;
        Look(4, () => watch.Look([], World.FindAllByTag(Tags.Vehicle), player));
        // No finding gives the empty text, more than one throws, and whatever follows the colon is
        // cut off.
        Assert.Equal(fault, findings.All.SingleOrDefault("").Split(':')[0]);
    }

    /// <summary>
    /// The world runs half a second before each look, so 25 seconds make 50 looks, and even 0.1
    /// makes one.
    /// </summary>
    static void Look(float seconds, Action look)
    {
        for (var time = 0f; time < seconds; time += 0.5f)
        {
            Run(0.5f);
            look();
        }
    }
}
