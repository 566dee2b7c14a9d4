using Engine.Rendering;

namespace Game.Tests.Traffic;

public sealed class OverlookedTests : GameTest
{
    /// <summary>
    /// A wall across the view, from far to the left up to some metres to the right of the middle; or a railing. Behind a gap another
    /// wall may follow, and a hedge may stand right before the place.
    /// </summary>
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
    [InlineData(0.16f, 10, 8.5f, 36, false, "", 0.4f)]
    [InlineData(0.5f, 10, 8.5f, 36, false, "", 20, 1.4f)]
    [InlineData(0.5f, 10, 8.5f, 36, true, "", 20, 2.5f)]
    public void Nobody_comes_where_his_head_or_the_next_step_past_a_corner_would_show_him(float right, float height, float wall, float away,
        bool isOverlooked, string tag = "", float gap = 20, float hedge = 0)
    {
        const float end = 20;
        OpenEye();
        Build(-end, right, height, wall, tag);
        if (right + gap < end)
            Build(right + gap, end, height, wall, tag);
        if (hedge > 0)
            Build(-end, end, hedge, away - 1, tag);
        Run(0.1f);
        Assert.Equal(isOverlooked, PlayerView.Overlooks(new(0, 0, away)));
    }

    /// <summary>On open ground, at the side of the picture and beside it.</summary>
    [Theory]
    [InlineData(4.2f, 2.1f, PlayerView.Person, true)]
    [InlineData(6, 3.6f, PlayerView.Car, true)]
    [InlineData(6, 0, PlayerView.Person, false)]
    [InlineData(12, 0, PlayerView.Car, false)]
    public void What_a_step_back_or_its_near_end_brings_into_the_picture_counts_as_seen(float right, float ahead, float girth, bool isSeen)
    {
        OpenEye();
        Assert.Equal(isSeen, PlayerView.Sees(new(right, 0, ahead), girth: girth));
    }

    [Theory]
    [InlineData(1.2f, false)]
    [InlineData(-3, true)]
    public void Whoever_falls_past_the_edge_of_a_roof_sees_what_lies_below_it(float edge, bool isOverlooked)
    {
        OpenEye();
        World.Place(new SceneObject("Roof")
        {
            Transform = { LocalPosition = new(0, edge + 5, 3) }, Components = { new BoxCollider { size = new(40, 10, 0.3f) } },
        });
        Run(0.1f);
        Assert.Equal(isOverlooked, PlayerView.Overlooks(new(0, 0, 36)));
    }

    /// <summary>The camera comes closer at once when the hero goes around a corner.</summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(15, false)]
    public void What_only_the_hero_sees_is_seen_the_moment_the_camera_comes_up_to_him(float heroAhead, bool isOverlooked)
    {
        OpenEye();
        Build(-20, 20, 10, 10, "");
        World.Place(new SceneObject("Hero") { Tag = Tags.Player, Transform = { LocalPosition = new(0, 0, heroAhead) } });
        Run(0.1f);
        Assert.Equal(isOverlooked, PlayerView.Overlooks(new(0, 0, 36)));
    }

    /// <summary>With a wall at the hero's back the eye stays behind it, and what is in between is left out of the picture.</summary>
    [Theory]
    [InlineData(3, false)]
    [InlineData(10, true)]
    public void Only_a_wall_that_is_in_the_picture_hides_somebody(float wall, bool isOverlooked)
    {
        OpenEye();
        Camera.Main!.Cut = new(new(Vector3.UnitZ, -4), default, 0);
        Build(-20, 20, 10, wall, "");
        Run(0.1f);
        Assert.Equal(isOverlooked, PlayerView.Overlooks(new(0, 0, 36)));
    }

    static void OpenEye() => World.Place(new SceneObject("Eye")
    {
        Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 1.5f, 0) }, Components = { new Camera() },
    });

    static void Build(float left, float right, float height, float ahead, string tag) => World.Place(new SceneObject("House")
    {
        Tag = tag, Transform = { LocalPosition = new((left + right) / 2, height / 2, ahead) },
        Components = { new BoxCollider { size = new(right - left, height, 0.3f) } },
    });
}
