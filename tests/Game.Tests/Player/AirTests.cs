/*
 * Flies and glides the hero by keys alone and reads the result from his controllers, body and
 * animator. F begins and ends a flight, R goes up, C goes down and W ahead. Flight uses up
 * strength, which EnergyScript holds and restores, and a long fall outside a flight turns into a
 * glide. Most tests meet a hero, start the mode, hold keys while time runs and then check
 * position, speed or mode.
 */
namespace Game.Tests.Player;

public sealed class AirTests : HeroTest
{
    [Fact]
    public void He_takes_off_flies_where_one_looks_and_lands()
    {
        var hero = Meet();
        var fly = Of<FlyController>(hero);
        Run(0.2f);
        Press(Key.F);
        Assert.True(fly.Running());
        Run(0.6f);
        Assert.InRange(hero.Transform.Position.Y, 0.5f, 4);

        Hands.Hold(Key.W);
        Hands.Hold(Key.R);
        Run(2);
        Assert.True(hero.Transform.Position is { Z: > 10, Y: > 5 }, $"He got to {hero.Transform.Position}.");
        Assert.Equal("Base Layer.Fly", Of<Animator>(hero).GetState().Path);

        Hands.Release(Key.W);
        Hands.Release(Key.R);
        Hands.Hold(Key.C);
        // Nobody presses F here: touching the ground while C is held has to end the flight by
        // itself.
        RunUntil(() => !fly.Running());
        Assert.InRange(hero.Transform.Position.Y, -0.05f, 0.3f);
        Assert.True(Of<Body>(hero).useGravity);
    }

    [Theory]
    [InlineData(60)]
    [InlineData(144)]
    public void He_tires_as_soon_on_every_screen(int pictures)
    {
        // Set before the hero appears, so the whole flight runs at this rate. If strength were
        // taken per picture and not per second, the 25 seconds at 60 would shrink to about 10 at
        // 144.
        PicturesASecond = pictures;
        var hero = Meet();
        Run(0.5f);
        Press(Key.F);
        var begin = Time.Now;
        RunUntil(() => !Of<FlyController>(hero).Running());
        Assert.Equal(25, Time.Now - begin, 1.5f);
    }

    [Fact]
    public void Whoever_ends_his_flight_and_thinks_better_of_it_flies_on()
    {
        var hero = MeetInFlight();
        // One F ends a flight, as another test here checks, so the second has to take it up again.
        // The wait after it shows that it lasts.
        Press(0.04f, Key.F, Key.F);
        Run(0.3f);
        Assert.True(Of<FlyController>(hero).Running());
    }

    /// <summary>However little is left: it would carry him for a while longer.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0.2f)]
    public void One_press_ends_a_flight_and_it_stays_ended(float strength)
    {
        var hero = MeetInFlight();
        Tire(hero, strength);
        Press(Key.F);
        Assert.False(Of<FlyController>(hero).Running());
        Run(0.5f);
        // Checked a second time because a flight could end with the press and begin again a moment
        // later.
        Assert.False(Of<FlyController>(hero).Running());
    }

