namespace App.GUI;

/// <summary>Leafs through the pages that explain the game. The main guide counts as read then.</summary>
public sealed class PlayersGuideViewController : BaseController<PlayersGuideView, IPlayersGuideContext>
{
    protected override void OnInitialize() => view.OnClose = () => viewsManager.ShowLastGameplayView();

    protected override void OnShow(bool resume)
    {
        view.Data = context?.Pages;
        if (context is { IsMinorGuide: true })
            return;
        var settings = ServiceLocator.Get<SaveEntities>(showError: true)!.SettingsSave;
        settings.isPlayersGuideRead = true;
        settings.Save();
    }
}
