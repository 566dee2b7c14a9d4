using static Content.Ui.UiKit;

namespace Content.Ui;

/// <summary>Buttons that are words in a list, as menus have them; only the chosen one has a surface.</summary>
static class Choices
{
    const float Height = 46;

    static readonly ColorBlock colors = new()
    {
        Normal = new(1, 1, 1, 0), Highlighted = new(1, 1, 1, 0.16f), Selected = new(1, 1, 1, 0.22f), Pressed = new(1, 1, 1, 0.4f),
        Disabled = new(1, 1, 1, 0),
    };

    /// <summary>The part that does something when it is clicked comes with it, or listens to the button.</summary>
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
    public static SceneObject Keyed(this SceneObject choice, string input, string caption)
    {
        choice.Components.Add(new KeyPress { input = input });
        var key = Caption(caption);
        key.Find<Label>()!.alignment = new(1, 0.5f);
        choice.Children.Add(key.Filling(new(0, 0, 14, 0)));
        return choice;
    }

    public static AudioButton Sounding() => new() { clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click") };
}
