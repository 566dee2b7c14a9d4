/*
 * Walks, runs and jumps the hero over simple shapes, with the keys held for a while and his
 * position, ground contact or bones read afterwards. Conditions such as Grounded or RunningFast
 * serve as signals for the next step, so the order of the waits is part of each test. Distances
 * are worked out from his starting point at z = 0, from which W leads towards growing z unless the
 * camera is turned.
 */
namespace Game.Tests.Player;

public sealed class WalkingTests : HeroTest
{
    [Fact]
    public void The_hero_is_built_without_a_complaint_and_walks_within_two_frames()
    {
        var hero = Meet();
        Run(0.5f);
        Hands.Hold(Key.W);
        Run(2 * Time.PhysicsStep);
        Assert.True(Of<Animator>(hero).GetFloat("Forward") > 0);
        Run(2);
        // This amounts to 3 to 5 metres a second, with the start included.
        Assert.InRange(hero.Transform.Position.Z, 6, 10);
        Assert.InRange(hero.Transform.Position.Y, -0.03f, 0.03f);

        Hands.Release(Key.W);
        Run(0.5f);
        var stop = hero.Transform.Position;
        Run(1);
        // Half a second is enough to come to a halt; from then on he may not slide by more than 2
        // cm.
        Assert.Equal(stop.Z, hero.Transform.Position.Z, 0.02f);
        // The logs are read last, so that they cover his building, walking and stopping.
        Assert.Empty(Log.Errors);
        Assert.Empty(Log.Warnings);
    }

    [Fact]
    public void Whoever_plants_his_heel_to_stop_jumps_at_once_all_the_same()
    {
        var hero = Meet();
        var animator = Of<Animator>(hero);
        Run(0.2f);
        Hands.Hold(Key.W);
        Run(1);
        Hands.Release(Key.W);
        Run(0.1f);
        // This makes sure that the heel is really planted; without it the jump below might be an
        // ordinary one.
        Assert.StartsWith("StopOn", animator.GetClip(animator.LayerCount - 1)!.Name);

        Press(Key.Space);
        Assert.False(Of<CharacterControl>(hero).Grounded);
    }

    [Fact]
    public void Nobody_runs_on_the_spot_before_a_wall_but_along_it()
    {
        Block(new(0, 0, 3), new(100, 4, 1));
        var hero = Meet();
        Hands.Hold(Key.W);
        Run(2);
        Assert.Equal(0, Of<Animator>(hero).GetFloat("Forward"), 0.05f);

        // W is still held as well, so he pushes against the wall and has to slide along it.
        Hands.Hold(Key.D);
        Run(2);
        Assert.InRange(hero.Transform.Position.X, 3, 10);
    }

    [Theory]
    [InlineData(0.1f, 0)]
    [InlineData(1, 0.4f)]
    [InlineData(1, -0.4f)]
    public void Posts_and_corners_stop_nobody(float width, float aside)
    {
        // Moved 0.4 aside, the 1 m block still covers his line by 0.1 m, so he has to slip round
        // its corner.
        Block(new(aside, 0, 3), new(width, 4, width));
        var hero = Meet();
        Hands.Hold(Key.W);
        Run(3);
        Assert.True(hero.Transform.Position.Z > 6, $"He got to {hero.Transform.Position}.");
    }