    /// <summary>With no wall for the rope, say, he takes the other key at once, and that one has him fly on.</summary>
    [Fact]
    public void Whoever_takes_the_key_of_the_rope_for_that_of_flight_does_not_fall()
    {
        var hero = MeetInFlight();
        // F alone would end the flight. Just after Q it must not, since then it is meant as a
        // correction of the wrong key.
        Press(0.04f, Key.Q, Key.F);
        Assert.True(Of<FlyController>(hero).Running());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.1f)]
    [InlineData(0.3f)]
    public void Whoever_presses_the_key_to_land_a_moment_too_late_stays_on_the_ground(float seconds)
    {
        var hero = Meet();
        Run(0.2f);
        Press(Key.F);
        Run(1);
        Hands.Hold(Key.C);
        RunUntil(() => !Of<FlyController>(hero).Running());
        Hands.Release(Key.C);
        Run(seconds);
        // Comes up to 0.3 seconds after he has touched down. It was meant to land, so it must not
        // take him off again.
        Press(Key.F);
        Run(0.5f);
        Assert.False(Of<FlyController>(hero).Running());

        // The pause is short: in the row with 0 this press comes about half a second after
        // touchdown and must already work.
        Press(Key.F);
        Assert.True(Of<FlyController>(hero).Running());
    }

    /// <summary>Or he stands there with a flyer's keys on the screen, and the one for down does nothing.</summary>
    [Theory]
    [InlineData(Key.C, true)]
    [InlineData(Key.W, false)]
    public void On_an_edge_he_lands_unless_he_flies_on_along_it(Key key, bool lands)
    {
        // The block is 1 wide around x 0.64, so its side is at 0.14 and a hero at x 0 has his
        // middle just beside it.
        Block(new(0.64f, 0, 30), new(1, 1.5f, 60));
        var hero = Meet();
        Run(0.5f);
        Press(Key.F);
        Run(0.5f);
        hero.Transform.Position = new(0, 1.47f, 10);
        // Stops him, so that only the held key decides whether he goes on.
        Of<Body>(hero).Velocity = Vector3.Zero;
        Hands.Hold(key);
        Run(0.5f);
        Assert.Equal(lands, !Of<FlyController>(hero).Running());
    }

    [Fact]
    public void Nobody_flies_with_his_head_into_a_wall()
    {
        const float wall = 30;
        // The block is 10 deep around z 35, which puts its near face at exactly 30.
        Block(new(0, 0, wall + 5), new(40, 60, 10));
        var hero = Meet();
        // The check below reads the head bone and not the body's place, so the animator has to
        // keep the skeleton posed.
        Of<Animator>(hero).alwaysPosed = true;
        Run(0.2f);
        Press(Key.F);
        Hands.Hold(Key.R);
        Run(1.5f);
        Hands.Release(Key.R);
        Hands.Hold(Key.W);
        var head = Of<Animator>(hero).GetBone(HumanBone.Head)!;
        var furthest = 0f;
        for (var time = 0f; time < 4; time += Picture)
        {
            Run(Picture);
            // Keeps the largest value of all pictures, so that a head that is in the wall for a
            // single picture is noticed too.
            furthest = MathF.Max(furthest, head.Position.Z);
        }
        // The lower bound matters as well: he must really have come up to the wall, or the test
        // would pass for one who never got there.
        Assert.InRange(furthest, wall - 1, wall);
    }

    [Fact]
    public void Without_strength_nobody_takes_off_nor_stays_up()
    {
        var hero = Meet();
        var (fly, energy) = (Of<FlyController>(hero), Of<EnergyScript>(hero));
        // Leaves a quarter of his strength, which is too little to take off. The wait for Runnable
        // below lasts until enough has come back.
        energy.ConsumeEnergy(energy.CurrentEnergy * 0.75f);
        Press(Key.F);
        Assert.False(fly.Running());

        RunUntil(fly.Runnable, 20);
        Press(Key.F);
        Assert.True(fly.Running());
        Hands.Hold(Key.R);
        RunUntil(() => !fly.Running(), 20);
        Assert.InRange(energy.GetCurrentEnergy(), 0, 0.06f);
        RunUntil(() => Of<CharacterControl>(hero).Grounded);
    }

    [Fact]
    public void A_rested_hero_stays_up_for_25_seconds_and_is_rested_again_after_8()
    {
        var hero = Meet();
        var (fly, energy) = (Of<FlyController>(hero), Of<EnergyScript>(hero));
        Run(0.5f);
        Press(Key.F);
        var start = Time.Now;
        RunUntil(() => !fly.Running(), 40);
        Assert.Equal(25, Time.Now - start, 1.5f);
        // The clock starts anew when the flight has ended, so the 8 seconds are those of recovery
        // alone.
        start = Time.Now;
        RunUntil(() => energy.GetCurrentEnergy() > 0.99f, 20);
        Assert.Equal(8, Time.Now - start, 0.5f);
    }

    [Fact]
    public void However_steeply_he_dives_a_flight_is_no_glide_until_he_ends_it()
    {
        var hero = Meet(new(0, 90, 0));
        var modes = Of<CharacterModesHandler>(hero);
        Run(0.1f);
        Press(Key.F);
        Hands.Hold(Key.C);
        // Waits until he falls at a speed that makes a glide of it once the flight has ended, as
        // the last check shows. Until then the mode must still be Fly.
        RunUntil(() => Of<Body>(hero).Velocity.Y < -10.5f);
        Assert.Equal(CharacterMode.Fly, modes.GetRunningMode());

        Press(Key.F);
        Run(0.1f);
        Assert.Equal(CharacterMode.Glide, modes.GetRunningMode());
    }

    [Fact]
    public void A_glide_to_the_side_is_no_faster_than_one_ahead()
    {
        var hero = Meet(new(0, 300, 0));
        Hands.Hold(Key.W);
        Hands.Hold(Key.D);
        RunUntil(Of<GlideController>(hero).Running);
        Run(8);
        // Two full pushes at right angles add up to 1.41 times one, so the length of the whole
        // velocity, fall included, is what is bounded.
        Assert.InRange(Of<Body>(hero).Velocity.Length(), 15, 35);
    }

    [Theory]
    [InlineData(20, false)]
    [InlineData(60, false)]
    [InlineData(60, true)]
    public void In_a_glide_he_leans_into_a_turn_and_goes_where_one_steers_or_looks(int pictures, bool isByView)
    {
        PicturesASecond = pictures;
        var hero = Meet(new(0, 200, 0));
        Hands.Hold(Key.W);
        RunUntil(Of<GlideController>(hero).Running);
        Run(2);
        if (isByView)
            Eye.Transform.EulerAngles = new(0, 90, 0);
        else
        {
            Hands.Release(Key.W);
            Hands.Hold(Key.D);
        }
        RunUntil(() => Of<Animator>(hero).GetFloat("GlideX") > 0.3f, 1);
        Run(2.5f);
        Assert.InRange(Of<Body>(hero).Velocity.X, 8, 35);
    }

    /// <summary>In each step he comes 14 cm down, and it must not matter how high he is when the last one begins.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.03f)]
    [InlineData(0.06f)]
    [InlineData(0.09f)]
    [InlineData(0.12f)]
    public void A_long_fall_becomes_a_glide_that_ends_in_a_roll(float higher)
    {
        var hero = Meet(new(0, 60 + higher, 0));
        var (glide, animator) = (Of<GlideController>(hero), Of<Animator>(hero));
        Hands.Hold(Key.W);
        RunUntil(glide.Running);
        var fastest = 0f;
        RunUntil(() =>
        {
            // Downward speed is negative, so the minimum is the fastest fall. The condition is
            // also where it is recorded, each time RunUntil asks.
            fastest = MathF.Min(fastest, Of<Body>(hero).Velocity.Y);
            return Of<CharacterControl>(hero).Grounded;
        }, 20);
        Assert.True(hero.Transform.Position.Z > 40, $"He got to {hero.Transform.Position}.");
        Assert.InRange(fastest, -25, -10);
        RunUntil(() => animator.GetState().Path.EndsWith("RollFromGlide"), 1);
        Assert.True(glide.Crashable());
        RunUntil(() => animator.GetState().Path.EndsWith("Grounded"), 3);
        Assert.Empty(Log.Warnings);
    }
}
