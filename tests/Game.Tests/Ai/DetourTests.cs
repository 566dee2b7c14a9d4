/*
 * Checks that citizens find a way around what stands between them and their goal: a bus, a wall, a
 * tank, an open door or another person. The tests place the obstacle, send somebody off through
 * his NavmeshWalker or provoke him against the hero, run the world and measure how near he has
 * come. Where he is sent, his FreeWalkAIModule is switched off first, so that he has no walks of
 * his own in mind. Some tests also watch him on the way, because arriving late after treading on
 * the spot or wavering would otherwise pass.
 */
namespace Game.Tests.Ai;

public sealed class DetourTests : StreetLifeTest
{
    /// <summary>
    /// The bus stands at the origin, with the hero 3.5 metres to one side and the citizen as far to
    /// the other. He is brave and has been struck by the hero, so he wants to get at him.
    /// </summary>
    [Fact]
    public void Whom_a_standing_bus_keeps_from_the_hero_goes_around_it()
    {
        Hero.Transform.Position = new(-3.5f, 0.02f, 0);
        Resources.Load<SceneObject>("Vehicles/bus")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Run(1);
        var person = Citizen("Civilian", new(3.5f, 0, 0), AITemperament.Brave);
        AIScanner.LastNoiseTime = Time.Now;
        person.Find<Health>()!.ApplyDamage(5, DamageTypes.Punch, Hero);
        var nearest = float.MaxValue;
        for (var second = 0; second < 14; second++)
        {
            // The noise is renewed each second so that it stays recent through all 14 seconds.
            // Only the smallest distance counts, as he may step back again in the fight.
            AIScanner.LastNoiseTime = Time.Now;
            Run(1);
            nearest = MathF.Min(nearest, DistanceToHero(person));
        }
        Assert.InRange(nearest, 0, 2);
    }

    /// <summary>
    /// The wall reaches from x = -40 to x = 4 and from z = 6.5 to 7.5, so the near way from z = 10
    /// to z = 4 leads around its end at x = 4. The ambulance at x = 2.2 stands just on that way.
    /// </summary>
    [Fact]
    public void Whoever_has_to_get_around_a_wall_and_a_parked_ambulance_goes_around_both()
    {
        // The navigation mesh is made anew with the wall in it.
        World.Place(new("Wall") { Components =
            { new BoxCollider { center = new(-18, 2, 7), size = new(44, 4, 1) }, new NavigationSurface() } });
        Resources.Load<SceneObject>("Vehicles/ambulance")!.Instantiate(new Vector3(2.2f, 0.05f, 10.6f), Quaternion.Identity);
        var person = Citizen("Civilian", new(0, 0, 10));
        person.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        var (legs, goal) = (person.FindBelow<NavmeshWalker>()!, new Vector3(0, 0, 4));
        legs.GoToPosition(legs, goal, NavmeshWalkerSpeed.Walk);
        Run(22);
        Assert.InRange(Vector3.Distance(person.Transform.Position, goal), 0, 1);
    }

    /// <summary>It finds ways itself, so no path leads around it.</summary>
    /// <param name="aside">Metres from the middle of its back to where he walks against it.</param>
    [Theory]
    [InlineData(-1.2f)]
    [InlineData(-0.9f)]
    [InlineData(0)]
    [InlineData(0.9f)]
    public void Whoever_comes_up_behind_a_tank_goes_past_it_on_the_nearer_side(float aside)
    {
        Hero.Transform.Position = new(0, 0.02f, -30);
        var tank = Resources.Load<SceneObject>("Vehicles/enemyTank")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        tank.Find<TankAIController>()!.Enabled = false;
        var person = Citizen("Civilian", new(aside, 0, 5));
        person.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        var (legs, goal) = (person.FindBelow<NavmeshWalker>()!, new Vector3(0, 0, -8));
        legs.GoToPosition(legs, goal, NavmeshWalkerSpeed.Walk);
        RunUntil(() =>
        {
            // The product is negative only when he is on the other side of the middle: with aside
            // at -0.9, x = 0.2 gives -0.18 and fails. With aside at 0 it is zero wherever he goes,
            // so both sides are allowed.
            Assert.True(person.Transform.Position.X * aside >= 0, "He goes to and fro behind it.");
            return Vector3.Distance(person.Transform.Position, goal) < 1;
        }, 18);
    }

    [Fact]
    public void Nobody_is_caught_between_a_bus_and_its_open_door()
    {
        Hero.Transform.Position = new(0, 0.02f, -9);
        var bus = Resources.Load<SceneObject>("Vehicles/bus")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Run(1);
        var door = bus.Find<VehicleComponents>()!.door!;
        door.LocalRotation = Maths.Euler(0, 45);
        // He starts 0.6 metres from the door's own position, which is read only after the bus has
        // had a second to come to rest.
        var person = Citizen("Civilian", new(door.Position.X, 0, door.Position.Z - 0.6f));
        person.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        var (legs, goal) = (person.FindBelow<NavmeshWalker>()!, new Vector3(8, 0, 12));
        legs.GoToPosition(legs, goal, NavmeshWalkerSpeed.Walk);
        Run(20);
        Assert.InRange(Vector3.Distance(person.Transform.Position, goal), 0, 1);
    }

    /// <param name="seed">Decides which side he tries first.</param>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whoever_does_not_fit_between_somebody_and_a_wall_goes_another_way_instead_of_treading_there(int seed)
    {
        Chance.Seed(seed);
        // The wall fills x = 0 to 1 and z = 6 to 18. The officer's middle is 0.7 metres from it,
        // and being kinematic he can't be pushed aside. Unlike the wall in the other test, this
        // one has no NavigationSurface.
        World.Place(new("Wall") { Components = { new BoxCollider { center = new(0.5f, 2, 12), size = new(1, 4, 12) } } });
        Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(new Vector3(-0.7f, 0, 12.55f), Quaternion.Identity)
            .Find<RigidbodyHelper>()!.SetKinematic(true, this);
        var person = Citizen("Civilian", new(-0.28f, 0, 12));
        person.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        var (legs, animator, goal) = (person.FindBelow<NavmeshWalker>()!, person.Find<Animator>()!, new Vector3(-0.6f, 0, 22));
        legs.GoToPosition(legs, goal, NavmeshWalkerSpeed.Walk);
        var (treads, longest) = (0f, 0f);
        for (var time = 0f; time < 20; time += Picture)
        {
            Run(Picture);
            // He treads on the spot when his legs are animated forward while he hardly moves. One
            // picture of real movement sets the time back to zero, so longest holds the longest
            // unbroken stretch and not the sum.
            treads = animator.GetFloat("Forward") > 0.3f && legs.GetLastVelocity().Length() < 0.1f ? treads + Picture : 0;
            longest = MathF.Max(longest, treads);
        }
        Assert.InRange(longest, 0, 0.5f);
        Assert.InRange(Vector3.Distance(person.Transform.Position, goal), 0, 1);
    }
}
