namespace App.GUI;

public sealed class MainMenuViewController : BaseController<MainMenuView>
{
    protected override void OnShow(bool resume)
    {
        ServiceLocator.Get<CameraManager>().OrNull()?.SetMenuCamera();
        view.title.Value = GameConfigProvider.Instance.GameConfig.TitleName;
    }
}
