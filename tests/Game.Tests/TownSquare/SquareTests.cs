/*
 * Loads the square afresh for each test and watches its people, its fountain, its paint, its panel
 * and its stall. The tests act by moving somebody or by holding and pressing keys, then let time
 * run until the effect shows in the world. Strollers searches the world again at each use, while
 * the first test keeps the people it found at the start as keys to their first positions.
 */
namespace Game.Tests.TownSquare;

public sealed class SquareTests : GameTest
{
    public SquareTests()
    {
        SceneLoader.Load("Square");
        Run(0.1f);
    }

    static List<PastimeAIModule> Strollers => World.FindAll<PastimeAIModule>();

    [Fact]
    public void People_stroll_about_and_sit_down()
    {
        var begin = Strollers.ToDictionary(person => person, person => person.ComponentsRoot.Position);
        // Both sets only grow, so it is enough that each person has walked away once and that
        // three have sat down at some time, not all together.
        var (moved, seated) = (new HashSet<PastimeAIModule>(), new HashSet<PastimeAIModule>());
        // Whoever finds company sits or talks for minutes where he is.
        for (var second = 0; second < 600 && (moved.Count < begin.Count || seated.Count < 3); second++)
        {
            Run(1);
            // Measured from where each person began, so small steps on the spot do not add up to a
            // walk.
            moved.UnionWith(Strollers.Where(person => Vector3.Distance(begin[person], person.ComponentsRoot.Position) > 4));
            seated.UnionWith(Strollers.Where(person => person.ComponentsRoot.Find<PlayerAnimatorHandler>()!.SitDown));
        }

        // The loop also ends when its 600 seconds are used up, so the goals are checked again
        // here, along with a crowd of at least twelve.
        Assert.True(begin.Count >= 12 && moved.Count == begin.Count && seated.Count >= 3,
            $"{moved.Count} of {begin.Count} went somewhere, {seated.Count} sat down.");
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_lands_in_the_fountain_climbs_out_again()
    {
        var victim = Strollers[0].ComponentsRoot;
        // About 1.3 from the middle of the square on the ground plane. He has to reach more than
        // 3.5 by himself.
        victim.Position = new(0.9f, 0.4f, 0.9f);

        RunUntil(() => Maths.Flat(victim.Position).Length() > 3.5f);
    }

    [Fact]
    public void Thrown_paint_stains_what_it_hits_and_fades()
    {
        Hands.Hold(Key.B);
        RunUntil(() => World.Find<Decal>().Exists());
        // The key must be up before the wait, or new stains could keep replacing those that fade.
        Hands.Release(Key.B);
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
        // The world is slowed almost to a halt and not necessarily to zero, so the test asks only
        // for a very small scale.
        Assert.True(Time.Scale < 0.01f);

        Press(Key.Tab);
        Assert.True(controls.IsActiveAndEnabled);
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void A_stall_in_a_hot_gaze_falls_to_pieces()
    {
        var stall = World.FindAll<BreakableItem>().First(static one => one.Object.Name == "Fruit stall");
        // The hero stands 4 units from the stall on its Z side and faces it, since the offset is
        // +Z and he looks along -Z.
        World.FindByTag(Tags.Player)!.Transform
            .SetPose(stall.Transform.Position + new Vector3(0, 0.1f, 4), Maths.LookRotation(-Vector3.UnitZ));
        Run(0.5f);
        // Aimed 0.6 above the stall's origin, so the gaze meets its body and not the ground at its
        // foot.
        ServiceLocator.GetCamera()!.Transform.LookAt(stall.Transform.Position + new Vector3(0, 0.6f, 0));
        Hands.Hold(Key.MouseRight);
        RunUntil(() => !stall.Exists(), 10);
        // The stall itself is gone by now, and its pieces must have taken its place.
        Assert.True(World.Find<FragmentableObject>().Exists());
        Assert.Empty(Log.Errors);
    }
}
