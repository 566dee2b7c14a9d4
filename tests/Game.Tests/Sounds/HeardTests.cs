/*
 * Stages one event at a time, such as a blast, a crash, a robbery of a car or a find, and checks
 * that the audio source responsible for it plays. A typical test places the people and vehicles,
 * lets them settle for a moment, sets the event off and then waits for the sound or for the moment
 * at which it must be heard. Where another cause could be mistaken for the right one, silence is
 * checked as well.
 */
using Game.Tests.Player;

namespace Game.Tests.Sounds;

/// <summary>What a player hears of what he does, and of what happens beside him.</summary>
public sealed class HeardTests : HeroTest
{
    /// <summary>
    /// The number is the distance at which the effect is placed and up to which it must not grow
    /// fainter: 20 for the explosion, 4 for the smaller ones.
    /// </summary>
    [Theory]
    [InlineData("Explosion", 20)]
    [InlineData("LevelUp", 4)]
    [InlineData("Impacts/Metal", 4)]
    [InlineData("Fire", 4)]
    [InlineData("SkeletonFire", 4)]
    [InlineData("SkeletonAcid", 4)]
    public void Effects_are_heard_at_once_and_in_full(string name, float metres)
    {
        var effect = Resources.Load<SceneObject>($"Effects/{name}")!.Instantiate(new(0, 0, metres), Quaternion.Identity);
        Run(0.1f);
        var voice = effect.FindBelow<AudioSource>()!;
        Assert.Equal((true, 1f), (voice.IsPlaying, voice.volume));
        // A volume of 1 alone would not do, since distance can still weaken the sound. The source
        // must keep its full strength at least as far as the hearer.
        Assert.True(voice.minDistance >= metres);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(15)]
    public void A_car_that_hits_a_wall_without_a_driver_crashes_as_loud_as_it_was_fast(float speed)
    {
        Block(new(0, 0, 9.6f), new(20, 4, 2));
        var car = Resources.Load<SceneObject>("Vehicles/hatchback")!.Instantiate(new(0, 0.1f, 6), Quaternion.Identity);
        Run(0.5f);
        var crash = car.FindBelow<CarSounds>()!.crash!;
        // Nobody drives, so the speed is given to the body directly, after the car has settled on
        // its wheels.
        car.Find<Body>()!.Velocity = new(0, 0, speed);
        RunUntil(() => crash.IsPlaying);
        // The volume is a tenth of the speed and at most 1: a speed of 4 gives 0.4 and 15 gives 1.
        // The tolerance leaves room for speed lost on the way to the wall.
        Assert.Equal(MathF.Min(speed / 10, 1), crash.volume, 0.1f);
    }

    [Fact]
    public void A_parked_car_that_the_hero_only_walks_into_does_not_crash()
    {
        var crash = Resources.Load<SceneObject>("Vehicles/hatchback")!.Instantiate(new(0, 0.1f, 4), Maths.Euler(0, 90))
            .FindBelow<CarSounds>()!.crash!;
        Meet();
        Run(1);
        Hands.Hold(Key.W);
        // Looks after each short step, because a crash that had already faded would escape a
        // single check at the end.
        for (var time = 0f; time < 3; time += Picture)
        {
            Run(Picture);
            Assert.False(crash.IsPlaying);
        }
    }

