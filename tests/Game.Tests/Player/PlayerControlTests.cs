namespace Game.Tests.Player;

public sealed class PlayerControlTests : HeroTest
{
    [Fact]
    public void A_scene_can_take_the_control_away()
    {
        var hero = Meet();
        Place(new App.Util.PlayerControlDeactivator());
        Hands.Hold(Key.W);
        Run(1);

        Assert.False(Of<PlayerController>(hero).Controlled);
        Assert.Equal(0, hero.Transform.Position.Z, 0.01f);
    }
}
