/*
 * Sets the hero beyond a box-shaped border or below the ground and expects him, a moment later,
 * within half a metre of the nearest allowed place.
 */
namespace Game.Tests.Player;

public sealed class WorldsEndTests : HeroTest
{
    [Theory]
    [InlineData(75, 200, 3, 50, 200, 3)]
    [InlineData(-20, 150, -300, -20, 150, -50)]
    [InlineData(10, -80, 20, 10, 0, 20)]
    [InlineData(10, 150, 20, 10, 150, 20)]
    [InlineData(75, 5, -40, 50, 20, -40)]
    public void Whoever_flies_over_the_border_or_falls_through_the_ground_comes_back_to_the_nearest_place(
        float x, float y, float z, float toX, float toY, float toZ)
    {
        // Its top at y = 100 does not hold back a flier: the row at y = 150 stays where it is.
        World.Place(new SceneObject("Border") { Components = { new FootBorder { inside = new(new(-50), new(50, 100, 50)) } } });
        // The hill is 20 high from y = 0, so who enters at x = 50 below its top is lifted to y =
        // 20.
        World.Place(new SceneObject("Hill") { Layer = Layers.Ground, Transform = { LocalPosition = new(48, 10, -40) },
            Components = { new BoxCollider { size = new(10, 20, 10) } } });
        var hero = Meet();
        Run(0.1f);

        hero.Transform.Position = new(x, y, z);
        Run(0.1f);

        Assert.True(Vector3.Distance(new(toX, toY, toZ), hero.Transform.Position) < 0.5f, $"{hero.Transform.Position}");
    }
}
