/*
 * Checks that the music setting silences the band in the casino and roulette scenes but not in the
 * dancing game.
 */
namespace Game.Tests.Music;

public sealed class HouseMusicTests : GameTest
{
    [Theory]
    [InlineData(SceneNames.Casino, false)]
    [InlineData(SceneNames.RouletteScene, false)]
    [InlineData(SceneNames.DancingMinigameScene, true)]
    public void Who_wants_no_music_hears_it_only_where_he_dances(string scene, bool isHeard)
    {
        SceneLoader.Load(scene);
        Run(0.2f);
        var (band, settings) = (World.Find<HouseMusic>()!.Find<AudioSource>()!, World.Find<SaveEntities>()!.SettingsSave);
        Assert.True(band.IsPlaying);
        settings.musicEnabled = false;
        // The setting is changed without being saved, so the band must follow the live value
        // within a few frames.
        Run(0.1f);
        Assert.Equal(isHeard, band.IsPlaying);
        settings.musicEnabled = true;
        Run(0.1f);
        Assert.True(band.IsPlaying);
    }
}
