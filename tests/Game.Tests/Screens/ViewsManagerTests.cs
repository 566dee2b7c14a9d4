/*
 * Checks how ViewsManager switches between three screens: the order of hiding and showing, the way
 * back through nested screens, the time scale, and switches asked for in the middle of another.
 * The NotedViews write what happens to them into the static list NotedView.Notes, and each
 * NotedController keeps the last message in Told. The constructor opens the Game panel first, so
 * every test starts from there.
 */
namespace Game.Tests.Screens;

public sealed class ViewsManagerTests : ScreenTest
{
    readonly NotedView game = new() { type = PanelType.Game }, pause = new() { type = PanelType.Pause, isPlayed = false };
    readonly NotedView map = new() { type = PanelType.Map, isPlayed = false };
    readonly NotedController gameLogic = new(), pauseLogic = new(), mapLogic = new();

    public ViewsManagerTests()
    {
        NotedView.Notes.Clear();
        Open(SceneType.Menu, PanelType.Game, Screen(game, gameLogic), Screen(pause, pauseLogic), Screen(map, mapLogic));
        // The list is static. The first clearing drops what an earlier test left, and this one
        // drops what Open has caused, so a test sees only its own notes.
        NotedView.Notes.Clear();
    }

    [Fact]
    public void Screens_on_top_of_each_other_come_back_in_reverse_order_with_what_they_were_told()
    {
        Views.ShowView(PanelType.Pause, "first");
        Views.ShowNestedView(PanelType.Map, "second");
        Views.ShowNestedView(PanelType.Game);
        Assert.True(Views.BackNestedView());
        Assert.Equal("second", mapLogic.Told);
        Assert.True(Views.BackNestedView());

        Assert.Equal("first", pauseLogic.Told);
        Assert.True(pause.Object.Active);
        Assert.False(map.Object.Active);
        // A plain switch hides the old screen, while a nested one leaves it waiting. On the way
        // back the upper screen hides before the lower one resumes: Game gives way to Map, then
        // Map to Pause.
        Assert.Equal(["Game hides", "Pause shows", "Pause waits", "Map shows", "Map waits", "Game shows",
            "Game hides", "Map resumes", "Map hides", "Pause resumes"], NotedView.Notes);
        Assert.False(Views.BackNestedView());
    }

    [Fact]
    public void A_plain_switch_forgets_what_lies_beneath()
    {
        Views.ShowNestedView(PanelType.Pause);
        // Pause is already shown, so the call returns false, but it still forgets the Game panel
        // beneath, and there is nothing to go back to.
        Assert.False(Views.ShowView(PanelType.Pause));
        Assert.False(Views.BackNestedView());
    }

    [Fact]
    public void The_world_only_runs_under_screens_that_are_played_or_under_none()
    {
        Assert.Equal(1, Time.Scale);
        Views.ShowView(PanelType.Pause);
        // Under Pause the time scale is tiny but not zero.
        Assert.Equal(0.0001f, Time.Scale);
        // No screen was registered for Achievements, so no view is active afterwards and the world
        // runs at full scale.
        Views.ShowNestedView(PanelType.Achievements);
        Assert.Equal(1, Time.Scale);
        Assert.Null(Views.GetActiveView());
        Assert.True(Views.ShowLastGameplayView());
        Assert.True(Views.CompareActiveViewType(PanelType.Game));
    }

    [Fact]
    public void A_switch_that_a_screen_asks_for_waits_until_it_is_there_and_the_last_wish_counts()
    {
        // Both calls come while Pause is still being shown. They return true but are put off, so
        // Pause stays active inside the callback; then only the later wish, Map, is carried out,
        // and without its message.
        pauseLogic.WhenShown = () =>
        {
            Assert.True(Views.ShowView(PanelType.Game, "lost"));
            Assert.True(Views.ShowView(PanelType.Map, "lost"));
            Assert.True(Views.CompareActiveViewType(PanelType.Pause));
        };
        Views.ShowView(PanelType.Pause);
        Assert.True(Views.CompareActiveViewType(PanelType.Map));
        Assert.Null(mapLogic.Told);

        // A wish from within a refresh is carried out by the end of the same picture.
        mapLogic.WhenRefreshed = () => Views.ShowLastGameplayView();
        Run(Picture);
        Assert.True(Views.CompareActiveViewType(PanelType.Game));
    }

    [Fact]
    public void A_widget_is_drawn_once_for_each_change_and_again_after_a_fault()
    {
        Run(0.1f);
        Assert.Equal(1, game.Drawn);
        game.Lamp.Value = true;
        game.Breaks = true;
        Run(Picture);
        Assert.Contains(Log.Errors, error => error.Contains("A faulty screen"));
        game.Breaks = false;
        Run(0.1f);
        // After the first drawing only one more is counted: the change of Lamp stays pending
        // through the fault and is drawn once when Breaks is off again.
        Assert.Equal(2, game.Drawn);
    }
}
