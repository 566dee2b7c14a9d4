/*
 * Tests the guide that shows tips page by page. Most tests use a bare control with two labels of
 * their own, which can be read directly; the last one builds the real panel to try its keys and
 * sounds.
 */
namespace Game.Tests.Boot;

public sealed class GuideTests : GameTest
{
    readonly Label title = new(), counter = new();
    readonly PlayersGuideControl guide;

    public GuideTests()
    {
        guide = new PlayersGuideControl { textTitle = title, textPages = counter };
        World.Place(new SceneObject("Guide")
        {
            Components = { guide },
            Children =
            {
                new SceneObject("Title") { Components = { title } }, new SceneObject("Counter") { Components = { counter } },
            },
        });
        // Called once the control and its labels are in the world, and before a test calls Show.
        guide.Initialize();
    }

    [Fact]
    public void Pages_go_round_and_leave_out_those_of_other_editions()
    {
        // Of four entries two remain: the second is barred from the running edition and the third
        // is null. The numbering follows what remains, so 30004 becomes tip 2.
        guide.Show([Page(30000), Page(30002, GameTitle.Vexmoor), null, Page(30004)]);
        Assert.Equal(("Tip 1: Walls are roads", "1 / 2"), (title.text, counter.text));
        // Going back from the first page leads to the last, and one step forward from there leads
        // to the first again.
        guide.OnButtonPrevClicked();
        Assert.Equal("Tip 2: Wanted", title.text);
        guide.OnButtonNextClicked();
        Assert.Equal("Tip 1: Walls are roads", title.text);
    }

    [Fact]
    public void Without_pages_the_panel_stays_empty_and_the_game_goes_on()
    {
        guide.Show([]);
        // With no pages there is nothing to go round, so the step must neither fail nor bring the
        // counter back.
        guide.OnButtonNextClicked();
        Assert.Equal(("", false), (title.text, counter.Object.Active));
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(Key.Right)]
    [InlineData(Key.D)]
    public void Whoever_leafs_with_the_keyboard_hears_it_as_with_the_mouse(Key next)
    {
        // Finds the sound on the button itself: the key has to set off the same source as a click
        // on it.
        var page = World.Place(Content.Boot.GuidePanel.Build()).Find<PlayersGuideControl>()!.buttonNext!.Find<AudioSource>()!;
        Run(0.1f);
        Hands.Tap(next);
        Run(Picture);
        Assert.True(page.IsPlaying);
    }

    /// <summary>
    /// The editions named here are those that do not get the page; none named means that it is for
    /// all.
    /// </summary>
    static PlayersGuide.Page Page(int title, params GameTitle[] without) => new() { TitleID = title, UnsuportedGames = without };
}
