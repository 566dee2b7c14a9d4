/*
 * Checks with simulated seconds that a station chosen while the radio waits is not started over
 * later: five seconds after the choice the source must stand at about 5.
 */
namespace Game.Tests.Music;

public sealed class StationTests : GameTest
{
    [Fact]
    public void A_station_that_is_chosen_before_the_radio_begins_by_itself_plays_on()
    {
        Place(new SaveEntities());
        // Each clip lasts 60 s, so none can end and begin again within the seven seconds that are
        // run.
        World.Place(new SceneObject("Music") { Tag = Tags.MusicPlayer, Components = { new AudioSource(), new MusicPlayer() } });
        var radio = new RadioPlayer
        {
            stations = [.. new[] { "A", "B", "C" }.Select(static name => new RadioPlayer.Station
            {
                Name = name, Clips = [new($"{name} 1", new float[Mixer.Rate * 60]), new($"{name} 2", new float[Mixer.Rate * 60])],
            })],
        };
        World.Place(new SceneObject("Radio") { Components = { new AudioSource(), radio } });
        Run(0.1f);

        radio.StarRadio(5, randomStation: true);
        Run(2);
        radio.SetNextStation();
        Run(5);
        Assert.Equal(5, radio.Find<AudioSource>()!.Time, 0.2f);
    }
}
