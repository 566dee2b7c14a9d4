/*
 * Shows where the rope takes the hero, or brings what it has caught. Most tests hand
 * RopeController a hit made by HitOf and so need no aiming, while others press Q under the camera
 * from the Eye scene. They then let time run until the rope has ended and look at what follows:
 * climbing on a wall, a roll on a floor, or a limp body that gets up again. The constructor gives
 * the hero a moment in the world before any of this.
 */
namespace Game.Tests.Player;

public sealed class RopeTests : HeroTest
{
    readonly SceneObject hero;
    readonly RopeController rope;

    public RopeTests()
    {
        hero = Meet();
        rope = Of<RopeController>(hero);
        Run(0.2f);
    }

    [Fact]
    public void A_wall_pulls_the_hero_up_and_he_holds_on()
    {
        var wall = Block(new(0, 0, 30), new(20, 30, 4), Layers.Climbable);
        // The wall reaches from z = 28 to 32, so the point lies on its near face, halfway up, and
        // the normal looks back at the hero.
        rope.Run(HitOf(wall, new(0, 15, 28), -Vector3.UnitZ));
        Assert.True(rope.Running());
        RunUntil(() => !rope.Running(), 5);
        // Climbing has to take over within a tenth of a second, or he would begin to fall; the
        // second that follows shows that he stays.
        RunUntil(Of<ClimbController>(hero).Running, 0.1f);
        Run(1);
        Assert.True(Of<ClimbController>(hero).Running());
        // He hangs with his feet up to 3 m below the point that was hit, at 15 m.
        Assert.InRange(hero.Transform.Position.Y, 12, 15);
        Assert.Equal(1, hero.Transform.Up.Y, 0.02f);
    }

    /// <param name="rest">Seconds for which he hangs there: at 0 the turn that ends his way is still under way.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Whoever_hangs_on_a_wall_is_pulled_on_up_it(float rest)
    {
        var wall = Block(new(0, 0, 30), new(20, 60, 4), Layers.Climbable);
        // The second pull comes from the key and not from HitOf, so it needs the camera that a
        // player has.
        Eye.DestroyNow();
        Resources.Load<SceneObject>("Scenes/Eye")!.Instantiate();
        rope.Run(HitOf(wall, new(0, 15, 28), -Vector3.UnitZ));
        RunUntil(() => !rope.Running(), 5);
        Run(rest);
        Press(Key.Q);
        RunUntil(() => !rope.Running(), 5);
        Run(0.5f);
        // The first pull aimed at 15 m, so 30 m can only be reached by a second one. This also
        // catches a press that did nothing, after which the wait above would end at once.
        Assert.InRange(hero.Transform.Position.Y, 30, 42);
        Assert.True(Of<ClimbController>(hero).Running());
    }

    [Fact]
    public void Whoever_hammers_on_its_key_is_pulled_all_the_same_and_one_press_later_lets_go()
    {
        Block(new(0, 0, 70), new(40, 60, 4), Layers.Climbable);
        Eye.DestroyNow();
        Resources.Load<SceneObject>("Scenes/Eye")!.Instantiate();
        Run(0.2f);
        // A negative pitch looks up. Over the 68 m to the wall, 20 degrees raise the line by about
        // 25 m, well within its height of 60.
        World.Find<CameraRigController>()!.Pitch = -20;
        Run(0.2f);
        // If each press simply switched the rope on or off, the fourth would leave it off.
        for (var press = 0; press < 4; press++)
            Press(0.2f, Key.Q);
        Assert.True(rope.Running());
        Run(0.5f);
        Press(Key.Q);
        Assert.False(rope.Running());
    }

    [Fact]
    public void However_tired_he_is_he_holds_on_to_a_wall_to_which_he_is_pulled()
    {
        var wall = Block(new(0, 0, 30), new(20, 30, 4), Layers.Climbable);
        rope.Run(HitOf(wall, new(0, 15, 28), -Vector3.UnitZ));
        Run(0.3f);
        // He is tired while the rope already pulls, so that what is tested is the holding on at
        // the end and not the start.
        Tire(hero, 0.05f);
        RunUntil(() => !rope.Running(), 5);
        Run(1);
        Assert.True(Of<ClimbController>(hero).Running());
    }

