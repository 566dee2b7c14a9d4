/*
 * Checks the board that advertises other games, and the menu's buttons that open pages or show
 * messages. The constructor replaces the browser with a list, so clicks leave addresses there
 * instead of starting a program, and Dispose puts the real one back. Some tests build a board of
 * three games with Board, the others load the menu scene and use what it contains.
 */
using System.ComponentModel;

namespace Game.Tests.Ads;

public sealed class PromotionTests : GameTest
{
    readonly List<string> opened = [];
    readonly Action<Uri> browser = WebPage.Browser;

    public PromotionTests() => WebPage.Browser = page => opened.Add(page.AbsoluteUri);

    [Fact]
    public void Shows_one_game_after_the_other_and_goes_on_at_the_next_start()
    {
        var board = Board();
        Run(0.5f);
        Assert.Equal([0], Seen(board));
        Run(7);
        Assert.Equal([1], Seen(board));
        // The board is gone with its scene, yet the new one goes on with game 2 instead of 0. So
        // the turn is remembered outside the board.
        ChangeScene();
        board = Board();
        Run(0.5f);
        Assert.Equal([2], Seen(board));
        Run(7);
        Assert.Equal([0], Seen(board));
    }

    [Fact]
    public void A_click_opens_the_game_once_and_retires_it()
    {
        // Each round is a new start with one game fewer left. The second click in a round must not
        // open the page again.
        for (var start = 0; start < 3; start++)
        {
            var board = Board();
            Run(0.5f);
            board.Odkliknuto();
            board.Odkliknuto();
            Run(1.1f);
            Assert.False(board.Exists());
        }
        // Sorted, because only the set of pages matters here and not the order in which the games
        // were shown.
        Assert.Equal(["https://apps.example/a", "https://apps.example/b", "https://apps.example/c"], opened.Order());
        // All three games are retired by now, so a fourth board has nothing to show and removes
        // itself.
        var last = Board();
        Run(0.5f);
        Assert.False(last.Exists());
    }

    [Fact]
    public void The_menu_tells_whom_to_ask_and_that_the_game_sends_nothing_anywhere()
    {
        SceneLoader.Load(SceneNames.MenuScene);
        Run(0.5f);
        foreach (var (button, words) in (ReadOnlySpan<(string, string)>)[("Contact", "Nora"), ("Privacy", "sends nothing")])
        {
            World.FindAll<Label>().Single(label => label.text == button).FindAbove<Button>()!.Clicked.Raise();
            Run(0.2f);
            var text = World.Find<MessageView>()!.text.text;
            Assert.StartsWith($"{button}\n", text);
            Assert.Contains(words, text);
            // Goes back to the main menu, where the next round looks for its button.
            Press(Key.Escape);
            Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.MainMenu));
        }
    }

    [Fact]
    public void The_menu_has_a_board_that_leads_to_a_page_about_what_is_on_it()
    {
        SceneLoader.Load(SceneNames.MenuScene);
        Run(1);
        Assert.Single(Seen(World.Find<Poutac>()!));
        Assert.Empty(Log.Errors);
        World.Find<Poutac>()!.Odkliknuto();
        // The address is that of a file, so its local path can be read to see that the page exists
        // and has the right content.
        Assert.Contains("Pelican Post", File.ReadAllText(new Uri(Assert.Single(opened)).LocalPath));
    }

    [Fact]
    public void News_is_a_page_that_comes_with_the_game()
    {
        SceneLoader.Load(SceneNames.MenuScene);
        Run(0.1f);
        World.Find<OpenURLButton>()!.OnClick();
        Assert.Contains("Comet Bay", File.ReadAllText(new Uri(Assert.Single(opened)).LocalPath));
    }

    [Theory]
    [InlineData("News.html")]
    [InlineData("Games.html")]
    public void Whoever_has_no_browser_reads_where_the_page_lies(string page)
    {
        // The exception that starting a process throws when the system finds no program for it.
        WebPage.Browser = static _ => throw new Win32Exception();
        SceneLoader.Load(SceneNames.MenuScene);
        Run(1);
        // If a menu button carries this page it is pressed. Otherwise the page belongs to the
        // board, which is clicked instead.
        if (World.FindAll<OpenURLButton>().Find(button => button.ownPage == page).OrNull() is { } button)
            button.OnClick();
        else
            World.Find<Poutac>()!.Odkliknuto();
        Run(ScreenChange);
        Assert.Contains(page, World.Find<MessageView>()!.text.text);
    }

    public override void Dispose()
    {
        WebPage.Browser = browser;
        base.Dispose();
    }

    static Poutac Board()
    {
        // The games start hidden, so whatever is seen later was shown by the board.
        SceneObject[] games = [new("A") { Active = false }, new("B") { Active = false }, new("C") { Active = false }];
        var board = new Poutac { poutac = [.. games], ID_hry = ["a", "b", "c"], shop = "https://apps.example/" };
        World.Place(new SceneObject("Board") { Components = { board }, Children = { games } });
        return board;
    }

    /// <summary>
    /// Gives the places of the visible games in the board's list. Exists comes first because a game
    /// in the list may be destroyed.
    /// </summary>
    static IEnumerable<int> Seen(Poutac board) =>
        board.poutac.Select((game, number) => (game, number)).Where(static one => one.game.Exists() && one.game.Active)
            .Select(static one => one.number);
}
