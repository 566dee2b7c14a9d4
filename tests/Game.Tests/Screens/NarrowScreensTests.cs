/*
 * Resizes the window to narrow shapes and measures the real screens: whether controls and plates
 * lie inside it, whether letters are large enough and whether plates of the HUD overlap. Both
 * theories load a scene, remember the window's size, change it, let the layout run and then
 * measure. `OnScreen` brings a rectangle from its own space into that of the window, where
 * `IsInWindow` and the overlap check compare it. The old size is set again before the asserts on
 * the measurements.
 */
namespace Game.Tests.Screens;

public sealed class NarrowScreensTests : GameTest
{
    /// <summary>
    /// Compared with the font size times the world scale, so a font of 22 at a scale of 0.5 just
    /// passes.
    /// </summary>
    const float SmallestLetters = 11;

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
        // A plate is an enabled image that has the card's picture or carries the minimap. Other
        // images may overlap without failing the test.
        var plates = World.FindAll<Image>().FindAll(static image =>
            image.Enabled && (image.picture == UiStyle.CardPanel || image.TryFind<MiniMap>(out _)));
        var places = plates.ConvertAll(static plate => OnScreen(plate.Find<UiRect>()!));
        var letters = World.FindAll<KeyCaption>().ConvertAll(static key => key.Find<Label>()!.fontSize * key.Transform.WorldScale.X);
        // Set back before the first assert, since a failing one would otherwise leave the narrow
        // window behind.
        Screen.Resize(width, height);

        // Keeps the loops below from passing because hardly any plates were found.
        Assert.True(places.Count > 4);
        Assert.All(letters, static size => Assert.True(size >= SmallestLetters));
        for (var i = 0; i < places.Count; i++)
        {
            var (min, max) = (places[i].Min, places[i].Max);
            Assert.True(IsInWindow(places[i], new(720, 1280)), plates[i].Object.Name);
            // Starting from the earlier plates, each pair is compared once. The comparisons are
            // strict, so a plate that ends at 100 and another that begins there don't overlap.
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
    public void On_narrow_screens_every_menu_can_be_read_and_has_its_buttons_in_the_window(string scene)
    {
        SceneLoader.Load(scene);
        Run(0.2f);
        var (width, height, faults) = (Screen.Width, Screen.Height, new List<string>());
        var screens = World.Find<ViewsManager>()!;
        screens.SetUncontrolledMode();
        foreach (var view in screens.GetViews())
        {
            screens.ShowView(view.GetViewType());
            // Until all have come to their places.
            Run(0.5f);
            foreach (var (across, up) in new[] { (720, 1280), (1024, 768), (1000, 1100) })
            {
                Screen.Resize(across, up);
                Run(0.1f);
                // Faults are gathered instead of asserted, so that one run names them for all
                // screens and sizes and still gets to restoring the window.
                FindFaults(view.GetTransform().Object, fault => faults.Add($"{view.GetViewType()} at {across} x {up}: {fault}"));
            }
        }
        Screen.Resize(width, height);
        Assert.Empty(faults);
    }

    static void FindFaults(SceneObject menu, Action<string> tell)
    {
        foreach (var control in menu.FindAllBelow<Control>())
            if (!IsInWindow(OnScreen(control.Find<UiRect>()!), Screen.Size))
                tell(control.Object.Name);
        foreach (var label in menu.FindAllBelow<Label>())
            if (label.fontSize * label.Transform.WorldScale.X < SmallestLetters)
                tell(label.text);
    }

    /// <summary>
    /// The edges belong to the window: a place that ends exactly at its width is still inside.
    /// </summary>
    static bool IsInWindow(UiArea place, Vector2 window) =>
        place.Min.X >= 0 && place.Min.Y >= 0 && place.Max.X <= window.X && place.Max.Y <= window.Y;

    /// <summary>
    /// Only two corners are transformed, so the result fits rectangles that are neither turned nor
    /// mirrored.
    /// </summary>
    static UiArea OnScreen(UiRect rect)
    {
        var (min, max) = (rect.Transform.TransformPoint(new(rect.Area.Min, 0)), rect.Transform.TransformPoint(new(rect.Area.Max, 0)));
        return new(new(min.X, min.Y), new(max.X, max.Y));
    }
}
