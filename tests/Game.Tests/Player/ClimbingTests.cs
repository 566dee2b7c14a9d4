namespace Game.Tests.Player;

public sealed class ClimbingTests : HeroTest
{
    [Theory]
    [InlineData(6, 0)]
    [InlineData(2.2f, 0)]
    [InlineData(6, 0.9f)]
    public void He_climbs_a_wall_and_stands_up_on_the_roof(float height, float parapet)
    {
        Block(new(0, 0, 8), new(20, height, 10), Layers.Climbable);
        if (parapet > 0)
            Block(new(0, height, 3.15f), new(20, parapet, 0.3f), Layers.Climbable);
        var hero = Meet();
        var (legs, climb) = (Of<CharacterControl>(hero), Of<ClimbController>(hero));
        Hands.Hold(Key.W);
        Until(climb.Running);
        Until(() => legs.Grounded && !climb.Running() && hero.Transform.Position.Y > height - 0.1f, 15);
        Hands.Release(Key.W);
        Run(1);
        Assert.Equal(height, hero.Transform.Position.Y, 0.1f);
        Assert.Equal(1, hero.Transform.Up.Y, 0.01f);
        Assert.True(hero.Transform.Position.Z > 3);
    }
}
