/*
 * Tries the hero's powers in a small scene: whom they hurt, where they land, and when they give
 * him back control. Use sets a power off at a given point, while Learn leaves the aiming to the
 * eye and the test presses the power's key itself, after a short run that lets the aim follow the
 * eye. The results are read from health, positions and the power's own IsRunning, so each test has
 * to let time run between the act and the check.
 */
using App.Effects;
using App.Powers;
using App.Weapons;

namespace Game.Tests.Powers;

public sealed class BlastTests : TrialTest
{
    [Theory]
    [InlineData("groundSlam")]
    [InlineData("shockWave")]
    [InlineData("frostBomb")]
    [InlineData("iceArrows")]
    [InlineData("thunderStorm")]
    [InlineData("groundSlam", true)]
    [InlineData("frostBomb", true)]
    public void Hurts_those_who_stand_or_lie_there_and_not_its_owner(string id, bool lies = false)
    {
        var victim = Opponent(new(0, 0, 2.5f), health: 300);
        var health = HealthOf(Hero);
        if (lies)
            Fell(victim);
        Run(0.2f);

        var power = Use(id, new(0, 0, 3));

        RunUntil(() => HealthOf(victim) < 300);
        Assert.Equal(health, HealthOf(Hero));
        RunUntil(() => !power.IsRunning);
        Assert.False(power.Object.Active);
    }

    [Theory]
    [InlineData("frostBomb")]
    [InlineData("iceArrows")]
    public void Ice_falls_on_those_who_stand_below_the_railway_or_a_ledge(string id)
    {
        var victim = Opponent(new(0, 0, 6), health: 300);
        Block(new(0, 6.5f, 6), new(8, 1, 8));
        Run(0.2f);

        Use(id, new(0, 1.1f, 6));
        Run(2);

        // He must lose at least 80 of his 300, so the ice formed below the ledge and not on top of
        // it, and he must survive.
        Assert.InRange(HealthOf(victim), 1, 220);
    }

    [Fact]
    public void A_hero_who_teleports_stands_where_he_aimed_or_in_front_of_what_is_there()
    {
        // The block reaches from z = 20 to z = 22, so the aim lies on its front face and he has to
        // stop short of it.
        Block(new(0, 0, 21), new(6, 8, 2));
        Use("teleport", new(0, 0, 20));
        Run(0.3f);
        // The body is kinematic only during the jump. Left so, it would no longer answer to forces
        // afterwards.
        Assert.True(Of<Body>(Hero).isKinematic);

        RunUntil(() => Hero.Transform.Position.Z > 15);

        Run(0.1f);
        Assert.False(Of<Body>(Hero).isKinematic);
        Assert.InRange(Hero.Transform.Position.Z, 17.5f, 19.8f);
    }

    [Theory]
    [InlineData(1.6f, 9.5f)]
    [InlineData(3, 5)]
    public void Whoever_aims_at_a_wall_or_the_ceiling_of_a_room_stays_in_it(float height, float ahead)
    {
        // The wall's near face is at z = 9.5 and the ceiling hangs at 3, so the first row aims at
        // the wall and the second at the ceiling.
        Block(new(0, 0, 9.6f), new(20, 3, 0.2f));
        Block(new(0, 3, 0), new(20, 0.2f, 20));

        Use("teleport", new(3, height, ahead));
        Run(2);

        // The height rules out the top of the ceiling and the z below 9.3 the far side of the
        // wall.
        Assert.InRange(Hero.Transform.Position.Y, -0.1f, 0.1f);
        Assert.InRange(Hero.Transform.Position.Z, 4, 9.3f);
    }

    /// <param name="seconds">From the press of the key: half a second more would be felt.</param>
    [Theory]
    [InlineData("teleport", 1.1f)]
    [InlineData("groundSlam", 0.9f)]
    public void Whoever_has_landed_a_blast_obeys_again_at_once(string id, float seconds)
    {
        var victim = Opponent(new(0, 0, 7), health: 300);
        Run(0.2f);
        Use(id, new(0, 0, 5));

        Run(seconds);

        Assert.True(Of<PlayerController>(Hero).Controlled);
        Assert.True(HealthOf(victim) < 300);
    }

    [Fact]
    public void A_teleport_that_is_stopped_lets_the_hero_go()
    {
        var power = Use("teleport", new(0, 0, 20));
        Run(0.2f);

        power.Deactivate();
        // Longer than a whole teleport, after which he obeys again within 1.1 s, so a jump that
        // was still pending would have moved him by now.
        Run(2);

        Assert.False(Of<Body>(Hero).isKinematic);
        Assert.InRange(Hero.Transform.Position.Z, -1, 1);
    }

    [Fact]
    public void Nothing_passes_the_barrier_while_it_stands()
    {
        var (power, health) = (Use("shieldBarrier", default), HealthOf(Hero));

        Of<Health>(Hero).ApplyDamage(50, DamageTypes.Shot, null);
        Assert.Equal(health, HealthOf(Hero));

        RunUntil(() => !power.IsRunning, 12);
        Of<Health>(Hero).ApplyDamage(50, DamageTypes.Shot, null);
        Assert.True(HealthOf(Hero) < health);
    }

