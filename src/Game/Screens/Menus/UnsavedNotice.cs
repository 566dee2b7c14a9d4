namespace App.GUI;

/// <summary>Tells on a card that the progress isn't saved and why, or that the last one was damaged.</summary>
public sealed class UnsavedNotice : Component
{
    const int InUseText = 31002, ClosedText = 31004, UnreadText = 31005, RefusedText = 31006, DamagedText = 31007;

    public SceneObject? card;
    public Label? text;

    /// <summary>During the game it is told for so long; 0 for as long as it is so.</summary>
    public float seconds;

    readonly DurationTimer timer = new(TimeType.Unscaled);
    SavingProblem? told;

    string DamagedFile => Preferences.SetAside is { } name && seconds == 0
        ? LocalizationManager.GetLocalizedText(DamagedText).FormatWith(name) : "";

    static string TextOf(SavingProblem problem) => LocalizationManager.GetLocalizedText(problem switch
    {
        SavingProblem.InUse => InUseText,
        SavingProblem.Closed => ClosedText,
        SavingProblem.Unread => UnreadText,
        SavingProblem.Refused => RefusedText,
        _ => 0,
    });

    protected override void OnEnabled() => Tell();

    protected override void OnFrame()
    {
        if (timer.TryFinish())
            card!.Active = false;
        if (told != Preferences.Problem)
            Tell();
    }

    void Tell()
    {
        told = Preferences.Problem;
        text!.text = told == SavingProblem.None ? DamagedFile : TextOf(told.Value);
        card!.Active = text.text != "";
        if (seconds > 0)
            timer.Run(seconds);
    }
}
