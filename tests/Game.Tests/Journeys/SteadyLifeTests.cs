using Bots;

namespace Game.Tests.Journeys;

public sealed class SteadyLifeTests : GameTest
{
    /// <summary>Frames in which the street fills, and those that are watched after them.</summary>
    const int Filling = 500, Watched = 3000;

    /// <summary>What happens for the first time ever may take some.</summary>
    const float GreedyShare = 0.02f;

    [Fact]
    public void Life_in_a_busy_street_takes_new_memory_in_hardly_any_frame()
    {
        Preferences.SetInt("SaveRoot>settingsSave|Param:graphicQuality", 3);
        using var play = new Playthrough(seed: 1, pastimes: static () => [new Linger(), new Promenade()]);

        var greedy = 0;
        for (var frame = 0; frame < Filling + Watched; frame++)
        {
            play.Bot.Play();
            // Only the bot leaves garbage; the game needn't ask what it was.
            DeviceMemory.IsShort();
            var before = GC.GetAllocatedBytesForCurrentThread();
            Loop.Frame(Time.PhysicsStep);
            if (frame >= Filling && GC.GetAllocatedBytesForCurrentThread() != before)
                greedy++;
        }

        Assert.InRange((float)greedy / Watched, 0, GreedyShare);
        Assert.True(World.FindAllByTag(Tags.Enemy).Count > 20 && World.FindAllByTag(Tags.Vehicle).Count > 20, "Nobody was about.");
    }
}
