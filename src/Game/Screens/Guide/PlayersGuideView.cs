/*
 * Hands the pages to the guide control at each showing and tells it when the screen goes away. The
 * control is searched for once; without one the screen still opens and closes.
 */
namespace App.GUI;

/// <summary>How to play, page by page.</summary>
public sealed class PlayersGuideView : BaseView
{
    public Button? buttonClose;

    PlayersGuideControl? control;

    /// <summary>Without them the main guide is shown.</summary>
    public IReadOnlyList<IPlayersGuidePage>? Data { get; set; }

    public Action? OnClose { get; set; }

    public override PanelType GetViewType() => PanelType.PlayersGuide;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonClose, () => OnClose);
        control = FindBelow<PlayersGuideControl>(includeInactive: true);
        control.OrNull()?.Initialize();
    }

    /// <summary>
    /// Data must be set by now: pages assigned later wait for the next showing.
    /// </summary>
    protected override void OnShow(bool resume) => control.OrNull()?.Show(Data);

    protected override void OnHide(bool suspend) => control.OrNull()?.Hide();
}
