/*
 * Checks how patrols, guards, defenders of a neighbourhood and officers carry out their duty. For
 * patrols and guards a test adds the module to the object that carries the citizen's
 * AITransitions, registers it there and fills in the shared Blackboard with points or a post. It
 * then runs the world in short steps and notes where he goes, how fast, or which module is at
 * work. Order and Mind give access to those transitions and to their object.
 */
namespace Game.Tests.Ai;

/// <summary>Those who have been told to keep the hero away from something.</summary>
public sealed class DutyTests : StreetLifeTest
{
    /// <summary>
    /// The patrol and the guard are tested in one world, 50 metres apart. The hero comes near the
    /// guard only after both have been seen to do their duty in peace.
    /// </summary>
    [Fact]
    public void A_patrol_goes_round_its_points_and_a_guard_turns_on_who_comes_too_near()
    {
        var (patrol, guard) = (Citizen("Gangster", new(20, 0, 20)), Citizen("Gangster", new(-30, 0, 0)));
        var points = new[] { new Vector3(20, 0, 26), new Vector3(26, 0, 26), new Vector3(26, 0, 20) }
            .Select(at => World.Place(new("Point") { Transform = { LocalPosition = at }, Components = { new PatrolPoint() } })
                .Find<PatrolPoint>()!).ToArray();
        Order(patrol).RegisterPatrolModule(Mind(patrol).Add<PatrolAIModule>());
        Order(patrol).Blackboard.PatrolPoints.AddRange(points);
        // The post is 4 metres from where he starts, so he has to walk to it before he can be
        // found standing there.
        var board = Order(guard).Blackboard;
        (board.GuardPosition, board.IsForceAgressive) =
            (World.Place(new("Post") { Transform = { LocalPosition = new(-30, 0, 4) } }).Transform, true);
        Order(guard).RegisterGuardModule(Mind(guard).Add<GuardAIModule>());

        var visits = new List<int>();
        for (var step = 0; step < 400 && visits.Count < 4; step++)
        {
            Run(0.1f);
            var at = Array.FindIndex(points, point => Vector3.Distance(point.Position, patrol.Transform.Position) < 0.6f);
            // A point is noted once per visit, although he is within 0.6 metres of it for several
            // steps. Coming back to the first point after the last makes the fourth entry, and the
            // loop ends there or after 40 seconds.
            if (at >= 0 && (visits.Count == 0 || visits[^1] != at))
                visits.Add(at);
        }
        Assert.Equal([0, 1, 2, 0], visits);
        Assert.True(Does<GuardAIModule>(guard) && Vector3.Distance(guard.Transform.Position, new(-30, 0, 4)) < 0.7f);

        Hero.Transform.Position = new(-30, 0, 20);
        Run(4);
        Assert.True(Does<FightAIModule>(guard) || Does<ShotAIModule>(guard));
    }

    /// <summary>
    /// He is thrown from his post at z = 14 to z = 44, which is 30 metres. That is far enough to
    /// see him change pace twice on the way back, at 20 and at 10 metres.
    /// </summary>
    [Fact]
    public void A_guard_who_was_thrown_far_from_his_post_runs_back_and_walks_the_last_steps()
    {
        var guard = Citizen("Gangster", new(0, 0, 16));
        Order(guard).RegisterGuardModule(Mind(guard).Add<GuardAIModule>());
        var post = Order(guard).Blackboard.GuardPosition =
            World.Place(new("Post") { Transform = { LocalPosition = new(0, 0, 14) } }).Transform;
        Run(5);
        guard.Find<RagdollHelper>()!.Ragdolled = true;
        guard.Transform.Position = new(0, 0.1f, 44);
        RunUntil(() => Does<GuardAIModule>(guard));

        var (legs, paces) = (guard.FindBelow<NavmeshWalker>()!, new List<(NavmeshWalkerSpeed, float)>());
        // In the first second he may still be standing, so Stay counts as arrival only after that.
        for (var time = 0f; legs.State != NavmeshWalkerState.Stay || time < 1; time += 0.1f)
        {
            Assert.True(time < 40, "He never arrives.");
            Run(0.1f);
            // Only a change of pace is noted, together with the distance left at that moment.
            // Standing is left out, as it would break up the order of the three paces.
            if (legs.Speed != NavmeshWalkerSpeed.Stand && (paces.Count == 0 || paces[^1].Item1 != legs.Speed))
                paces.Add((legs.Speed, Vector3.Distance(guard.Transform.Position, post.Position)));
        }
        Assert.Equal([NavmeshWalkerSpeed.RunFast, NavmeshWalkerSpeed.Run, NavmeshWalkerSpeed.Walk],
            paces.Select(static pace => pace.Item1));
        // The first pace has no distance to check, since he takes it up wherever he got to his
        // feet. The other two may be a metre off, because he is looked at only ten times a second.
        Assert.Equal((20f, 10f), (paces[1].Item2, paces[2].Item2),
            static (a, b) => MathF.Abs(a.Item1 - b.Item1) < 1 && MathF.Abs(a.Item2 - b.Item2) < 1);
        Assert.InRange(Vector3.Distance(guard.Transform.Position, post.Position), 0, 0.6f);
    }

