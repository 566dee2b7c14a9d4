/*
 * Plays a whole fireworks show over nine launchers and follows the sky's exposure and the number
 * of active launchers. The sky is placed before the show, which darkens it, and must find its
 * exposure restored at the end.
 */
using App.Scenery;

namespace Game.Tests.Festivals;

public sealed class FireworksTests : GameTest
{
    [Fact]
    public void The_day_turns_to_night_a_few_launchers_burn_and_the_day_comes_back()
    {
        var sky = Place(new Sky());
        Place(new EffectsManager());
        var launchers = Enumerable.Range(0, 9).Select(_ => new FireworkLauncher
        {
            fireworks = [Resources.Load<SceneObject>("Festivals/Willow")!.Find<Firework>()!],
        }).ToArray();
        World.Place(new SceneObject("Show")
        {
            Components = { new FireworksChristmas { exposureStart = 1 } },
            Children = { launchers.Select(launcher => new SceneObject("Launcher") { Components = { launcher } }) },
        });
        Run(3.1f);
        Assert.Equal(0.1f, sky.exposure, 0.001f);
        var most = 0;
        // Looks once a second for two minutes and keeps the highest count, as launchers come and
        // go; the peak must be 3 to 6 of the nine.
        for (var second = 0; second < 120; second++)
        {
            Run(1);
            most = Math.Max(most, launchers.Count(launcher => launcher.Object.Active));
        }
        Assert.InRange(most, 3, 6);
        Run(9 + 3 + 3.3f);
        Assert.Equal(0, launchers.Count(launcher => launcher.Object.Active));
        Assert.Equal(1, sky.exposure, 0.001f);
    }
}
