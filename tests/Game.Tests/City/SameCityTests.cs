namespace Game.Tests.City;

public sealed class SameCityTests : GameTest
{
    /// <summary>Whatever was played before, and however busy the machine is.</summary>
    [Fact]
    public void The_same_script_leads_to_the_same_city_to_the_last_digit()
    {
        var first = Play();
        StartAgain();
        Assert.Equal(first, Play());
    }

    /// <summary>Where everything is that moves, after the hero has run through the traffic for a while.</summary>
    List<string> Play()
    {
        SceneLoader.LoadAsync(SceneNames.GameScene);
        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.GameScene);
        Hands.Hold(Key.W);
        Run(12);
        return World.FindAll<Body>().ConvertAll(static body => $"{body.Object.Root} / {body.Object}: {body.Transform.Position:R}");
    }
}
