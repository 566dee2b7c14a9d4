/*
 * Shows the reward controls found below it and reports a click as an index. The controller sets
 * Data and raises DataChanged; the next refresh copies the states to the controls and lowers the
 * flag. Controls must be found in the order of Data, since one index serves both.
 */
namespace App.GUI;

/// <summary>Three rewards after a death, a video each.</summary>
public sealed class RewardSelectionView : BaseView
{
    public readonly BoolVar isAvailable = new();

    public Button? buttonCancel, buttonRefresh;
    public Label? textHeader, textUnavailable;

    readonly List<RewardItemControl> controls = new(3);

    /// <summary>One a reward.</summary>
    public RewardState[] Data { get; set; } = [];

    public bool DataChanged { get; set; }

    public Action? Refreshed { get; set; }

    public Action? Cancel { get; set; }

    public Action<int>? SelectReward { get; set; }

    public override PanelType GetViewType() => PanelType.RewardSelection;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        FindAllBelow(controls, includeInactive: true);
        foreach (var control in controls)
            control.Clicked = chosen => SelectReward?.Invoke(controls.IndexOf(chosen));
        Bind(buttonRefresh, () => Refreshed);
        Bind(buttonCancel, () => Cancel);
        Bind(textHeader, isAvailable);
        Bind(isAvailable, isThere =>
        {
            textUnavailable.SetActiveSafe(!isThere);
            buttonRefresh.SetActiveSafe(!isThere);
        });
    }

    protected override void OnRefresh(bool force)
    {
        // The flag is part of the loop's condition, so without a change nothing is copied. Data
        // must not be longer than the list of controls.
        for (var i = 0; DataChanged && i < Data.Length; i++)
            controls[i].CurrentState = Data[i];
        DataChanged = false;
    }
}
