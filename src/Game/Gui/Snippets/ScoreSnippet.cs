namespace App.GUI;

/// <summary>The hero's cash. It counts up and down to a new amount.</summary>
public sealed class ScoreSnippet : BaseSnippet
{
    const double SecondsToCount = 0.5;

    public Label text = null!;

    /// <summary>Shown together with the amount. The cash in the game's HUD has none.</summary>
    public Button? button;

    PlayerVars playerVars = null!;

    /// <summary>Fine enough for the small change of a millionaire.</summary>
    double shown, speed;

    protected override void OnInitialize()
    {
        playerVars = vars.player;
        button.SetActiveSafe(true);
    }

    protected override void OnRefresh(bool force)
    {
        var score = playerVars.score.Value;
        if (force)
            Show(score);
        else if (VarIsDirty(playerVars.score))
            speed = Math.Abs(score - shown) / SecondsToCount;
        if (shown != score)
            Show(shown + Math.Clamp(score - shown, -speed * Time.RealDelta, speed * Time.RealDelta));
    }

    void Show(double amount)
    {
        shown = amount;
        text.text = ((int)amount).ToString("N0");
    }
}
