/*
 * Checks upright layout in a window of 720 by 1280, first for the HUD of each played panel and
 * then for the views that the ViewsManager of five scenes holds. The HUD test measures plates and
 * letters, restores the window and only then asserts. The menu test shows one view after another,
 * gathers its faults as text and asserts once at the end. Both rely on OnScreen for rectangles, on
 * IsInWindow for the bounds and on the same smallest letter size.
 */
namespace Game.Tests.Screens;

public sealed class UprightScreensTests : GameTest
{
    /// <summary>
    /// Compared with the font size times the world scale: a label of size 24 scaled by 0.5 comes to
    /// 12 and just passes.
    /// </summary>
    const float SmallestLetters = 12;

    [Theory]
    [InlineData(PanelType.Game)]
    [InlineData(PanelType.Flying)]
    [InlineData(PanelType.Swiming)]
    [InlineData(PanelType.Vehicle)]
    [InlineData(PanelType.Helicopter)]
    [InlineData(PanelType.Airplane)]
    [InlineData(PanelType.Tank)]
    [InlineData(PanelType.Mech)]
    public void On_upright_screens_keys_can_be_read_and_nothing_lies_over_anything_else(PanelType screen)
    {
        SceneLoader.Load("ProvingGround");
        Run(0.2f);
        var (width, height) = (Screen.Width, Screen.Height);
        Screen.Resize(720, 1280);
        World.Find<ViewsManager>()!.ShowView(screen);
        World.Find<MissionLabel>()!.Show("Bring the guest to Casino Aurora, and hurry", 0);
        Run(0.2f);
        // The plates are the enabled images that show the card picture or belong to the little
        // map; other images may lie over each other.
        var plates = World.FindAll<Image>().FindAll(static image =>
            image.Enabled && (image.picture == UiStyle.CardPanel || image.TryFind<MiniMap>(out _)));
        var places = plates.ConvertAll(static plate => OnScreen(plate.Find<UiRect>()!));
        var letters = World.FindAll<KeyCaption>().ConvertAll(static key => key.Find<Label>()!.fontSize * key.Transform.WorldScale.X);
        // Restored before the first assertion, because an assertion that throws would skip
        // everything after it.
        Screen.Resize(width, height);

        Assert.True(places.Count > 4);
        Assert.All(letters, static size => Assert.True(size >= SmallestLetters));
        // Index i means the same plate in places and plates, as ConvertAll keeps the order; the
        // failure messages need this to name the right objects.
        for (var i = 0; i < places.Count; i++)
        {
            var (min, max) = (places[i].Min, places[i].Max);
            Assert.True(IsInWindow(places[i]), plates[i].Object.Name);
            for (var j = 0; j < i; j++)
                Assert.False(min.X < places[j].Max.X && max.X > places[j].Min.X && min.Y < places[j].Max.Y && max.Y > places[j].Min.Y,
                    $"{plates[i].Object.Name} and {plates[j].Object.Name}");
        }
    }

    [Theory]
    [InlineData(SceneNames.ProvingGround)]
    [InlineData(SceneNames.MenuScene)]
    [InlineData(SceneNames.LootScene)]
    [InlineData(SceneNames.HairdressingSaloonScene)]
    [InlineData(SceneNames.RouletteScene)]
    public void On_upright_screens_every_menu_can_be_read_and_has_its_buttons_in_the_window(string scene)
    {
        SceneLoader.Load(scene);
        Run(0.2f);
        // Faults are collected, not asserted on the spot, so one run names them all and the window
        // gets its old size back even when there are some.
        var (width, height, faults) = (Screen.Width, Screen.Height, new List<string>());
        Screen.Resize(720, 1280);
        var screens = World.Find<ViewsManager>()!;
        screens.SetUncontrolledMode();
        foreach (var view in screens.GetViews())
        {
            screens.ShowView(view.GetViewType());
            // Until all have come to their places.
            Run(0.5f);
            // The search starts at the view just shown, whose layout has had its half second to
            // settle. A control is reported by its object's name, a label by its text.
            foreach (var control in view.GetTransform().Object.FindAllBelow<Control>())
                if (!IsInWindow(OnScreen(control.Find<UiRect>()!)))
                    faults.Add($"{view.GetViewType()}: {control.Object.Name}");
            foreach (var label in view.GetTransform().Object.FindAllBelow<Label>())
                if (label.fontSize * label.Transform.WorldScale.X < SmallestLetters)
                    faults.Add($"{view.GetViewType()}: {label.text}");
        }
        Screen.Resize(width, height);
        Assert.Empty(faults);
    }

    /// <summary>
    /// The edges belong to the window: a right side at exactly 720 passes. Both numbers must match
    /// the size given to Screen.Resize.
    /// </summary>
    static bool IsInWindow(UiArea place) => place.Min.X >= 0 && place.Min.Y >= 0 && place.Max.X <= 720 && place.Max.Y <= 1280;

    static UiArea OnScreen(UiRect rect)
    {
        var (min, max) = (rect.Transform.TransformPoint(new(rect.Area.Min, 0)), rect.Transform.TransformPoint(new(rect.Area.Max, 0)));
        return new(new(min.X, min.Y), new(max.X, max.Y));
    }
}
