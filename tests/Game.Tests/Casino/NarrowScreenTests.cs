/*
 * Checks at four screen shapes that the camera sees the clickable things of two casino tables and
 * that no canvas element covers them.
 */
using App.GUI;

namespace Game.Tests.Casino;

public sealed class NarrowScreenTests : GameTest
{
    [Theory]
    [InlineData(SceneNames.RouletteScene, PanelType.RouletteGame)]
    [InlineData(SceneNames.BlackJackScene, PanelType.BlackJackGame)]
    public void Every_chip_and_field_can_be_reached_on_screens_of_any_shape(string scene, PanelType screen)
    {
        SceneLoader.Load(scene);
        // Whoever comes without chips is led to the exchange first.
        Run(1.5f);
        World.Find<ViewsManager>()!.ShowView(screen);
        var things = World.FindAll<BoxCollider>().FindAll(thing => thing.TryFind<IPointerClick>(out _));
        Assert.NotEmpty(things);
        // Misses are gathered, so that one run names them all, and the old size is kept to be
        // restored before the assertion can throw.
        var (width, height, missed) = (Screen.Width, Screen.Height, new List<string>());
        foreach (var (across, up) in new[] { (1024, 768), (1366, 768), (2560, 1080), (720, 1280) })
        {
            Screen.Resize(across, up);
            Run(0.1f);
            foreach (var thing in things)
                if (!IsInReach(thing.Bounds.Min) || !IsInReach(thing.Bounds.Max))
                    missed.Add($"{thing.Object.Name} at {across} x {up}");
        }
        Screen.Resize(width, height);
        Assert.Empty(missed);
    }

    static bool IsInReach(Vector3 point)
    {
        // The point must lie strictly inside the screen and not under a canvas element; of each
        // box only two opposite corners are tried.
        var seen = Camera.Main!.WorldToScreen(point);
        return seen.X > 0 && seen.X < Screen.Width && seen.Y > 0 && seen.Y < Screen.Height
            && !CanvasWorld.Hit(new(seen.X, seen.Y)).Exists();
    }
}
