namespace Engine.Ui;

/// <summary>
/// Brings a panel in, keeps it moving while it is there, and takes it away. Runs on real time, so it also ends while the game
/// stands still. A panel that is hidden meanwhile is at the end of its movement at once.
/// </summary>
public sealed class UiPanelAnimation : UiPart
{
    public PanelMove intro = new() { Alpha = 0, Scale = 0.92f, Easing = Easing.Spring };
    public PanelMove outro = new() { Alpha = 0, Scale = 0.96f, Seconds = 0.18f, Easing = Easing.In };

    /// <summary>Swings there and back for as long as the panel is shown.</summary>
    public PanelMove? loop;

    public bool playsIntroWhenShown = true;

    PanelMove? move;
    Action? finished;
    float elapsed;
    Vector3 usualScale;
    CanvasGroup? group;

    public bool IsPaused { get; set; }

    /// <summary>An intro or outro is under way.</summary>
    public bool IsPlaying => move is not null && move != loop;

    /// <summary>It has been answered, and moves away.</summary>
    internal bool IsLeaving => move is not null && move == outro;

    public void PlayIntro(Action? whenFinished = null) => Play(intro, whenFinished);

    public void PlayOutro(Action? whenFinished = null) => Play(outro, whenFinished);

    protected override void OnCreated() => usualScale = Transform.LocalScale;

    protected override void OnEnabled()
    {
        if (playsIntroWhenShown)
            PlayIntro();
        else
            Settle();
    }

    protected override void OnDisabled()
    {
        // When all of it is destroyed, its place may be gone first.
        if (IsPlaying && this.Find<UiRect>().Exists())
            Finish();
    }

    protected override void OnFrame()
    {
        if (move is null || IsPaused)
            return;
        elapsed += Time.RealDelta;
        if (move == loop)
            ShowAway(move, (1 - MathF.Cos(elapsed / move.Seconds * MathF.Tau)) / 2);
        else if (elapsed >= move.Delay + move.Seconds)
            Finish();
        else
            ShowMoment();
    }

    void Play(PanelMove next, Action? whenFinished)
    {
        (move, finished, elapsed) = (next, whenFinished, 0);
        if (IsActiveAndEnabled)
            ShowMoment();
        else
            Finish();
    }

    void ShowMoment()
    {
        var part = move!.Easing.At(Math.Clamp((elapsed - move.Delay) / Math.Max(0.0001f, move.Seconds), 0, 1));
        ShowAway(move, move == outro ? part : 1 - part);
    }

    void Finish()
    {
        var (ended, tell) = (move, finished);
        (move, finished) = (null, null);
        if (ended == outro)
            ShowAway(ended, 1);
        else
            Settle();
        tell?.Invoke();
    }

    /// <summary>In place, and swinging if the panel does.</summary>
    void Settle()
    {
        (move, elapsed) = (loop, 0);
        ShowAway(intro, 0);
    }

    /// <summary>0 is in place, 1 fully away.</summary>
    void ShowAway(PanelMove how, float part)
    {
        Rect.Shift = how.Slide * part;
        Transform.LocalScale = usualScale * Maths.LerpUnclamped(1, how.Scale, part);
        if (!group.Exists() && !TryFind(out group))
            group = Object.Add<CanvasGroup>();
        group.Fade = Math.Clamp(Maths.LerpUnclamped(1, how.Alpha, part), 0, 1);
    }
}
