/*
 * Builds the testers' console: a closed window of buttons, each of which calls one method of a
 * single DeveMob. Build makes the typed label, the input field and the label for lines first,
 * since DeveMob, LogConsole and the sheet share them. DeveMob and LogConsole sit on the root, not
 * in the window, so they stay active while the window is not.
 */
using App.GUI.Console;
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Menu;

/// <summary>For those who build and test the game. Its words are theirs, so no text table has them.</summary>
static class DevelopersConsole
{
    /// <summary>Over every screen, below the way to another scene.</summary>
    const int OnTop = 890;

    /// <summary>
    /// Four columns of 230 take 920, which leaves 76 for the three gaps and the edges. A wider
    /// button or a fifth column needs a new width here.
    /// </summary>
    const float Width = 996;

    public static SceneObject Build()
    {
        var (lines, typed, field) = (Caption(""), Text(""), Controls.Field("Vlož Kód").Sized(240));
        // Has to exist before the sheet, because the buttons bind to methods of this very
        // instance, which the root gets below.
        var console = new DeveMob { Canvas = field, keyboard = field.Find<InputField>()!, txt = typed.Find<Label>()! };
        var sheet = Sheet(Width,
            Row(Heading("Console").Sized(130, UiStyle.ControlHeight), typed.Growing(), field,
                Press("Showpieces", console.Showpieces).Sized(230)),
            Row(Number(0), Number(1), Number(2), Number(3)), Buttons(
            Press("Add the numbers", console.PridatStaty), Press("Immortal", console.Buh_Mod),
            Press("Health and armour", console.HP_Armor_Player), Press("All weapons", console.AddAllWeaponsAndAmmo),
            Press("Energy lasts or not", console.EnergyConsume), Press("Fall or stand", console.RagdolledPlayer),
            Press("Die", console.KillPlayer), Press("Most wanted", console.Fake_Kriminalita),
            Press("Not wanted", console.Odvolat_Kriminalitu), Press("Be arrested", console.Police_Zabasnuty),
            Press("Forget quests", console.DeleteFinishedQuest), Press("Forget houses", console.DeleteHouses),
            Press("Log the progress", console.DumpSaved), Press("Type a code", console.keyboardEvent),
            Press("Wipe the progress", console.Smazani, UiStyle.Danger),
            Press("Wipe everything", console.ResetStorages, UiStyle.Danger)), lines);
        // Asks for 996 and a medium gap on either side, so that the sheet does not touch the edges
        // of an upright screen.
        var window = Screen("Console window", Screens.SceneScreens.Veil(), sheet.At(0.5f, 0.5f))
            .NeedsUpright(width: Width + 2 * UiStyle.Medium);
        // So that no screen below takes what is chosen here.
        window.Components.Add(new ScreenKeys { first = sheet.FindBelow<ConsoleNumber>()!.more, followsMouse = false });
        (window.Find<Canvas>()!.sortOrder, window.Active) = (OnTop, false);
        return new("Console")
        {
            Components =
            {
                console, new LogConsole { window = window, lines = lines.Find<Label>()! },
                new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Interface/Click") },
            },
            Children = { window },
        };
    }

    /// <summary>
    /// The rows take 0 to 3. Build needs at least one of them, since the first selection goes to a
    /// row's plus button.
    /// </summary>
    static SceneObject Number(int number)
    {
        // The words keep 118 whatever they say, so the plus button does not move as they change.
        var (less, words, more) = (Controls.IconButton("Minus", size: 40), Text("").Sized(118), Controls.IconButton("Plus", size: 40));
        return Row(less, words, more).With(new ConsoleNumber
        {
            number = number, words = words.Find<Label>()!, less = less.Find<Button>()!, more = more.Find<Button>()!,
        });
    }

    /// <summary>
    /// Sixteen buttons fill four rows of four; one more begins a fifth row and makes the sheet
    /// higher.
    /// </summary>
    static SceneObject Buttons(params SceneObject[] buttons) => new("Buttons")
    {
        Components = { new UiRect(), new GridLayout { cellSize = new(230, UiStyle.ControlHeight), columns = 4, spacing = UiStyle.Small } },
        Children = { buttons },
    };

    static SceneObject Press(string text, Action action, Color? color = null)
    {
        var button = Controls.TextButton(text, color);
        button.Find<Button>()!.Clicked.Add(action);
        return button;
    }
}
