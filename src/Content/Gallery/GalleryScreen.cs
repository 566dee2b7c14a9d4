/*
 * Lays out the gallery's controls and hands them to toggleControlSingle, which gets the exhibits,
 * the switch, the label and both arrows. Nothing here changes exhibits itself. The title starts
 * empty, as its label is passed on as the browser's text.
 */
using App.Showpieces;
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Gallery;

/// <summary>The name of what is shown, a switch for it, and the way to the next one.</summary>
static class GalleryScreen
{
    public static SceneObject Build(SceneObject[] effects)
    {
        var (back, onward) = (Controls.IconButton("ArrowLeft"), Controls.IconButton("ArrowRight"));
        var (shown, name) = (Controls.Switch(isOn: true), Title(""));
        var label = name.Find<Label>()!;
        label.alignment = new(0.5f, 0.5f);
        var browser = new toggleControlSingle
        {
            effects = effects, toggleButton = shown.Find<Toggle>()!, toggleText = label, prevButton = back.Find<Button>()!,
            nextButton = onward.Find<Button>()!,
        };
        var menu = Controls.TextButton("Menu", icon: "Back").Sized(150);
        // Looks the loader up at the click, not while building, and does nothing if there is none.
        menu.Find<Button>()!.Clicked.Add(static () => ServiceLocator.Get<SceneLoadManager>().OrNull()?.LoadMainMenu());
        return Screen("Showpieces", Card(Row(back, name.Sized(280), onward, shown)).Sized(500).At(0.5f, 0, 0, 28).With(browser),
            menu.At(0, 1, 24, -24),
            Column(KeyHint("Right button", "turn"), KeyHint("Wheel", "closer and farther")).Sized(320).At(0, 0, 28, 28))
            .With(new ScreenKeys { first = onward.Find<Button>(), followsMouse = false });
    }
}
