/*
 * Sets up a world, a canvas and scripted input for the tests of the interface. The input only
 * changes what the hands report, so Touch and Lift run frames afterwards to let the engine notice.
 * Touching again with a finger that is already down moves it.
 */
namespace Engine.Tests.Ui;

/// <summary>A screen of 1280 by 720 with one canvas, and hands to touch it.</summary>
public sealed class UiScene : IDisposable
{
    public UiScene()
    {
        Screen.Resize(1280, 720);
        Input.Source = Hands;
        // Parks the mouse in the far corner, away from the boxes, so that it does not hover over
        // them.
        Hands.MoveMouse(new(1279, 719));
        Canvas = Engine.Scenes.World.Place(new SceneObject("Canvas") { Components = { new Canvas() } }).Find<Canvas>()!;
    }

    /// <summary>
    /// Made before the constructor's body runs, which already places the canvas in the world.
    /// </summary>
    public TestWorld World { get; } = new();

    public ScriptedInput Hands { get; } = new();

    public Canvas Canvas { get; }

    /// <summary>An area that catches fingers, placed from the lower left corner of its parent.</summary>
    public SceneObject Box(string name, float x, float y, float width, float height, SceneObject? under = null,
        params Component[] more)
    {
        var box = new SceneObject(name)
        {
            Components =
            {
                new UiRect { anchorMin = new(0), anchorMax = new(0), pivot = new(0), anchoredPosition = new(x, y),
                    sizeDelta = new(width, height) },
                new Image(),
            },
        };
        foreach (var component in more)
            box.Components.Add(component);
        // The pose is not kept, so that the offset given above counts from the new parent's
        // corner.
        box.SetParent(under.OrNull() ?? Canvas.Object, keepWorldPose: false);
        return box;
    }

    public void Touch(int finger, float x, float y)
    {
        Hands.Touch(finger, new(x, y));
        World.Frames();
    }

    public void Lift(int finger)
    {
        Hands.Lift(finger);
        World.Frames();
    }

    public void Tap(float x, float y)
    {
        Touch(1, x, y);
        Lift(1);
    }

    public void Dispose()
    {
        // The screen's size is shared by all tests, and some resize it.
        Screen.Resize(1280, 720);
        World.Dispose();
    }
}
