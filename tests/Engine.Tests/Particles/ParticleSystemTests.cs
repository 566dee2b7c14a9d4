/*
 * Plays particle systems in a test world and checks how many particles live, where they are and
 * what starts or ends them. Place puts a system on a new object in the world, after which
 * world.Frames, world.Seconds or Loop.Frame drive it and the test reads Count, Bounds or
 * Cloud.Live. A frame of the test world lasts 0.02 s, and the expected counts rest on that: a rate
 * of 100 gives two particles a frame. The world is made anew for a test and disposed after it.
 */
using Engine.Particles.Emitters;

namespace Engine.Tests.Particles;

public sealed class ParticleSystemTests : IDisposable
{
    readonly TestWorld world = new();

    [Fact]
    public void A_burst_plays_once_and_then_rests_until_played_again()
    {
        var system = Place(new()
        {
            loop = false, duration = 0.5f, rate = 20, bursts = [new(5), new(3, Time: 0.2f)], startLife = 0.4f,
        });

        // One frame at rate 20 earns only 0.4 of a particle, so the five of the first burst stand
        // alone.
        world.Frames();
        Assert.Equal(5, system.Count);
        // At 0.3 s both bursts have come, 5 + 3, and the rate has added about 6; with a life of
        // 0.4 s none has died yet.
        world.Seconds(0.28f);
        Assert.InRange(system.Count, 13, 14);
        // At 0.8 s emission has been over since 0.5 s, but the last born live until about 0.9 s,
        // and until then the system counts as playing.
        world.Seconds(0.5f);
        Assert.True(system.IsPlaying);
        world.Seconds(0.14f);
        Assert.Equal((0, false, false), (system.Count, system.IsPlaying, system.IsAlive()));

        system.Play();
        world.Frames();
        Assert.Equal(5, system.Count);
    }

    [Fact]
    public void Stopping_lets_the_living_end_and_clearing_removes_them_children_included()
    {
        var system = Place(new() { rate = 100 });
        var child = new ParticleSystem { rate = 100 };
        system.Object.Children.Add(new SceneObject { Components = { child } });
        world.Seconds(0.5f);

        system.Stop();
        // Equal counts a frame later show that parent and child have both stopped emitting while
        // their particles live on.
        var (own, below) = (system.Count, child.Count);
        world.Frames();
        Assert.Equal((own, below), (system.Count, child.Count));
        Assert.False(child.IsPlaying);
        Assert.True(system.IsAlive());
        system.Clear();
        Assert.False(system.IsAlive());
        system.Play(withChildren: false);
        world.Frames();
        Assert.Equal((2, 0), (system.Count, child.Count));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(0.045f, 5)]
    public void Nothing_is_born_in_a_slow_frame_whose_life_is_over_already(float life, int born)
    {
        var system = Place(new() { rate = 100, startLife = life });
        // One frame of 0.1 s at rate 100 spreads ten births over its length. With a life of 0.045
        // s only those aged about 0, 0.01, 0.02, 0.03 and 0.04 s at its end remain, which makes
        // five.
        Loop.Frame(0.1f);
        Assert.Equal(born, system.Count);
    }

    [Fact]
    public void Start_values_and_the_emission_switch_work_while_it_plays()
    {
        var system = Place(new() { rate = 50, startSize = 1, startLife = 10 });
        world.Frames(5);
        system.startSize = 3;
        system.startColor = Color.Red;
        world.Frames(5);
        system.emits = false;
        world.Frames(5);

        // Rate 50 gives one particle a frame. Live runs from oldest to youngest, and a new
        // startSize leaves those already born as they were.
        Assert.Equal([1, 1, 1, 1, 1, 3, 3, 3, 3, 3], system.Cloud.Live.ToArray().Select(particle => particle.Size));
        Assert.Equal(Color.Red, system.Cloud.Live[^1].Color);
    }

    [Fact]
    public void The_same_seed_gives_the_same_course_and_a_frozen_world_holds_it()
    {
        ParticleSystem New() => Place(new() { seed = 7, rate = 200, gravity = 1, turbulence = 2, shape = new ConeShape() });
        var (a, b) = (New(), New());
        world.Seconds(0.7f);

        Assert.Equal(a.Cloud.Live.ToArray(), b.Cloud.Live.ToArray());
        var before = a.Cloud.Live[0].Position;
        Time.Scale = 0.0001f;
        world.Seconds(1);
        Assert.Equal(0, Vector3.Distance(before, a.Cloud.Live[0].Position), 0.01f);
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 5)]
    public void Particles_stay_in_the_world_or_move_with_their_object(bool worldSpace, float x)
    {
        var system = Place(new() { worldSpace = worldSpace, rate = 0, bursts = [new(1)], startSpeed = 0 });
        world.Frames();
        system.Transform.Position = new(5, 0, 0);
        world.Frames();

        Assert.Equal(x, system.Bounds.Center.X, 0.01f);
    }

    [Fact]
    public void A_moving_object_leaves_particles_at_even_distances()
    {
        // Two per metre over four moves of 2.5 make 20. They must be strewn along the way, 0.5
        // apart, and not dropped in heaps of five where a frame ends.
        var system = Place(new() { rate = 0, ratePerMetre = 2, startSpeed = 0, startLife = 100 });
        world.Frames();
        for (var i = 1; i <= 4; i++)
        {
            system.Transform.Position = new(i * 2.5f, 0, 0);
            world.Frames();
        }

        Assert.Equal(20, system.Count);
        var places = system.Cloud.Live.ToArray().Select(particle => particle.Position.X).Order().ToArray();
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.Equal(0.5f, pair.Second - pair.First, 0.01f));
    }

    [Fact]
    public void Steady_play_of_many_allocates_nothing()
    {
        var system = Place(new() { rate = 20000, maxCount = 20000, turbulence = 1, drag = 1 });
        // Fills the system up before measuring, so that growing to its full number is not counted.
        world.Seconds(2);
        Assert.Equal(20000, system.Count, 400f);

        Assert.Equal(0, NewMemory.TakenBy(() => world.Frames(20)));
    }

    public void Dispose() => world.Dispose();

    static ParticleSystem Place(ParticleSystem system)
    {
        World.Place(new SceneObject("Effect") { Components = { system } });
        return system;
    }
}
