namespace Game.Tests.TownSquare;

public sealed class SquareTests : GameTest
{
    static readonly Vector3 justBeforeTheFountain = new(0, 0, -3);

    readonly ScriptedInput hands = new();

    public SquareTests()
    {
        Input.Source = hands;
        SceneLoader.Load("Square");
        Run(0.1f);
    }

    static IEnumerable<NavigationAgent> Strollers => World.FindAll<NavigationAgent>().Where(agent => agent.Object.Tag != Tags.Player);

    [Fact]
    public void Strollers_give_way_to_each_other_and_take_their_rests()
    {
        var (rested, seated) = (new HashSet<NavigationAgent>(), new HashSet<NavigationAgent>());
        var pressed = 0;
        for (var second = 0; second < 120; second++)
        {
            Run(1);
            rested.UnionWith(Strollers.Where(stroller => stroller.IsStopped));
            seated.UnionWith(Strollers.Where(IsSeated));
            var walking = Strollers.Where(stroller => !stroller.IsStopped).Select(stroller => stroller.Transform.Position)
                .ToArray();
            pressed += walking.Count(one => walking.Any(other => other != one && Vector3.Distance(one, other) < 0.45f));
        }

        Assert.True(Strollers.Count() >= 12);
        Assert.Equal(Strollers.Count(), rested.Count);
        Assert.True(seated.Count >= 3, $"Only {seated.Count} sat down.");
        Assert.InRange(pressed, 0, 15);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_is_run_over_falls_and_walks_on_after_a_while()
    {
        var victim = RunOver(new(0, 0, -6));
        RunUntil(() => victim.Velocity.Length() > 1);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_lands_in_the_fountain_climbs_out_again()
    {
        var victim = RunOver(justBeforeTheFountain);
        RunUntil(() => victim.IsOnMesh && victim.Velocity.Length() > 1);
    }

    [Fact]
    public void Thrown_paint_stains_what_it_hits_and_fades()
    {
        hands.Hold(Key.B);
        RunUntil(() => World.Find<Decal>().Exists());
        hands.Release(Key.B);
        RunUntil(() => !World.Find<Decal>().Exists());
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void The_panel_takes_the_place_of_the_controls_and_stops_the_world()
    {
        var controls = World.Find<InputContainer>()!;
        Press(Key.Tab);
        Assert.False(controls.IsActiveAndEnabled);
        Assert.True(World.Find<Slider>().Exists());
        Assert.True(Time.Scale < 0.01f);

        Press(Key.Tab);
        Assert.True(controls.IsActiveAndEnabled);
        Assert.Equal(1, Time.Scale);
    }

    /// <summary>
    /// Somebody stands at a place, and the player sprints there from the south. Ends when the victim can walk again.
    /// </summary>
    NavigationAgent RunOver(Vector3 place)
    {
        var victim = Strollers.First();
        victim.speed = 0;
        victim.Transform.Position = place;
        World.FindByTag(Tags.Player)!.Transform.Position = place - Vector3.UnitZ * 5;
        hands.Hold(Key.W);
        hands.Hold(Key.LeftShift);
        RunUntil(() => victim.Find<Ragdoll>()!.IsLimp);
        hands.Release(Key.W);
        RunUntil(() => !victim.Find<Ragdoll>()!.IsLimp);
        victim.speed = 1.5f;
        return victim;
    }

    static bool IsSeated(NavigationAgent stroller) =>
        stroller.Find<Animator>()!.GetState().NameHash == Animator.Hash("Sit");

    void Press(Key key)
    {
        hands.Hold(key);
        Run(Time.PhysicsStep);
        hands.Release(key);
        Run(Time.PhysicsStep);
    }

    static void RunUntil(Func<bool> done)
    {
        for (var frame = 0; frame < 30 / Time.PhysicsStep && !done(); frame++)
            Run(Time.PhysicsStep);
        Assert.True(done());
    }
}
