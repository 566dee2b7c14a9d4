/*
 * Rides boards through a half pipe, a loop and over a kerb, and checks the rider's gaze, his
 * sounds and the camera meanwhile. Roll seats the hero, gives the board its speed and holds W;
 * Leave undoes that, so tests that try several speeds in one world must call the two in pairs.
 * Heights and falls are looked at after every picture, because a state at the end would not show
 * what happened on the way.
 */
namespace Game.Tests.Vehicles;

public sealed class SkateboardTests : YardTest
{
    [Theory]
    [InlineData("skateboard")]
    [InlineData("trickboard")]
    [InlineData("longboard")]
    public void Whoever_only_holds_the_key_rides_the_half_pipe_up_and_down(string id)
    {
        Resources.Load<SceneObject>("City/Props/HalfPipe")!.Instantiate(new(60, 0, 0), Quaternion.Identity);
        foreach (var speed in (float[])[4, 7, 10])
        {
            // The maximum starts anew for each speed, as every ride has to reach the height by
            // itself.
            var (board, highest) = (Roll(id, new(61, 0.2f, 1), speed), 0f);
            for (var time = 0f; time < 12; time += Picture)
            {
                Run(Picture);
                highest = MathF.Max(highest, board.Transform.Position.Y);
                Assert.True(board.Driver.Exists(), $"Begun with {speed} m/s, he falls after {time:0} s.");
            }
            // By v²/2g, a start at 4 m/s is worth only about 0.8 m, so the slow rides must gain
            // height from the held key.
            Assert.True(highest > 2.5f, $"Begun with {speed} m/s, he only comes {highest:0.0} m high.");
            Leave(board);
        }
    }

    [Theory]
    [InlineData(4)]
    [InlineData(-4)]
    public void A_skater_looks_where_he_rolls_also_tail_first(float speed)
    {
        var board = Take(Put("skateboard"));
        Run(0.5f);
        board.Find<Body>()!.Velocity = new(0, 0, speed);
        Run(1.5f);
        var (way, head) = (board.Find<Body>()!.Velocity, Hero.Find<Animator>()!.GetBone(HumanBone.Head)!);
        // The gaze is compared with the velocity and not with the board, so one check serves both
        // directions. A dot product of 0.7 allows about 45 degrees.
        Assert.True(Vector3.Dot(head.Forward, Vector3.Normalize(way)) > 0.7f, $"He rolls to {way} and looks to {head.Forward}.");
    }

    /// <param name="yaw">Degrees by which he comes in askew.</param>
    /// <param name="aside">Metres from the middle of the lane.</param>
    [Theory]
    [InlineData("skateboard", 0, 1.5f)]
    [InlineData("trickboard", -7, 0)]
    [InlineData("longboard", 7, -1)]
    public void Whoever_takes_a_run_up_rides_the_loop_of_the_skate_park_upside_down_and_on(string id, float yaw, float aside)
    {
        LoadQuietCity();
        var (hero, loop) = (World.FindByTag(Tags.Player)!.Transform, World.FindByName("Loop")!.Transform);
        var way = Maths.Euler(0, yaw) * loop.Rotation;
        // The start lies 16 m back along the askew direction, so at any yaw the run-up leads
        // through the same point, aside from the middle of the lane.
        var start = loop.TransformPoint(new(aside, 0.2f, 0)) - Vector3.Transform(Vector3.UnitZ, way) * 16;
        hero.Position = start + new Vector3(2, 0, 0);
        var board = Put(id, start);
        board.Transform.Rotation = way;
        VehicleDrivers.Of(hero, VehicleType.Skateboard)!.RunDirectlySitting(board);
        Run(0.5f);
        Hands.Hold(Key.W);
        // Up.Y below -0.5 means tilted by more than 120 degrees. The top must come first, as the
        // low height awaited next is also true at the start.
        RunUntil(() => board.Transform.Position.Y > 11 && board.Transform.Up.Y < -0.5f, 8);
        RunUntil(() => board.Transform.Position.Y < 0.5f, 4);
        Run(0.7f);
        Assert.True(board.Driver.Exists(), "He has fallen.");
    }

    [Fact]
    public void Nobody_hears_steps_while_it_rolls()
    {
        Take(Put("skateboard"));
        Run(1);
        Hands.Hold(Key.W);
        for (var time = 0f; time < 3; time += Picture)
        {
            Run(Picture);
            Assert.False(Hero.Find<AudioSource>()!.IsPlaying);
        }
    }

    [Fact]
    public void Whoever_looks_aside_sees_that_side_until_the_mouse_has_rested_for_a_while()
    {
        Take(Put("skateboard"));
        Run(2);
        var behind = Aside();
        for (var step = 0; step < 10; step++)
        {
            Hands.MoveMouse(Input.MousePosition + new Vector2(20, 0));
            Run(Picture);
        }
        Run(0.5f);
        // The mouse has moved by 200 in all. Half a second later the view must still be at least
        // 20 degrees farther aside than before.
        Assert.InRange(Aside(), behind + 20, 180);
        Run(2);
        Assert.Equal(behind, Aside(), 5f);

        // DeltaAngle takes the short way round, so 350 and 10 degrees are 20 apart. Without the
        // sign, left and right count alike, and 180 is the most there can be.
        float Aside() => MathF.Abs(Maths.DeltaAngle(Hero.Root.Transform.EulerAngles.Y, Camera.Main!.Transform.EulerAngles.Y));
    }

    [Fact]
    public void A_kerb_does_not_throw_a_skateboard_into_the_air()
    {
        World.Place(new SceneObject("Road") { Layer = Layers.Ground, Transform = { LocalPosition = new(300, -0.5f, 0) },
            Components = { new BoxCollider { size = new(60, 1, 200) } } });
        // The road's top is at 0 and the pavement's at 0.15 m, beginning at z = 0: that edge is
        // the kerb.
        World.Place(new SceneObject("Pavement") { Layer = Layers.Ground, Transform = { LocalPosition = new(300, 0.075f, 50) },
            Components = { new BoxCollider { size = new(60, 0.15f, 100) } } });
        for (var speed = 8; speed < 20; speed++)
        {
            // Faster boards start farther back: 8 m before the kerb at 8 m/s, 13.5 m at 19 m/s.
            // Each gets there in about a second or less, well within the 3 s watched.
            var board = Roll("skateboard", new(300, 0, -4 - speed / 2f), speed);
            var highest = 0f;
            for (var time = 0f; time < 3; time += Picture)
            {
                Run(Picture);
                highest = MathF.Max(highest, board.Transform.Position.Y);
            }
            Assert.True(highest < 0.7f, $"With {speed} m/s it flies {highest:0.0} m high.");
            Leave(board);
        }
    }

    VehicleComponents Roll(string id, Vector3 from, float speed)
    {
        var board = Take(Put(id, from));
        Run(0.3f);
        board.Find<Body>()!.Velocity = new(0, 0, speed);
        Hands.Hold(Key.W);
        return board;
    }

    /// <summary>
    /// The rider gets off before the board is destroyed, and his states are reset before the next
    /// Roll seats him again.
    /// </summary>
    void Leave(VehicleComponents board)
    {
        Hands.Release(Key.W);
        board.KickOffEverybody();
        board.Object.Destroy();
        Hero.Find<Resetor>()!.ResetStates();
        Hero.Transform.Position = new(0, 0.2f, -20);
        Run(0.5f);
    }
}
