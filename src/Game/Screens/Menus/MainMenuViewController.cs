namespace App.GUI;

/// <summary>The first screen after the start.</summary>
public sealed class MainMenuViewController : BaseController<MainMenuView>
{
    protected override void OnShow(bool resume)
    {
        ServiceLocator.Get<CameraManager>().OrNull()?.SetMenuCamera();
        view.title.Value = GameConfigProvider.Instance.GameConfig.TitleName;
    }
}
