/*
 * Checks the way a panel comes in and goes away, and when its end is reported. The constructor
 * places the panel, which starts its intro at once, and finished counts the calls after an outro.
 */
namespace Engine.Tests.Ui;

public sealed class PanelAnimationTests : IDisposable
{
    readonly UiScene scene = new();
    readonly UiPanelAnimation panel = new()
    {
        intro = new() { Seconds = 0.5f, Slide = new(0, -100), Easing = Easing.Linear },
        outro = new() { Seconds = 0.5f, Alpha = 0, Easing = Easing.Linear },
    };

    int finished;

    public PanelAnimationTests() => scene.Box("Panel", 200, 300, 100, 100, null, panel);

    public void Dispose() => scene.Dispose();

    [Fact]
    public void Comes_in_and_goes_away_while_the_game_stands_still()
    {
        // Game time almost stands still, so the animation has to run on real time.
        Time.Scale = 0.0001f;
        Assert.Equal(200, panel.Transform.Position.Y);
        scene.World.Seconds(0.24f);
        // 0.24 of 0.5 seconds are 48 percent of the 100 units from 200 to 300. The slide leaves
        // anchoredPosition alone.
        Assert.Equal(248, panel.Transform.Position.Y, 1);
        Assert.Equal(new Vector2(200, 300), panel.Rect.anchoredPosition);
        scene.World.Seconds(0.3f);
        Assert.Equal((300, false), (panel.Transform.Position.Y, panel.IsPlaying));

        panel.PlayOutro(() => finished++);
        scene.World.Seconds(0.2f);
        panel.IsPaused = true;
        scene.World.Seconds(1);
        Assert.Equal((0, true), (finished, panel.IsPlaying));
        panel.IsPaused = false;
        // With the 0.2 seconds before the pause this makes 0.52, just past the end.
        scene.World.Seconds(0.32f);
        Assert.Equal(1, finished);
        Assert.Equal(0, scene.Canvas.Mesh.Vertices.Length);
    }

    [Fact]
    public void A_panel_hidden_meanwhile_has_finished()
    {
        panel.PlayOutro(() => finished++);
        panel.Object.Active = false;
        Assert.Equal(1, finished);
        // The panel is already hidden, so the call comes at once.
        panel.PlayOutro(() => finished++);
        Assert.Equal(2, finished);
    }
}