    /// <summary>
    /// The next point is drawn at random but must differ from the last one. Sixty draws are
    /// compared in neighbouring pairs, and the count of three shows that no point is left out.
    /// </summary>
    [Fact]
    public void A_patrol_without_an_order_never_goes_where_it_has_just_been()
    {
        var patrol = Citizen("Gangster", new(0, 0, 20));
        var module = Mind(patrol).Add<PatrolAIModule>();
        Order(patrol).RegisterPatrolModule(module);
        var board = Order(patrol).Blackboard;
        board.IsRandomPatrol = true;
        for (var i = 0; i < 3; i++)
            board.PatrolPoints.Add(World.Place(new("Point") { Transform = { LocalPosition = new(i * 4, 0, 24) },
                Components = { new PatrolPoint() } }).Find<PatrolPoint>()!);
        Run(0.1f);

        var visits = Enumerable.Range(0, 60).Select(_ => module.GetNextPatrolPoint()).ToArray();
        Assert.All(visits.Zip(visits.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.Equal(3, visits.Distinct().Count());
    }

    /// <summary>
    /// The limit lies between 19 and 21 metres. A hero in a car is left alone even at 5 metres.
    /// </summary>
    [Theory]
    [InlineData(19, false, true)]
    [InlineData(21, false, false)]
    [InlineData(5, true, false)]
    public void Whoever_guards_his_neighbourhood_attacks_a_hero_on_foot_until_he_leaves(float distance, bool drives, bool attacks)
    {
        var person = Citizen("Gangster", new(0, 0, 60), AITemperament.Fearful);
        // He doesn't walk away.
        person.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        var mind = Order(person);
        mind.Object.Add<AttackNearbyPlayer>().StopAgroOnDistanceLeave = true;
        Hero.Transform.Position = person.Transform.Position - Vector3.UnitZ * distance;
        if (drives)
            Hero.Find<CarDriver>()!.RunDirectlySitting(
                Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(Hero.Transform.Position, Quaternion.Identity)
                    .Find<VehicleComponents>()!);
        Run(1.2f);
        // The temperament shows the change as well: he is made fearful and becomes brave only when
        // he attacks.
        Assert.Equal((attacks ? AITemperament.Brave : AITemperament.Fearful, attacks),
            (mind.temperament, mind.AggressionTracker.GetAggresion()));

        // The hero is now 60 metres away, so the anger has to end. For those who never attacked,
        // this checks that it doesn't begin late.
        Hero.Transform.Position = Vector3.Zero;
        Run(1.2f);
        Assert.False(mind.AggressionTracker.GetAggresion());
    }

    /// <summary>
    /// He is led to the body by hand: the dead man becomes his target first, and then he is told to
    /// follow one of its bones. Only when he has begun to investigate are his hips watched.
    /// </summary>
    [Fact]
    public void An_officer_at_a_dead_body_bends_over_it_and_squats_down_to_it_in_turn()
    {
        // Else he would rather go for the hero as soon as he sees him.
        World.Find<CrimeManager>()!.criminalityTresholds = [500];
        var body = Citizen("Civilian", new(0, 0, 14)).Find<Health>()!;
        body.Kill(DamageTypes.Punch, null);
        Run(1);
        var officer = Citizen("Officer", new(4, 0, 14));
        var duty = officer.FindBelow<PoliceAIModule>()!;
        duty.DeathTarget = new(body);
        Run(0.1f);
        officer.FindBelow<NavmeshWalker>()!.FollowTransform(duty, body.GetTargetBone(), NavmeshWalkerSpeed.Walk);
        RunUntil(() => officer.Find<PlayerAnimatorHandler>()!.Investigate, 10);
        var (hips, isLow) = (officer.Find<Animator>()!.GetBone(HumanBone.Hips)!, false);
        // The comparison with 0.6 metres is made first and its result then compared with isLow.
        // The four turns therefore wait for high, low, high and low hips, with 10 seconds for
        // each.
        for (var turn = 0; turn < 4; turn++, isLow = !isLow)
            RunUntil(() => hips.Position.Y < 0.6f == isLow, 10);
    }

    static AITransitions Order(SceneObject person) => person.FindBelow<AITransitions>()!;

    /// <summary>
    /// Modules for guards and patrols are added to this object, not to the citizen himself.
    /// </summary>
    static SceneObject Mind(SceneObject person) => Order(person).Object;
}
