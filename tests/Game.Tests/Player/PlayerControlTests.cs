namespace Game.Tests.Player;

public sealed class PlayerControlTests : GameTest
{
    [Fact]
    public void A_scene_can_take_the_control_away()
    {
        var hero = Place(new PlayerController(), Tags.Player);
        Place(new PlayerControlDeactivator());

        Assert.False(hero.controlled);
    }
}
