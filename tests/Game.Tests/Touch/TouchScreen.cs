/*
 * Gives touch tests a canvas with an input container and ways to put controls on it, with the
 * space key bound to Jump. Control and JumpButton each run a frame, so a control is ready to be
 * touched when they return.
 */
using EasyButton = App.GUI.InputHandling.EasyButton;

namespace Game.Tests.Touch;

/// <summary>A screen with controls, and hands to touch them.</summary>
public abstract class TouchScreen : GameTest
{
    protected TouchScreen()
    {
        Screen = World.Place(new SceneObject("Screen") { Components = { new Canvas(), new InputContainer() } });
        InputMap.Buttons["Jump"] = [Key.Space];
    }

    protected SceneObject Screen { get; }

    /// <summary>100 pixels wide and high around a point of the screen.</summary>
    protected SceneObject Control(Vector2 at, params Component[] components)
    {
        // Both anchors lie at zero, so the position counts in pixels from the screen's corner, as
        // the touches do.
        var rect = new UiRect { anchorMin = Vector2.Zero, anchorMax = Vector2.Zero, anchoredPosition = at };
        var control = new SceneObject("Control") { Components = { rect, new Image() } };
        foreach (var component in components)
            control.Components.Add(component);
        Screen.Children.Add(control);
        Frame();
        return control;
    }

    protected SceneObject JumpButton(Vector2 at) => Control(at, new EasyButton { axisName = "Jump" });

    protected static void Frame() => Loop.Frame(Time.PhysicsStep);
}
