/*
 * Checks when the hero's air particles show and which way their parent faces: along Z in a sprint,
 * down in a fall. Keys go through Hands, and RunUntil waits for each change.
 */
using Game.Tests.Player;

namespace Game.Tests.Effects;

public sealed class WindTests : HeroTest
{
    [Fact]
    public void Wind_shows_in_a_sprint_and_in_a_deep_fall_but_not_in_a_run()
    {
        var hero = Meet();
        var wind = Of<SpeedParticlesManager>(hero).partiklyAir;
        Hands.Hold(Key.W);
        Run(2);
        Assert.False(wind.Active);
        Hands.Hold(Key.LeftShift);
        RunUntil(() => wind.Active);
        Assert.True(Vector3.Dot(wind.Parent!.Transform.Forward, Vector3.UnitZ) > 0.9f);

        // The sprint's wind must end first, or the wait in the fall would succeed at once.
        Hands.Release(Key.LeftShift);
        Hands.Release(Key.W);
        RunUntil(() => !wind.Active);
        hero.Transform.Position = new(0, 40, 0);
        RunUntil(() => wind.Active);
        Assert.True(wind.Parent!.Transform.Forward.Y < -0.9f);
    }
}
