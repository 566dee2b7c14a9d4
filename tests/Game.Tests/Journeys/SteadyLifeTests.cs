using Bots;

namespace Game.Tests.Journeys;

public sealed class SteadyLifeTests : GameTest
{
    /// <summary>Frames of twenty seconds, and after how many they have to be over.</summary>
    const int Steady = 1000, Latest = 10 * Steady;

    /// <summary>What happens for the first time ever may take some; then the time begins anew.</summary>
    [Fact]
    public void Life_in_a_busy_street_soon_takes_no_new_memory_in_any_frame()
    {
        Preferences.SetInt("SaveRoot>settingsSave|Param:graphicQuality", 3);
        using var play = new Playthrough(seed: 1, pastimes: static () => [new Linger(), new Promenade()]);

        var (free, greedy) = (0, 0);
        for (var frame = 0; frame < Latest && free < Steady; frame++)
        {
            play.Bot.Play();
            // Only the bot leaves garbage; the game needn't ask what it was.
            DeviceMemory.IsShort();
            var before = GC.GetAllocatedBytesForCurrentThread();
            Loop.Frame(Time.PhysicsStep);
            var isFree = GC.GetAllocatedBytesForCurrentThread() == before;
            (free, greedy) = isFree ? (free + 1, greedy) : (0, greedy + 1);
        }

        Assert.True(free == Steady, $"{greedy} frames needed new memory, the last one {free} frames ago.");
        Assert.True(World.FindAllByTag(Tags.Enemy).Count > 20 && World.FindAllByTag(Tags.Vehicle).Count > 20, "Nobody was about.");
    }
}
