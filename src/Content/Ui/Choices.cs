using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Ui;

/// <summary>What can be chosen: words in a list, as menus have them, and the buttons with which a screen is answered.</summary>
static class Choices
{
    const float Height = 46;

    static readonly ColorBlock colors = new()
    {
        Normal = new(1, 1, 1, 0), Highlighted = new(1, 1, 1, 0.16f), Selected = new(1, 1, 1, 0.22f), Pressed = new(1, 1, 1, 0.4f),
        Disabled = new(1, 1, 1, 0),
    };

    /// <summary>Only the chosen one of a list has a surface.</summary>
    /// <param name="action">What does something when it is clicked, unless somebody listens to the button.</param>
    public static SceneObject Choice(int textID, string icon, params Component[] action)
    {
        var choice = Piece(icon, new UiRect(), [new Image { picture = UiStyle.CardPanel, color = UiStyle.Primary },
            new Button { colors = colors }, Sounding(), .. action]).Sized(height: Height);
        choice.Children.Add(
        [
            Picture(icon, 22, UiStyle.Primary).At(0, 0.5f, 14),
            Text("").Saying(textID).Filling(new(52, 0, 12, 0)),
        ]);
        return choice;
    }

    /// <summary>The key that does the same, at the right end.</summary>
    public static SceneObject Keyed(this SceneObject choice, string input)
    {
        choice.Components.Add(new KeyPress { input = input });
        var key = KeyName(input);
        key.Find<Label>()!.alignment = new(1, 0.5f);
        choice.Children.Add(key.Filling(new(0, 0, 14, 0)));
        return choice;
    }

    /// <summary>By a key that is written in its corner.</summary>
    public static SceneObject Pressed(this SceneObject button, string input, Color color) =>
        button.Marked(input, color).With(new KeyPress { input = input });

    /// <summary>Somebody else hears the key.</summary>
    public static SceneObject Marked(this SceneObject button, string input, Color color)
    {
        var key = KeyName(input).Sized(44, 16).At(1, 0, -7, 4);
        (key.Find<Label>()!.alignment, key.Find<Label>()!.color) = (new(1, 0.5f), color);
        return button.With(key);
    }

    public static SceneObject Answer(int textID, string icon, Color? color = null, string key = "") =>
        Answer(icon, color, key).Saying(textID);

    /// <summary>One that is told its words later.</summary>
    /// <param name="key">The name under which the keys stand that press it too.</param>
    public static SceneObject Answer(string icon, Color? color = null, string key = "")
    {
        var answer = TextButton("", color, icon).With(Sounding());
        return key == "" ? answer : answer.With(new KeyPress { input = key });
    }

    public static AudioButton Sounding() => new() { clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click") };
}
