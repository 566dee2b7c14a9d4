/*
 * Checks the two kinds of pool in CacheManager: one for copies of a scene object, here two, and
 * one for sounds, here a single one. The constructor sets up both and places the manager in the
 * test world. Take asks for the object at a fixed spot, so a test varies just the seconds it is
 * lent for.
 */
namespace Game.Tests.Core;

public sealed class CacheTests : GameTest
{
    readonly SceneObject template = new("Spark");
    readonly AudioClip clip = new("Tick", new float[4800]);
    readonly CacheManager cache;

    public CacheTests() => cache = Place(new CacheManager
    {
        types = [new() { template = template, cacheSize = 2 }], audios = [new() { audioClip = clip, cacheSize = 1 }],
    });

    [Fact]
    public void Nothing_is_made_in_the_middle_of_play_and_what_comes_back_is_taken_first()
    {
        var (first, second) = (Take(), Take(seconds: 1));
        Assert.NotEqual(first, second);
        Assert.Null(Take());
        // The second item was lent for 1 second and is free again after 1.1, while the first is
        // still out, so the next Take can give only the second.
        Run(1.1f);
        Assert.False(second!.Active);
        Assert.Equal(second, Take());
        cache.Reset();
        Assert.Equal(first, Take());

        Assert.Null(cache.ActivateItem(new("Stranger"), Vector3.Zero, Quaternion.Identity, 0));
        Assert.Equal("Cache for Stranger wasn't found!", Assert.Single(Log.Errors));
    }

    /// <summary>Under a menu time all but stands still, and the sound must end all the same.</summary>
    [Theory]
    [InlineData(1, 0.9f, 1.1f)]
    [InlineData(0.5f, 0.4f, 0.6f)]
    [InlineData(0.0001f, 0.01f, 0.11f)]
    public void Sounds_slow_down_with_time_but_never_stop(float scale, float lowest, float highest)
    {
        Time.Scale = scale;
        var sound = cache.ActivateAudio(clip, Vector3.One)!;
        // Pitch is also the speed of playing, so a pitch of 0.0001 would stretch the sound ten
        // thousand times; a floor of at least 0.01 is expected instead.
        Assert.InRange(sound.Find<AudioSource>()!.pitch, lowest, highest);
        Assert.Null(cache.ActivateAudio(clip, Vector3.One));
    }

    SceneObject? Take(float seconds = 0) => cache.ActivateItem(template, Vector3.Zero, Quaternion.Identity, seconds);
}
