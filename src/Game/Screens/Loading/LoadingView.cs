/*
 * Shows loading progress as a filled bar and a percentage, with a PlayersGuideControl that is
 * shown and hidden along with it. LoadingViewController writes Progress on its refresh, and
 * OnRefresh here redraws only when that value is dirty.
 */
namespace App.GUI;

/// <summary>On the way to another scene.</summary>
public sealed class LoadingView : BaseView
{
    public readonly FloatVar Progress = new();

    public Image? imageProgress;
    public Label? textProgress;

    PlayersGuideControl? guideControl;

    public override PanelType GetViewType() => PanelType.LoadingScreen;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        guideControl = FindBelow<PlayersGuideControl>(includeInactive: true);
        guideControl.OrNull()?.Initialize();
    }

    protected override void OnShow(bool resume) => guideControl.OrNull()?.Show(shuffle: true);

    protected override void OnHide(bool suspend) => guideControl.OrNull()?.Hide();

    protected override void OnRefresh(bool force)
    {
        if (!VarIsDirty(Progress))
            return;
        if (imageProgress.Exists())
            imageProgress.fillAmount = Progress.Value;
        // P0 multiplies by 100 and rounds to whole percent, so 0.42 reads as 42 percent.
        if (textProgress.Exists())
            textProgress.text = Progress.Value.ToString("P0");
    }
}
