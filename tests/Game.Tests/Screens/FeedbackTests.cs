/*
 * Runs the parts of the screen that tell the player what has just happened: text rows, level
 * banner, cash, hit arrow, countdown and progress bar. Each test builds a small scene by hand,
 * triggers the display and lets time pass with Run before it looks at positions, texts or colours.
 * Time.Scale separates displays that keep to real time from those that follow the game.
 */
using App.GUI.HUD;

namespace Game.Tests.Screens;

public sealed class FeedbackTests : GameTest
{
    readonly Label row = new();

    /// <summary>
    /// The label handed over as text sits on a child of the rows' object and serves as the pattern
    /// for new rows.
    /// </summary>
    HUDText Rows()
    {
        var template = new SceneObject("Row") { Components = { new UiRect { sizeDelta = new(200, 20) }, row } };
        var rows = new HUDText { text = row };
        World.Place(new SceneObject("Rows") { Components = { new UiRect(), rows }, Children = { template } });
        return rows;
    }

    [Fact]
    public void Ten_rows_rise_without_touching_and_the_eleventh_drops_the_oldest()
    {
        var rows = Rows();
        // The game all but stands still, yet the rows must rise and vanish, so they may not depend
        // on scaled time.
        Time.Scale = 0.0001f;
        for (var i = 1; i <= 11; i++)
        {
            rows.AddRow($"{i}");
            Run(Picture);
        }
        Run(0.3f);
        // Sorted from the bottom up: the newest row is lowest, and "1" has made way for the
        // eleventh.
        var shown = rows.FindAllBelow<Label>().OrderBy(label => label.Rect.anchoredPosition.Y).ToArray();
        Assert.Equal(["11", "10", "9", "8", "7", "6", "5", "4", "3", "2"], shown.Select(label => label.text));
        // Rows are 20 high; 19.9 leaves room for rounding.
        Assert.All(shown.Zip(shown[1..]), pair =>
            Assert.True(pair.Second.Rect.anchoredPosition.Y - pair.First.Rect.anchoredPosition.Y >= 19.9f));
        Run(3);
        Assert.Empty(rows.FindAllBelow<Label>());
    }

    [Fact]
    public void Names_on_the_banner_take_turns_and_the_banner_comes_home()
    {
        var name = new Label();
        var banner = new HUDLevelUp { textName = name, displayTime = 1 };
        World.Place(new SceneObject("Banner") { Components = { new UiRect(), name, banner } });
        banner.Show("Ann");
        banner.Show("Ben");
        // With a display time of 1, Ann is still up at 0.9 and Ben, who had to wait, at 1.2. By
        // 2.2 both are done, and the banner must be switched off and back at height 0.
        Run(0.9f);
        Assert.Equal("Ann", name.text);
        Assert.True(banner.Transform.Position.Y > 10);
        Run(0.3f);
        Assert.Equal("Ben", name.text);
        Run(1);
        Assert.False(banner.Object.Active);
        Assert.Equal(0, banner.Transform.Position.Y);
    }

    [Fact]
    public void The_banner_follows_a_window_that_has_become_larger()
    {
        var (window, name) = (new UiRect { sizeDelta = new(400) }, new Label());
        var banner = new HUDLevelUp { textName = name, displayTime = 1 };
        World.Place(new SceneObject("Window") { Components = { window }, Children =
            { new SceneObject("Banner") { Components = { new UiRect { anchorMin = new(1), anchorMax = new(1) }, name, banner } } } });
        banner.Show("Ann");
        // Outlasts Ann's turn, so Ben's begins only after the window has grown.
        Run(1.2f);
        window.sizeDelta = new(800);
        banner.Show("Ben");
        Run(0.1f);
        // The banner hangs in the upper right corner, half the window's size from the middle: 200
        // before and 800 / 2 = 400 now. A resting place remembered from the first turn would fail
        // here. The height gets more tolerance because the banner is moving.
        Assert.Equal(400, banner.Transform.Position.X, 0.1f);
        Assert.Equal(400, banner.Transform.Position.Y, 3f);
    }