    /// <param name="yaw">Degrees from straight at it.</param>
    /// <param name="away">Metres from it when he jumps.</param>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(0, 0.4f)]
    [InlineData(40, 2)]
    [InlineData(40, 0.4f)]
    [InlineData(60, 0.5f)]
    public void Whoever_runs_at_a_mesh_fence_gets_over_it_with_one_jump(float yaw, float away)
    {
        // Fences stand at x = -8, 0 and 8, so that a slanting run meets one too.
        for (var x = -8; x <= 8; x += 8)
            Resources.Load<SceneObject>("City/Props/MeshFence")!.Instantiate(new(x, 0, 5), Quaternion.Identity);
        Eye.Transform.Rotation = Maths.Euler(0, yaw);
        // He starts further to the left the more slanting his run is. At 60 degrees he sets out
        // from x = -6 and reaches the fence at about 2.7, at 40 degrees from -4 and at about 0.2.
        var hero = Meet(new(yaw * -0.1f, 0, 0));
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Z > 5 - away);
        Press(Key.Space);
        Run(1.5f);
        Assert.True(hero.Transform.Position.Z > 5.3f, $"He got to {hero.Transform.Position}.");
    }

    [Fact]
    public void Stairs_are_walked_up_and_a_ledge_is_fallen_off()
    {
        // The eighth step is 1.44 m high, level with the platform behind it, which ends at z =
        // 7.35.
        for (var step = 1; step <= 8; step++)
            Block(new(0, 0, 2 + step * 0.3f), new(6, step * 0.18f, 0.3f));
        Block(new(0, 0, 6), new(6, 8 * 0.18f, 2.7f));
        var hero = Meet();
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Z > 6);
        Assert.InRange(hero.Transform.Position.Y, 1.38f, 1.5f);
        // He keeps running, so the far edge of the platform comes next, and then the floor.
        RunUntil(() => !Of<CharacterControl>(hero).Grounded);
        RunUntil(() => hero.Transform.Position.Y < 0.05f && Of<CharacterControl>(hero).Grounded);
    }

    [Theory]
    [InlineData(0.2f, true)]
    [InlineData(0.35f, true)]
    [InlineData(0.6f, false)]
    public void A_kerb_and_the_edge_of_the_pier_are_walked_up_and_no_wall_is(float height, bool isStep)
    {
        // Its front is at z = 3. In two seconds he would get well past 4 on open ground, so
        // standing short of that means it has stopped him.
        Block(new(0, 0, 8), new(6, height, 10), Layers.Ground);
        var hero = Meet();
        Hands.Hold(Key.W);
        Run(2);
        Assert.Equal(isStep ? height : 0, hero.Transform.Position.Y, 0.05f);
        Assert.Equal(isStep, hero.Transform.Position.Z > 4);
    }

    [Fact]
    public void On_stairs_every_foot_stands_on_a_step_of_its_own()
    {
        const float height = 0.2f;
        // The left foot stands one step lower than the right one.
        Block(new(5, 0, 50), new(10, height, 10));
        // The same stance on flat ground gives the height of each ankle above its sole, so that
        // only the step itself makes the difference.
        var (flat, stairs) = (AnklesAt(default), AnklesAt(new(0.05f, height, 50)));
        Assert.Equal(flat.Left, stairs.Left, 0.03f);
        Assert.Equal(flat.Right + height, stairs.Right, 0.03f);

        static (float Left, float Right) AnklesAt(Vector3 at)
        {
            var hero = Meet(at);
            var animator = Of<Animator>(hero);
            animator.alwaysPosed = true;
            Run(1);
            var ankles = (animator.GetBone(HumanBone.LeftFoot)!.Position.Y, animator.GetBone(HumanBone.RightFoot)!.Position.Y);
            hero.DestroyNow();
            return ankles;
        }
    }

    [Theory]
    [InlineData(HumanBone.LeftFoot, HumanBone.RightFoot)]
    [InlineData(HumanBone.RightFoot, HumanBone.LeftFoot)]
    public void Whoever_jumps_at_a_run_goes_on_with_the_leg_that_swings_ahead(HumanBone ahead, HumanBone behind)
    {
        var hero = Meet();
        var animator = Of<Animator>(hero);
        Hands.Hold(Key.W);
        Run(1.5f);
        // First the leg has to be behind and then come forward, which catches it in its swing
        // ahead and not on its way back.
        RunUntil(() => Lead() < 0);
        RunUntil(() => Lead() > 0.15f);
        Press(Key.Space);
        Run(0.15f);
        Assert.False(Of<CharacterControl>(hero).Grounded);
        // He is in the air and the same leg is still in front, even further than when he pressed
        // the key.
        Assert.InRange(Lead(), 0.2f, 2);

        float Lead() => animator.GetBone(ahead)!.Position.Z - animator.GetBone(behind)!.Position.Z;
    }

    [Fact]
    public void A_jump_at_full_speed_is_a_flip_and_much_higher()
    {
        var hero = Meet();
        Run(0.2f);
        // The jump from standing is measured before any key is held, and Highest lasts two
        // seconds, so he is down again before the run begins.
        var jump = Highest();
        Hands.Hold(Key.W);
        Hands.Hold(Key.LeftShift);
        Run(1);
        var flip = Highest();
        Assert.InRange(jump, 1.2f, 1.6f);
        Assert.InRange(flip, 2.6f, 3.8f);

        float Highest()
        {
            Press(Key.Space);
            var highest = 0f;
            for (var time = 0f; time < 2; time += Picture)
            {
                Run(Picture);
                highest = MathF.Max(highest, hero.Transform.Position.Y);
            }
            return highest;
        }
    }

    /// <param name="keys">Held meanwhile.</param>
    /// <param name="height">Metres; at full speed it is a flip.</param>
    [Theory]
    [InlineData(new Key[0], 1.2f)]
    [InlineData(new[] { Key.W }, 1.2f)]
    [InlineData(new[] { Key.W, Key.LeftShift }, 2.7f)]
    public void Whoever_has_come_down_from_a_jump_jumps_again_at_once(Key[] keys, float height)
    {
        // Each pause is tried with a new hero, and the keys are released in between, so nothing is
        // carried over from the last round.
        foreach (var pause in (float[])[0, 0.06f, 0.12f, 0.3f])
        {
            var hero = Meet();
            Run(0.2f);
            foreach (var key in keys)
                Hands.Hold(key);
            Run(0.5f);
            Press(Key.Space);
            // He must first be seen to leave the ground; otherwise the next wait would end at once
            // on the ground he has not yet left.
            RunUntil(() => !Of<CharacterControl>(hero).Grounded, 1);
            RunUntil(() => Of<CharacterControl>(hero).Grounded, 3);
            Run(pause);
            Press(Key.Space);
            // Measuring begins after the second press, so the first jump cannot stand in for it.
            var highest = 0f;
            for (var time = 0f; time < 1; time += Picture)
            {
                Run(Picture);
                highest = MathF.Max(highest, hero.Transform.Position.Y);
            }
            // At full speed 2.6 m are needed, which an ordinary jump of 1.6 m at most does not
            // reach: the second one has to be a flip again.
            Assert.True(highest > height - 0.1f, $"{pause} s after he has landed he comes {highest:0.00} m high.");
            foreach (var key in keys)
                Hands.Release(key);
            hero.DestroyNow();
        }
    }

    [Fact]
    public void Whoever_sprints_gets_tired_and_has_to_rest()
    {
        var hero = Meet();
        var (energy, legs) = (Of<EnergyScript>(hero), Of<CharacterControl>(hero));
        // Shift stays down to the end, so it is his energy alone that stops the sprint and allows
        // it again.
        Hands.Hold(Key.LeftShift);
        RunUntil(() => legs.RunningFast);
        var start = Time.Now;
        RunUntil(() => !legs.RunningFast, 20);
        Assert.Equal(15, Time.Now - start, 1.5f);
        Assert.InRange(energy.GetCurrentEnergy(), 0, 0.07f);
        RunUntil(() => legs.RunningFast);
        // He stops at 0.07 or less but starts again only from 0.1, and this gap keeps him from
        // changing between sprint and run all the time.
        Assert.InRange(energy.GetCurrentEnergy(), 0.1f, 0.16f);
    }
}
