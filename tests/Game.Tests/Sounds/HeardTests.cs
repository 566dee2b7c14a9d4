using Game.Tests.Player;

namespace Game.Tests.Sounds;

/// <summary>What a player hears of what he does, and of what happens beside him.</summary>
public sealed class HeardTests : HeroTest
{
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
        Assert.True(voice.minDistance >= metres);
    }

    [Theory]
    [InlineData(4)]
    [InlineData(15)]
    public void A_car_that_hits_a_wall_crashes_as_loud_as_it_was_fast(float speed)
    {
        Block(new(0, 0, 9.6f), new(20, 4, 2));
        var car = Resources.Load<SceneObject>("Vehicles/hatchback")!.Instantiate(new(0, 0.1f, 6), Quaternion.Identity);
        Run(0.5f);
        var crash = car.FindBelow<CarSounds>()!.crash!;
        car.Find<CarAudio>()!.Enabled = true;
        car.Find<Body>()!.Velocity = new(0, 0, speed);
        RunUntil(() => crash.IsPlaying);
        Assert.Equal(MathF.Min(speed / 10, 1), crash.volume, 0.1f);
    }

    [Fact]
    public void Hands_on_a_wall_are_heard()
    {
        Block(new(0, 0, 8), new(20, 30, 10), Layers.Climbable);
        var hero = Meet();
        var efforts = Of<AdvancedFightController>(hero).audioSource!;
        Hands.Hold(Key.W);
        RunUntil(Of<ClimbController>(hero).Running);
        Assert.False(efforts.IsPlaying);
        RunUntil(() => efforts.IsPlaying, 2);
    }
}
