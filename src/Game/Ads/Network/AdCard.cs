namespace App.Ads;

/// <summary>
/// A page over everything with one of the game's own advertisements, until a ring is full. The player can close it before; then there is
/// nothing for it. Meanwhile the game stands still.
/// </summary>
public sealed class AdCard : Component
{
    /// <summary>Real seconds.</summary>
    public float seconds = 5;

    /// <summary>Shows one of these.</summary>
    public Image poster = null!;
    public Texture[] posters = [];
    public Image ring = null!;
    public Label textSecondsLeft = null!;

    /// <summary>Says that closing it early costs the reward.</summary>
    public SceneObject? rewardHint;
    public Button buttonClose = null!;

    readonly DurationTimer timer = new(TimeType.Unscaled);
    readonly Standstill standstill = new();
    Action? completed;

    public void Begin(Action? completed)
    {
        this.completed = completed;
        poster.picture = Chance.Of(posters);
        rewardHint.SetActiveSafe(completed is not null);
        Object.KeepAcrossScenes();
        buttonClose.AddClickListener(() => End(null));
        timer.Run(seconds);
        standstill.Begin(InputMap.Buttons.GetValueOrDefault("Back") ?? []);
        AudioListener.Paused = true;
        Draw();
    }

    protected override void OnFrame()
    {
        standstill.Hold();
        Draw();
        if (timer.Done())
            End(completed);
        else if (standstill.IsClosePressed)
            End(null);
    }

    protected override void OnDestroyed() => End(null);

    void Draw()
    {
        ring.fillAmount = timer.GetProgress();
        textSecondsLeft.text = $"{MathF.Ceiling(Math.Max(0, timer.GetRemainingTime()))}";
    }

    /// <summary>The game goes on before anybody hears of it, so that he can switch screens.</summary>
    void End(Action? told)
    {
        if (!timer.Running())
            return;
        timer.Stop();
        standstill.End();
        AudioListener.Paused = false;
        Object.Destroy();
        told?.Invoke();
    }
}
