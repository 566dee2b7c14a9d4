/*
 * Builds two groups that PanelSwitch shows in turn: the hints with the walking controls, and the
 * panel with its close button. Both hang below one root, and the switch sits on that root so that
 * it keeps running while either group is hidden.
 */
using Content.Ui;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.TownSquare.Screens;

/// <summary>What lies over the picture: keys, walking controls, and the panel with every control.</summary>
static class SquareScreens
{
    public static SceneObject Build()
    {
        var controls = new SceneObject("Walking")
        {
            Children = { Hints(), Resources.Load<SceneObject>("Hud/WalkControls")!.Copy() },
        };
        // Hidden at first, to match the visible walking controls. The close button comes before
        // the showcase because PanelSwitch looks below the panel for a button to close it with.
        var panel = new SceneObject("Panel")
        {
            Active = false,
            Children = { CloseButton(), Resources.Load<SceneObject>("Ui/Showcase")!.Copy() },
        };
        return new("Screens")
        {
            Components = { new PanelSwitch { panel = panel, controls = controls } },
            Children = { controls, panel },
        };
    }

    /// <summary>
    /// Lets the pointer through, as it lies in the middle of the picture.
    /// </summary>
    static SceneObject Dot() => Piece("Dot", new UiRect(),
        new Image { picture = UiStyle.TouchPanel, color = UiStyle.Text, catchesPointer = false }).Sized(9, 9).At(0.5f, 0.5f);

    static SceneObject CloseButton()
    {
        var screen = Screen("Way back", TextButton("Close  [Tab]", UiStyle.Danger).Sized(190).At(0, 1, 28, -28));
        // Keeps the button above canvases of order 0.
        screen.Find<Canvas>()!.sortOrder = 1;
        return screen;
    }

    /// <summary>The keys in a corner, and in the middle a dot to aim with.</summary>
    static SceneObject Hints() => Screen("Hints", Dot(), Column(
        KeyHint("W A S D", "walk"),
        KeyHint("Shift", "sprint"),
        KeyHint("Space", "jump"),
        KeyHint("B or click", "throw paint"),
        KeyHint("Tab", "every control")).Sized(320, 150).At(0, 1, UiStyle.Large, -UiStyle.Large));
}
