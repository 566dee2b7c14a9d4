/*
 * Runs the clock of a stunt track and passes clicks on the two buttons to whoever set the actions.
 * Messages drive the clock: one resets it, one starts it from 0, and reaching the goal stops it
 * and sends the time on. In between, OnRefresh adds up the frames.
 */
namespace App.GUI;

/// <summary>At the wheel on a stunt track: a clock, a way back onto the road, and a way out.</summary>
public sealed class AirTracksMiniGameView : BaseView
{
    public Button? respawnButton, exitButton;
    public Label timeText = null!;

    float time;
    bool timeCounting;

    public Action? onExitClick { get; set; }

    public Action? onRespawnClick { get; set; }

    public override PanelType GetViewType() => PanelType.AirTracksMinigame;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        Bind(exitButton, () => onExitClick);
        Bind(respawnButton, () => onRespawnClick);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.ResetTime, this, OnResetTime);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.StartCountingTime, this, OnStartCountingTime);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.GoalReached, this, OnGoalReached);
    }

    protected override void OnShow(bool resume) =>
        shared.Show(shared.scoreSnippet, shared.vehicleControlButtons, shared.pauseButton);

    protected override void OnRefresh(bool force)
    {
        // A forced refresh adds no time.
        if (!timeCounting || force)
            return;
        var shown = (int)time;
        time += Time.Delta;
        // The label is rewritten only when a whole second has passed: 64.9 to 65.1 turns 1:04 into
        // 1:05.
        if ((int)time != shown)
            UpdateTime();
    }

    void OnStartCountingTime()
    {
        // Has to come first, as the reset also stops the clock.
        OnResetTime();
        timeCounting = true;
    }

    void OnResetTime()
    {
        (time, timeCounting) = (0, false);
        UpdateTime();
    }

    void OnGoalReached()
    {
        timeCounting = false;
        // Sends the time with its fraction, which the label cuts off.
        ServiceLocator.SendMessage(MessageID.AirTracks.SaveTime, this, time);
    }

    /// <summary>One digit for the minutes, two for the seconds.</summary>
    void UpdateTime() => timeText.text = $"{(int)time / 60 % 10}:{(int)time % 60:00}";
}
