/*
 * Shows one reward by its state: of four objects the one that matches is switched on, and a click
 * on the button goes to whoever has set Clicked.
 */
namespace App.GUI;

/// <summary>One of the rewards, as it stands now.</summary>
public sealed class RewardItemControl : Component
{
    public SceneObject? lockObject, unavailableObject, textCollected;
    public Button? buttonWatchAd;

    public Action<RewardItemControl>? Clicked { get; set; }

    public RewardState CurrentState
    {
        get;
        set
        {
            // All four are set on every change, so the object of the former state goes off.
            field = value;
            unavailableObject.SetActiveSafe(value == RewardState.Unavailable);
            lockObject.SetActiveSafe(value == RewardState.Locked);
            buttonWatchAd.SetActiveSafe(value == RewardState.Ready);
            textCollected.SetActiveSafe(value == RewardState.Finished);
        }
    }

    protected override void OnCreated()
    {
        // Shows what it is before anybody changes it.
        CurrentState = CurrentState;
        buttonWatchAd.AddClickListener(() => Clicked?.Invoke(this));
    }
}