    [Fact]
    public void The_cash_of_a_rich_hero_counts_up_by_small_change_too()
    {
        var (vars, score) = (new GlobalVars(), new ScoreSnippet { text = new Label() });
        World.Place(new SceneObject("Cash") { Components = { new UiRect(), score.text, score } });
        // Above 16,777,216 a float no longer holds every whole number, so counting up in small
        // steps could get stuck at this size.
        vars.player.score.Value = 20_000_000;
        score.Initialize(vars);
        score.LateUpdateCall();
        vars.player.score.Value += 10;
        for (var time = 0f; time < 1.2f; time += Picture)
        {
            Run(Picture);
            score.LateUpdateCall();
        }
        Assert.Equal("20,000,010", score.text.text);
    }

    [Fact]
    public void An_arrow_turns_to_whoever_hurts_the_hero_and_none_shows_for_what_he_does_to_himself()
    {
        World.Place(new SceneObject("Eye") { Tag = Tags.MainCamera, Components = { new Camera() } });
        var hero = World.Place(new SceneObject("Hero"));
        // Stands straight to the right and also higher than the hero; the expected 270 degrees
        // show that height does not tilt the arrow.
        var foe = World.Place(new SceneObject("Foe") { Transform = { LocalPosition = new(5, 3, 0) } });
        var (arrow, arrows) = (new HitIndicator(), new HUDHitIndicator());
        World.Place(new SceneObject("Arrows") { Components = { new UiRect(), arrows },
            Children = { new SceneObject("Arrow") { Active = false, Components = { new UiRect(), new Image(), arrow } } } });
        arrows.Initialize(hero.Transform);

        arrows.Show(hero);
        Assert.False(arrow.Object.Active);

        arrows.Show(foe);
        Run(0.1f);
        Assert.True(arrow.Object.Active);
        Assert.Equal(270, arrow.Transform.LocalEulerAngles.Z, 0.1f);
    }

    [Fact]
    public void A_countdown_follows_the_game_and_its_end_may_begin_the_next()
    {
        var timer = Place(new MissionTimer());
        var ended = 0;
        timer.StartCountdown(2, () =>
        {
            ended++;
            // Starting the next countdown from the end of the first must survive the clean-up of
            // the first: its 10 seconds stay, and the callback runs once.
            timer.StartCountdown(10, null);
        });
        Time.Scale = 0.0001f;
        Run(3);
        // Three real seconds at this scale are only 0.0003 seconds of game time, so the full 2 are
        // still shown.
        Assert.Equal(2, timer.GetRemainTime());
        Time.Scale = 1;
        Run(2.1f);
        Assert.Equal(1, ended);
        Assert.Equal(10, timer.GetRemainTime());
        timer.AbortCountdown();
        Assert.Equal(0, timer.GetRemainTime());
    }

    /// <summary>
    /// Progress is limited to 0 to 1. Green grows over the lower half, so 0.25 gives 0.5, and red
    /// is gone at the full end. The image keeps its own alpha of 0.5.
    /// </summary>
    [Theory]
    [InlineData(-1, 0, 1, 0)]
    [InlineData(0.25f, 25, 1, 0.5f)]
    [InlineData(1.5f, 100, 0, 1)]
    public void A_bar_is_as_long_and_as_green_as_there_is_much(float progress, float length, float red, float green)
    {
        var fill = new UiRect { sizeDelta = new(100, 8) };
        var image = new Image { color = Color.White with { A = 0.5f } };
        var bar = new ProgressBar { innerBar = fill, changeColor = true };
        World.Place(new SceneObject("Bar") { Components = { new UiRect(), bar },
            Children = { new SceneObject("Fill") { Components = { fill, image } } } });
        // Starts from a partly filled bar, so that the next call has to move it in each case, down
        // as well as up.
        bar.SetProgress(0.7f);
        bar.SetProgress(progress);
        Run(0.4f);
        Assert.Equal(length, fill.Size.X, 0.01f);
        Assert.Equal((red, green, 0.5f), (image.color.R, image.color.G, image.color.A));
    }
}