    [Fact]
    public void A_motorbike_that_throws_its_rider_off_at_a_wall_is_heard()
    {
        Block(new(0, 0, 12), new(20, 4, 1), Layers.Climbable);
        var bike = Resources.Load<SceneObject>("Vehicles/motorbike")!.Instantiate(new(0, 0.1f, 0), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        Of<BikeDriver>(Meet(new(3, 0, 0))).RunDirectlySitting(bike);
        Run(1);
        bike.Find<Body>()!.Velocity = new(0, 0, 22);
        // The bike losing its driver marks the moment of the throw, and the crash must still be
        // sounding then.
        RunUntil(() => !bike.Driver.Exists(), 3);
        Assert.True(bike.carSounds!.crash!.IsPlaying);
    }

    [Fact]
    public void Whoever_pulls_a_driver_out_of_his_car_shouts_at_him()
    {
        // Both services are in the world before the car is loaded and its driver is pulled out.
        World.Place(new SceneObject("Car services") { Components = { new FragmentableObjectCache(), new VehiclesManager() } });
        var car = Resources.Load<SceneObject>("Vehicles/hatchback")!.Instantiate(new(0, 0.1f, 0), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        var driver = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(9, 0, 0), Quaternion.Identity);
        Of<CarDriver>(driver).RunDirectlySitting(car);
        // The hero starts at the door handle's trigger, lowered to the ground, so he is at the car
        // when the robbery begins.
        var hero = Meet(car.handleTrigger!.Position with { Y = 0 });
        Run(0.5f);
        Of<CarDriver>(hero).Run(onlyThrowOutDriver: false, useTargetTrigger: false, isPassenger: false);
        // The shout must be going on at the moment the driver's animation flag for being thrown
        // out is set, not some time later.
        RunUntil(() => Of<PlayerAnimatorHandler>(driver).ThrowOutVictim);
        Assert.True(Of<AudioSource>(hero).IsPlaying);
    }

    [Fact]
    public void Whoever_was_thrown_away_cries_from_where_he_lies()
    {
        Eye.Components.Add(new AudioListener());
        var victim = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(-4, 0.1f, 3), Quaternion.Identity);
        Run(0.5f);
        Of<RagdollHelper>(victim).Ragdolled = true;
        Of<RagdollHelper>(victim).SetRagdollVelocity(new(12, 5, 0));
        // He starts at X -4 and is killed only beyond X 4. A cry from the place where he was
        // thrown from would be louder on the left and fail the check below.
        RunUntil(() => victim.Whereabouts.X > 4, 3);
        Of<Health>(victim).Kill(DamageTypes.Shot, null);
        Run(0.1f);
        var voice = Of<AudioSource>(victim);
        Assert.True(voice.IsPlaying && voice.Placement.Right > voice.Placement.Left, "He is heard from the left.");
    }

    [Theory]
    [InlineData("Player/Hero")]
    [InlineData("Citizens/Civilian")]
    public void Whoever_pulls_a_driver_out_heaves_and_only_the_driver_cries(string who)
    {
        var person = Resources.Load<SceneObject>(who)!;
        var (heaves, cries) = (Of<ThrowOutActorSounds>(person).clips!.clips, Of<ThrowOutVictimSounds>(person).clips!.clips);
        // Even the longest heave must be shorter than the shortest cry, so the test fails if the
        // two sets of clips are swapped.
        Assert.True(heaves.Max(static heave => heave.Length) < cries.Min(static cry => cry.Length));
    }

    [Theory]
    [InlineData("Money")]
    [InlineData("Page")]
    [InlineData("Poster")]
    [InlineData("Parcel")]
    [InlineData("Ember")]
    public void Whatever_the_hero_takes_up_is_heard(string thing)
    {
        var hero = Meet();
        Run(0.5f);
        // The hero must be silent after settling, or the sound heard later would not prove that it
        // came from the pickup.
        Assert.False(IsHeard());
        // Placed right where he stands, so he takes it up without a step.
        Resources.Load<SceneObject>($"Pickups/{thing}")!.Instantiate(hero.Transform.Position, Quaternion.Identity);
        Run(0.1f);
        Assert.True(IsHeard());

        // Listens to all sources below the hero, whichever of them plays the pickup sound.
        bool IsHeard() => hero.FindAllBelow<AudioSource>().Exists(static voice => voice.IsPlaying);
    }

    [Fact]
    public void Hands_on_a_wall_are_heard()
    {
        Block(new(0, 0, 8), new(20, 30, 10), Layers.Climbable);
        var hero = Meet();
        var efforts = Of<AdvancedFightController>(hero).audioSource!;
        Hands.Hold(Key.W);
        RunUntil(Of<ClimbController>(hero).Running);
        // The start of the climb itself is silent. The sound has to follow within the time limit
        // while he goes on climbing.
        Assert.False(efforts.IsPlaying);
        RunUntil(() => efforts.IsPlaying, 2);
    }
}
