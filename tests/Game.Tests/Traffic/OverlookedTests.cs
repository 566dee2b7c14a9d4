namespace Game.Tests.Traffic;

public sealed class OverlookedTests : GameTest
{
    /// <summary>A wall across the view, from far to the left up to some metres to the right of the middle; or a railing.</summary>
    [Theory]
    [InlineData(10, 10, 8.5f, 36, true)]
    [InlineData(0.16f, 10, 8.5f, 36, false)]
    [InlineData(10, 2, 8.5f, 36, false)]
    [InlineData(-10, 10, 8.5f, 36, false)]
    [InlineData(10, 1.4f, 35, 36, false)]
    [InlineData(-10, 10, 8.5f, 80, true)]
    [InlineData(-10, 10, 8.5f, -10, true)]
    [InlineData(-10, 10, 8.5f, 0.15f, false)]
    [InlineData(10, 10, 8.5f, 36, false, Tags.Breakable)]
    public void Nobody_comes_where_his_head_or_the_next_step_past_a_corner_would_show_him(float right, float height, float wall, float away,
        bool isOverlooked, string tag = "")
    {
        const float left = -20;
        World.Place(new SceneObject("Eye")
        {
            Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 1.5f, 0) }, Components = { new Camera() },
        });
        World.Place(new SceneObject("House")
        {
            Tag = tag, Transform = { LocalPosition = new((left + right) / 2, height / 2, wall) },
            Components = { new BoxCollider { size = new(right - left, height, 0.3f) } },
        });
        Run(0.1f);
        Assert.Equal(isOverlooked, PlayerView.Overlooks(new(0, 0, away)));
    }
}
