/*
 * Checks that parts of the HUD shared by two screens stay on when one follows the other, while
 * those the new screen doesn't ask for go. Each view sets the parts it wants active in
 * `WhenShown`, and the shared snippets point to plain objects whose state is then read. They are
 * connected before `Open`, which hides both.
 */
namespace Game.Tests.Screens;

public sealed class SharedHudTests : ScreenTest
{
    readonly SceneObject clock = new("Clock"), map = new("Map");
    readonly Blinks blinks = new();

    /// <summary>
    /// Counts each disabling, and so catches an object that goes off and on again within one
    /// switch, where `Active` alone would look unchanged.
    /// </summary>
    sealed class Blinks : Component
    {
        public int Count { get; private set; }

        protected override void OnDisabled() => Count++;
    }

    [Fact]
    public void What_both_screens_show_stays_without_a_blink_and_the_rest_goes()
    {
        clock.Components.Add(blinks);
        World.Place(clock);
        World.Place(map);
        var (game, flight) = (new NotedView { type = PanelType.Game }, new NotedView { type = PanelType.Flying });
        game.WhenShown = () => Shared.scoreSnippet.Active = Shared.miniMap.Active = true;
        flight.WhenShown = () => Shared.scoreSnippet.Active = true;
        (Shared.scoreSnippet.uiTransform, Shared.miniMap.uiTransform) = (clock.Transform, map.Transform);
        Open(SceneType.Menu, PanelType.Unknown, Screen(game), Screen(flight));
        Assert.False(clock.Active || map.Active);

        Views.ShowView(PanelType.Game);
        Assert.True(clock.Active && map.Active);
        Views.ShowView(PanelType.Flying);

        Assert.Equal(1, blinks.Count); // when the scene began
        Assert.True(clock.Active);
        Assert.False(map.Active);
        // Leaves no screen that asks for the clock, so it goes too.
        Views.ShowView(PanelType.Unknown);
        Assert.False(clock.Active);
    }
}
