/*
 * Measures how much company a lingering bot gets at one street corner in 30 simulated seconds.
 */
using Bots;

namespace Game.Tests.City;

public sealed class StreetCornerTests : GameTest
{
    /// <summary>Benches, shop windows, musicians: all of it without anybody who walks or drives.</summary>
    [Fact]
    public void Somebody_who_turns_his_head_at_a_corner_sees_people_with_something_to_do()
    {
        SceneLoader.Load(SceneNames.GameScene);
        // Switched off before the first Run, so that spawned walkers and drivers cannot pass for
        // company.
        World.Find<VehicleSpawner>()!.Enabled = World.Find<HumanSpawner>()!.Enabled = false;
        Run(1);
        var bot = new Bot(1, static () => [new Linger()]);
        bot.Travel(Array.Find(StreetCorners.All, static corner => corner.Name == "Market").Place);
        Run(5);

        var company = new Company();
        for (var frame = 0; frame < 30 / Time.PhysicsStep; frame++)
        {
            // The bot acts first, then the world moves on by one step, and only then is the result
            // looked at.
            bot.Play();
            Loop.Frame(Time.PhysicsStep);
            company.Look();
        }
        Assert.True(company.Mean >= 3 && company.LongestPause < 20,
            $"{company.Mean:0.0} people, and once nothing new for {company.LongestPause:0} s");
    }
}
