namespace Game.Tests.Ai;

/// <summary>Those who have been told to keep the hero away from something.</summary>
public sealed class DutyTests : StreetLifeTest
{
    [Fact]
    public void A_patrol_goes_round_its_points_and_a_guard_turns_on_who_comes_too_near()
    {
        var (patrol, guard) = (Citizen("Gangster", new(20, 0, 20)), Citizen("Gangster", new(-30, 0, 0)));
        var points = new[] { new Vector3(20, 0, 26), new Vector3(26, 0, 26), new Vector3(26, 0, 20) }
            .Select(at => World.Place(new("Point") { Transform = { LocalPosition = at }, Components = { new PatrolPoint() } }).Find<PatrolPoint>()!).ToArray();
        Order(patrol).RegisterPatrolModule(Mind(patrol).Add<PatrolAIModule>());
        Order(patrol).Blackboard.PatrolPoints.AddRange(points);
        var board = Order(guard).Blackboard;
        (board.GuardPosition, board.IsForceAgressive) = (World.Place(new("Post") { Transform = { LocalPosition = new(-30, 0, 4) } }).Transform, true);
        Order(guard).RegisterGuardModule(Mind(guard).Add<GuardAIModule>());

        var visits = new List<int>();
        for (var step = 0; step < 400 && visits.Count < 4; step++)
        {
            Run(0.1f);
            var at = Array.FindIndex(points, point => Vector3.Distance(point.Position, patrol.Transform.Position) < 0.6f);
            if (at >= 0 && (visits.Count == 0 || visits[^1] != at))
                visits.Add(at);
        }
        Assert.Equal([0, 1, 2, 0], visits);
        Assert.True(Does<GuardAIModule>(guard) && Vector3.Distance(guard.Transform.Position, new(-30, 0, 4)) < 0.7f);

        Hero.Transform.Position = new(-30, 0, 20);
        Run(4);
        Assert.True(Does<FightAIModule>(guard) || Does<ShotAIModule>(guard));
    }

    [Theory]
    [InlineData(19, false, true)]
    [InlineData(21, false, false)]
    [InlineData(5, true, false)]
    public void Whoever_guards_his_neighbourhood_attacks_a_hero_on_foot_until_he_leaves(float distance, bool drives, bool attacks)
    {
        var person = Citizen("Gangster", new(0, 0, 60), AITemperament.Fearful);
        var mind = Order(person);
        mind.Object.Add<AttackNearbyPlayer>().StopAgroOnDistanceLeave = true;
        Hero.Transform.Position = person.Transform.Position - Vector3.UnitZ * distance;
        if (drives)
            Hero.Find<CarDriver>()!.RunDirectlySitting(
                Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(Hero.Transform.Position, Quaternion.Identity).Find<VehicleComponents>()!);
        Run(1.2f);
        Assert.Equal((attacks ? AITemperament.Brave : AITemperament.Fearful, attacks), (mind.temperament, mind.AggressionTracker.GetAggresion()));

        Hero.Transform.Position = Vector3.Zero;
        Run(1.2f);
        Assert.False(mind.AggressionTracker.GetAggresion());
    }

    static AITransitions Order(SceneObject person) => person.FindBelow<AITransitions>()!;

    static SceneObject Mind(SceneObject person) => Order(person).Object;
}
