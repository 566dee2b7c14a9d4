/*
 * Checks how `BasePanelManager` changes pages and how `PopupManager` queues its popups. `Begin`
 * has to run first in a case: it opens a scene with two pages below the panel manager and adds a
 * transitions manager. Pages and popups all come from `Moving`, whose outro of 0.2 seconds sets
 * the waiting times used in the cases.
 */
namespace Game.Tests.Screens;

public sealed class PanelTests : ScreenTest
{
    sealed class Page : BaseAnimatedView
    {
        public PanelType type;

        public override PanelType GetViewType() => type;
    }

    /// <summary>
    /// Does nothing in `ViewMenu`, so the transitions manager adds no behaviour of its own there.
    /// </summary>
    sealed class Stillness : UITransitionsManager
    {
        protected override void ViewMenu() { }
    }

    readonly Page menu = new() { type = PanelType.DancingMiniGameMenu, IsDefaultPanel = true };
    readonly Page dance = new() { type = PanelType.DancingMiniGame };
    readonly BasePanelManager panels = new();

    static SceneObject Moving(string name, params Component[] parts)
    {
        var panel = new SceneObject(name) { Components = { new UiRect(), new UiPanelAnimation { outro = new() { Seconds = 0.2f } } } };
        foreach (var part in parts)
            panel.Components.Add(part);
        return panel;
    }

    void Begin()
    {
        var pages = new SceneObject("Panels") { Components = { panels }, Children = { Moving("Menu", menu), Moving("Dance", dance) } };
        Open(SceneType.Menu, PanelType.Unknown, pages);
        Place(new Stillness());
    }

    [Fact]
    public void A_panel_comes_when_the_one_before_has_moved_away()
    {
        Begin();
        Assert.Equal(menu, panels.CurrentPanel);
        panels.OpenPanel(PanelType.DancingMiniGame, playOutro: true);
        // Half of the outro of 0.2 seconds: the menu is still there and the dance must not have
        // come yet. After 0.2 more the outro is over and they have changed places.
        Run(0.1f);
        Assert.True(menu.Object.Active && !dance.Object.Active);
        Run(0.2f);
        Assert.True(dance.Object.Active && !menu.Object.Active);
        Assert.True(Views.CompareActiveViewType(PanelType.DancingMiniGame));

        // Without an outro the callback has already run when the call returns, so the menu is
        // current again without any `Run`.
        panels.CloseCurrentPanel(playOutro: false, () => panels.OpenPanel(PanelType.DancingMiniGameMenu, playOutro: false));
        Assert.Equal(menu, panels.CurrentPanel);
        // No page has this type, which has to end in a warning and not in an exception.
        panels.OpenPanel(PanelType.Map, playOutro: false);
        Assert.Contains(Log.Warnings, warning => warning.EndsWith("No panel found with name 'Map'"));
    }

    [Fact]
    public void Popups_wait_for_their_turn()
    {
        Begin();
        var (first, second) = (Moving("First"), Moving("Second"));
        (first.Active, second.Active) = (false, false);
        var popups = new PopupManager();
        World.Place(new SceneObject("Popups") { Components = { popups }, Children = { first, second } });
        Run(Picture);
        popups.ShowPopup(first.Find<UiPanelAnimation>()!);
        // Asked for while the first popup is open, so it has to wait until that one is closed and
        // its outro has ended.
        popups.ShowPopup(second.Find<UiPanelAnimation>()!);
        Run(Picture);
        Assert.True(first.Active && !second.Active);
        Assert.True(menu.Animator!.IsPaused);
        popups.CloseCurrentDialog();
        Run(0.4f);
        Assert.True(second.Active && !first.Active);
        popups.CloseCurrentDialog();
        Run(0.4f);
        // The menu's animator, paused by the first popup, runs again only when no popup is left.
        Assert.False(second.Active || menu.Animator.IsPaused);
    }
}
