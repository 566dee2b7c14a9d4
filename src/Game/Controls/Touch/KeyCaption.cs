namespace App.GUI.InputHandling;

/// <summary>Writes the key that presses a button on its label.</summary>
public sealed class KeyCaption : Component
{
    public string button = "";

    Key shown;

    /// <summary>Each time, since the keys can have changed.</summary>
    protected override void OnEnabled()
    {
        if (!InputMap.Buttons.TryGetValue(button, out var keys) || keys[0] == shown)
            return;
        shown = keys[0];
        Find<Label>()!.text = NameOf(shown);
    }

    static string NameOf(Key key) => key switch
    {
        Key.MouseLeft => "LMB",
        Key.MouseRight => "RMB",
        Key.LeftShift => "Shift",
        Key.Escape => "Esc",
        Key.Backspace => "\u232b",
        >= Key.Digit0 and <= Key.Digit9 => (key - Key.Digit0).ToString(),
        _ => key.ToString(),
    };
}