    [Fact]
    public void In_flight_he_pulls_somebody_up_and_flies_on_but_a_wall_ends_it()
    {
        var wall = Block(new(0, 0, 30), new(20, 60, 4), Layers.Climbable);
        var citizen = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 12), Quaternion.Identity);
        var fly = Of<FlyController>(hero);
        Press(Key.F);
        Hands.Hold(Key.R);
        Run(1);
        Hands.Release(Key.R);
        rope.Run(HitOf(citizen, new(0, 1, 11.7f), -Vector3.UnitZ));
        RunUntil(() => !rope.Running(), 5);
        Assert.True(fly.Running());
        // Flying does without gravity, so the rope must not leave it switched on when it ends.
        Assert.False(Of<Body>(hero).useGravity);

        rope.Run(HitOf(wall, new(0, 20, 28), -Vector3.UnitZ));
        // No time has passed since the call: aiming the rope at a wall ends the flight at once,
        // before he gets there.
        Assert.False(fly.Running());
        RunUntil(Of<ClimbController>(hero).Running, 5);
    }

    [Fact]
    public void On_a_floor_he_arrives_with_a_roll()
    {
        // Its top is at 8 m and its near edge at z = 15, so the point hit lies 5 m in from the
        // edge.
        var roof = Block(new(0, 0, 25), new(20, 8, 20));
        hero.Transform.Position = new(0, 20, 0);
        rope.Run(HitOf(roof, new(0, 8, 20), Vector3.UnitY));
        RunUntil(() => !rope.Running(), 5);
        // This is read just as the rope ends, since he may still be in the air then; landing is
        // awaited afterwards.
        Assert.True(Of<PlayerAnimatorHandler>(hero).Roll);
        RunUntil(() => Of<CharacterControl>(hero).Grounded, 3);
        Run(1);
        Assert.Equal(8, hero.Transform.Position.Y, 0.05f);
        Assert.Equal(1, hero.Transform.Up.Y, 0.01f);
    }

    /// <summary>Hills are skins without an inside: whoever gets below them falls for ever.</summary>
    [Fact]
    public void From_above_he_lands_on_the_ground_not_in_it()
    {
        hero.Transform.Position = new(0, 130, 0);
        var hill = World.Place(new SceneObject("Hill")
        {
            Transform = { LocalPosition = new(0, 100, 20) }, Components = { new MeshCollider { mesh = Shapes.Plane(60, 60) } },
        });
        rope.Run(HitOf(hill, new(0, 100, 20), Vector3.UnitY));
        RunUntil(() => !rope.Running(), 5);
        Run(3);
        // Had he slipped through, three seconds of falling would have taken him some 44 m down,
        // far outside the tolerance.
        Assert.Equal(100, hero.Transform.Position.Y, 0.1f);
    }

    [Fact]
    public void People_are_dragged_over_and_get_up_again()
    {
        var citizen = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 15), Quaternion.Identity);
        Run(0.1f);
        var health = Of<Health>(citizen);
        var before = health.GetCurrentHealthNumeric();
        rope.Run(HitOf(citizen, new(0, 1, 14.7f), -Vector3.UnitZ));
        var helper = Of<RagdollHelper>(citizen);
        Assert.True(helper.VeryRagdolled);
        // The harm of 5 is done by the call itself, as no time has run since the health was read.
        Assert.Equal(before - 5, health.GetCurrentHealthNumeric());
        RunUntil(() => !rope.Running(), 5);
        // The hips tell where a limp body lies; the citizen's own position is checked only after
        // he has got up.
        Assert.InRange(helper.HipsTransform.Position.Z, 0, 5);
        RunUntil(() => !helper.Ragdolled, 15);
        Assert.InRange(citizen.Transform.Position.Y, -0.05f, 0.1f);
    }

    /// <summary>He can do nothing else while he pulls.</summary>
    [Fact]
    public void Whoever_is_caught_behind_a_wall_is_let_go()
    {
        var citizen = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 15), Quaternion.Identity);
        Block(new(0, 0, 8), new(12, 4, 1));
        Run(0.1f);
        rope.Run(HitOf(citizen, new(0, 1, 14.7f), -Vector3.UnitZ));
        RunUntil(() => !rope.Running(), 5);
        // The wall stands from z = 7.5 to 8.5, so his hips have to stay on the far side while the
        // rope gives up by itself.
        Assert.InRange(Of<RagdollHelper>(citizen).HipsTransform.Position.Z, 8, 16);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_motorbike_that_was_pulled_over_gets_up_slowly_and_only_where_there_is_room(bool isCovered)
    {
        var bike = Resources.Load<SceneObject>("Vehicles/motorbike")!.Instantiate(new(0, 0, 25), Quaternion.Identity);
        Run(2);
        rope.Run(HitOf(bike, new(0, 0.8f, 24), -Vector3.UnitZ));
        // An up vector this flat means that it leans by 87 degrees or more.
        RunUntil(() => bike.Transform.Up.Y < 0.05f, 5);
        // The cover can be laid only now, since its place depends on where the motorbike came to
        // lie.
        var roof = isCovered ? Block(bike.Transform.Position with { Y = 0.5f }, new(4, 0.2f, 4)) : null;
        var (fastest, last) = (0f, bike.Transform.Up);
        void Watch(float seconds)
        {
            for (var time = 0f; time < seconds; time += Picture)
            {
                Run(Picture);
                // Arguments are evaluated from left to right, so the first is still the old
                // direction while the second stores the new one. One call thus measures the turn
                // since the last picture and prepares the next.
                fastest = MathF.Max(fastest, Maths.Angle(last, last = bike.Transform.Up));
            }
        }
        Watch(6);
        if (isCovered)
        {
            // 0.6 stands for a lean of 53 degrees: it may stir under the cover but not rise
            // through it.
            Assert.True(bike.Transform.Up.Y < 0.6f, "It stands in what lies over it.");
            roof!.Destroy();
            Watch(4);
        }
        Assert.Equal(1, bike.Transform.Up.Y, 0.01f);
        // Springing up in a single picture would show as a turn of nearly 90 degrees.
        Assert.True(fastest < 8, $"It turns by {fastest:0} degrees at once.");
    }

    /// <summary>
    /// The distance is a fixed 1, however far away the point is.
    /// </summary>
    static RayHit HitOf(SceneObject thing, Vector3 point, Vector3 normal) => new(thing.Find<Collider>()!, point, normal, 1);
}
