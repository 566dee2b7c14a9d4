namespace App.GUI;

/// <summary>Keys that press the button beside it, which can be no named control of the game.</summary>
public sealed class KeyPress : Component
{
    /// <summary>The name under which the keys stand in the input map.</summary>
    public string input = "";

    int shownIn;

    protected override void OnEnabled() => shownIn = Time.FrameCount;

    /// <summary>What is typed into a field presses nothing else, also when quick presses are shown one frame after the other.</summary>
    static bool IsTyping => (Input.Typed.Count > 0 || Input.Pressed(Key.Backspace))
        && Selection.Current.OrNull()?.Find<InputField>().Exists() == true;

    /// <summary>Enter clicks what is chosen on this screen; where that is another answer, it is the only one.</summary>
    bool IsMeantForAnother => (Input.Pressed(Key.Enter) || Input.Pressed(Key.KeypadEnter))
        && Selection.Current.OrNull() is { } chosen && chosen != Object && chosen.Find<KeyPress>().Exists()
        && FindAbove<ScreenKeys>().OrNull() is { } screen && chosen.IsBelow(screen.Object);

    /// <summary>
    /// Where no arrows lead from button to button, Enter has one of its own: a ring on another that was clicked would promise it there.
    /// </summary>
    static void TakeRingFromClicked()
    {
        var clicked = Selection.Current.OrNull()?.Find<Button>();
        if (clicked.Exists() && !clicked.FindAbove<ScreenKeys>().Exists())
            Selection.Select(null);
    }

    /// <summary>The press that has just brought it up was meant for another one.</summary>
    protected override void OnFrame()
    {
        TakeRingFromClicked();
        if (Time.FrameCount != shownIn && Input.Pressed(input) && !IsTyping && !IsMeantForAnother)
            Clicks.Click(Object);
    }
}
