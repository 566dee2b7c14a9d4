/*
 * Plays the proving ground with a simulated mouse and keyboard and checks that a menu isn't
 * answered by a mouse that only happens to lie over one of its controls. The constructor loads the
 * scene and lets it run for 0.3 seconds before a case begins. The cases leave the mouse over a
 * control of a menu, go back into the game and open a menu again, with the button held or the
 * mouse moved meanwhile. `On` gives the screen point for such a move.
 */
namespace Game.Tests.Screens;

/// <summary>
/// While the player steers, the window keeps the mouse. When a menu comes up it tells of the place where the mouse was in the last one,
/// until it moves: then it is in the middle.
/// </summary>
public sealed class MouseIntoMenusTests : GameTest
{
    public MouseIntoMenusTests()
    {
        SceneLoader.Load(SceneNames.ProvingGround);
        Run(0.3f);
    }

    static ViewsManager Screens => World.Find<ViewsManager>()!;

    static PanelType Shown => Screens.GetActiveView()!.GetViewType();

    [Theory]
    [InlineData(Key.Escape)]
    [InlineData(Key.K)]
    [InlineData(Key.M)]
    public void What_is_opened_by_somebody_who_fires_is_still_there_when_he_lets_go(Key key)
    {
        Press(key);
        var (screen, wayOut) = (Shown, Screens.GetActiveView()!.GetTransform().Object.FindAllBelow<KeyPress>()
            .First(static key => key.input is "Back" or "Pause"));
        Hands.MoveMouse(On(wayOut.Find<Button>()!, 0.5f));
        Press(Key.MouseLeft);
        Assert.Equal(PanelType.Game, Shown);

        // The button goes down in the game and comes up over the menu. If that release counted as
        // a click on the way out, the game would be shown again.
        Hands.Hold(Key.MouseLeft);
        Run(0.2f);
        Press(key);
        Hands.Release(Key.MouseLeft);
        Run(0.1f);
        Assert.Equal(screen, Shown);
    }

    [Fact]
    public void Whoever_fires_when_he_pauses_sees_as_far_as_before()
    {
        Press(Key.Escape);
        Hands.MoveMouse(On(World.Find<PauseView>()!.viewDistanceSlider, 0.8f));
        Press(Key.MouseLeft);
        Press(Key.Escape);
        var chosen = World.Find<SaveEntities>()!.SettingsSave.sightSetting;
        // A click at 0.8 of the slider's width must have set a value near 0.8, or the comparison
        // at the end would prove nothing.
        Assert.InRange(chosen, 0.7f, 0.9f);

        Hands.Hold(Key.MouseLeft);
        Run(0.2f);
        Press(Key.Escape);
        Hands.MoveMouse(Screen.Size / 2);
        Run(0.1f);
        Hands.Release(Key.MouseLeft);
        Run(0.1f);
        Assert.Equal(chosen, World.Find<SaveEntities>()!.SettingsSave.sightSetting);
    }

    [Fact]
    public void Enter_leads_back_from_the_pause_wherever_the_mouse_was_in_the_last_one()
    {
        Press(Key.Escape);
        Hands.MoveMouse(On(World.Find<PauseView>()!.buttonMusicSettings!, 0.5f));
        Run(0.1f);
        Press(Key.Escape);
        Assert.Equal(PanelType.Game, Shown);

        // He looks around meanwhile.
        Hands.Tap(Key.Escape);
        Run(Picture);
        Hands.MoveMouse(Input.MousePosition + Vector2.One);
        Run(Picture);
        Hands.MoveMouse(Screen.Size / 2);
        Run(0.1f);
        // Enter has to close the pause, not press the music button where the mouse lay before.
        Press(Key.Enter);
        Assert.Equal(PanelType.Game, Shown);
    }

    static Vector2 On(Control control, float part)
    {
        var (place, area) = (control.Find<UiRect>()!.Transform, control.Find<UiRect>()!.Area);
        var point = place.TransformPoint(new(area.Min.X + area.Size.X * part, area.Center.Y, 0));
        return new(point.X, point.Y);
    }
}