    [Fact]
    public void The_blow_that_breaks_an_absorbing_shield_passes_and_it_never_comes_back()
    {
        var shield = Resources.Load<SceneObject>("Powers/AbsorbShield")!.Instantiate().Find<AbilityAbsorbShield>()!;
        shield.Initialize(Hero, null, new(), null);
        shield.Activate(default);

        // The last blow is smaller than the one before it, so it is the sum that breaks the
        // shield: it bears 2500 and not 3100.
        Assert.Equal([true, true, false], new[] { 1000f, 1500, 600 }.Select(shield.AbsorbDamage));
        shield.Activate(default);
        Assert.False(shield.IsRunning);
    }

    /// <param name="height">Of the eye, in metres.</param>
    /// <param name="pitch">Degrees by which it looks down.</param>
    [Theory]
    [InlineData(3, 8)]
    [InlineData(12, 30)]
    public void A_rock_comes_down_on_its_aim(float height, float pitch)
    {
        var rock = Learn("rock");
        Eye.Transform.SetPose(new(0, height, -4), Maths.Euler(pitch, 0));
        Run(0.3f);
        // The aim is read before the throw, as it follows the eye and is what the player saw when
        // he pressed.
        var aim = World.Find<VirtualTarget>()!.Transform.Position;
        var relay = rock.FindBelow<Q_FX_ReplaceModelOnCollision>(includeInactive: true)!;
        var landing = new Vector3?();
        // Only the first contact counts; the rock may touch other things afterwards.
        relay.CollisionEnter += _ => landing ??= relay.Transform.Position;

        Press(Key.Digit1);
        RunUntil(() => landing is not null);

        // Compared on the level, since the rock's centre is above the ground when it touches.
        Assert.InRange(Maths.Flat(landing!.Value - aim).Length(), 0, 3);
        Assert.True(relay.PhysicsObjects!.Find<AudioSource>()!.IsPlaying);
    }

    [Fact]
    public void A_rock_that_was_aimed_at_the_sky_kills_whom_it_bursts_on()
    {
        var rock = Learn("rock");
        Eye.Transform.SetPose(new(0, 1.8f, -4), Maths.Euler(-15, 0));
        Vector3? end = null;
        rock.FindBelow<Q_FX_ReplaceModelOnCollision>(includeInactive: true)!.CollisionEnter += hit => end ??= hit.Points[0];
        Run(0.3f);
        Press(Key.Digit1);
        RunUntil(() => end is not null);
        // The first throw only finds out where the rock bursts. The victim is put on the ground
        // there, and the second throw, with the eye unmoved, has to hit him.
        var victim = Opponent(end!.Value with { Y = 0 });
        // The power must have both ended and rested, or the second press would do nothing.
        RunUntil(() => !rock.IsRunning && !rock.IsResting);

        Press(Key.Digit1);

        RunUntil(() => HealthOf(victim) == 0, 4);
    }

    /// <param name="pitch">Degrees by which the eye looks down: at somebody's chest, or into the sky.</param>
    [Theory]
    [InlineData("freezingMine", 0)]
    [InlineData("freezingMine", -12)]
    [InlineData("thunderStorm", -12)]
    [InlineData("tornado", -12)]
    public void A_mine_and_storms_stand_on_the_ground_wherever_one_aims(string id, float pitch)
    {
        Opponent(new(0, 0, 10));
        var power = Learn(id);
        Eye.Transform.SetPose(new(0, 1.3f, -4), Maths.Euler(pitch, 0));
        Run(0.3f);

        Press(Key.Digit1);
        Run(1.5f);

        var storm = World.Find<Tornado>();
        // A tornado is an object of its own, so its height is measured if there is one, and
        // otherwise that of the power itself.
        Assert.InRange((storm.Exists() ? storm.Transform : power.Transform).Position.Y, -0.1f, 0.2f);
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(40, false)]
    public void A_slam_reaches_the_street_out_of_a_jump_but_not_out_of_the_sky(float height, bool reaches)
    {
        var (power, victim) = (Learn("groundSlam"), Opponent(new(0, 0, 2.5f), health: 300));
        Hero.Transform.Position = new(0, height, 0);
        Run(0.05f);

        Press(Key.Digit1);
        Run(0.5f);

        // From 40 m the slam must not even start, so the power is not running and the victim is
        // unhurt; from 4 m both are the other way round.
        Assert.Equal((reaches, reaches), (power.IsRunning, HealthOf(victim) < 300));
    }

    [Theory]
    [InlineData("groundSlam")]
    [InlineData("shockWave")]
    [InlineData("frostBomb")]
    [InlineData("iceArrows")]
    [InlineData("teleport")]
    public void What_throws_people_down_throws_the_lamp_and_the_mailbox_beside_them_too(string id)
    {
        SceneObject[] things = [Thing("Lamp", -1.5f), Thing("Mailbox", 0)];
        Run(0.2f);

        Use(id, new(0, 0, 5));

        // An upright thing has an Up.Y of 1. Below 0.3 either way it leans by more than about 72
        // degrees, so it lies, whichever way it fell.
        RunUntil(() => things.All(static thing => MathF.Abs(thing.Transform.Up.Y) < 0.3f), 6);

        static SceneObject Thing(string name, float x) =>
            Resources.Load<SceneObject>($"City/Props/{name}")!.Instantiate(new(x, 0, 6.5f), Quaternion.Identity);
    }
}
