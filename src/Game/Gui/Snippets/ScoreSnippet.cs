namespace App.GUI;

/// <summary>The hero's cash. It counts up and down to a new amount.</summary>
public sealed class ScoreSnippet : BaseSnippet
{
    const float SecondsToCount = 0.5f;

    public Label text = null!;
    public Button? button;

    PlayerVars playerVars = null!;
    float shown, speed;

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
            speed = MathF.Abs(score - shown) / SecondsToCount;
        if (shown != score)
            Show(Maths.MoveTowards(shown, score, speed * Time.RealDelta));
    }

    void Show(float amount)
    {
        shown = amount;
        // The last step is exact, however large the amount.
        text.text = (amount == playerVars.score.Value ? playerVars.score.Value : (int)amount).ToString("N0");
    }
}
