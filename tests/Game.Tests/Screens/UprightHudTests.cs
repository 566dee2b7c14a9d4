/*
 * Lays out the HUD of each played panel in a window of 720 by 1280 and checks that it can be read
 * there. Key captions must reach a smallest size, and the plates, meaning card panels and the
 * little map, must stay in the window without overlapping. Everything is measured while the window
 * is upright; the assertions come after the old size is back, so a failure cannot skip that step.
 */
namespace Game.Tests.Screens;

public sealed class UprightHudTests : GameTest
{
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
        // A long mission text is on the screen too, so the layout is measured with it.
        World.Find<MissionLabel>()!.Show("Bring the guest to Casino Aurora, and hurry", 0);
        Run(0.2f);
        var plates = World.FindAll<Image>().FindAll(static image =>
            image.Enabled && (image.picture == UiStyle.CardPanel || image.TryFind<MiniMap>(out _)));
        var places = plates.ConvertAll(static plate => OnScreen(plate.Find<UiRect>()!));
        var letters = World.FindAll<KeyCaption>().ConvertAll(static key => key.Find<Label>()!.fontSize * key.Transform.WorldScale.X);
        Screen.Resize(width, height);

        // Without this a screen with no plates would pass, since the loops below would have
        // nothing to compare.
        Assert.True(places.Count > 4);
        Assert.All(letters, static size => Assert.True(size >= SmallestLetters));
        for (var i = 0; i < places.Count; i++)
        {
            var (min, max) = (places[i].Min, places[i].Max);
            Assert.True(min.X >= 0 && min.Y >= 0 && max.X <= 720 && max.Y <= 1280, plates[i].Object.Name);
            // Looking only at earlier plates takes each pair once. Plates may touch: if one ends
            // at X 100 and the next begins there, 100 < 100 is false and they do not overlap.
            for (var j = 0; j < i; j++)
                Assert.False(min.X < places[j].Max.X && max.X > places[j].Min.X && min.Y < places[j].Max.Y && max.Y > places[j].Min.Y,
                    $"{plates[i].Object.Name} and {plates[j].Object.Name}");
        }
    }

    static UiArea OnScreen(UiRect rect)
    {
        // Area is in the rect's own coordinates, so both corners go through its transform before
        // plates are compared.
        var (min, max) = (rect.Transform.TransformPoint(new(rect.Area.Min, 0)), rect.Transform.TransformPoint(new(rect.Area.Max, 0)));
        return new(new(min.X, min.Y), new(max.X, max.Y));
    }
}
