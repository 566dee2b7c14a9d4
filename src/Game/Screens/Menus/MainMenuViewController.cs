namespace App.GUI;

/// <summary>The first screen after the start.</summary>
public sealed class MainMenuViewController : BaseController<MainMenuView>
{
    protected override void OnShow(bool resume)
    {
        ServiceLocator.Get<CameraManager>().OrNull()?.SetMenuCamera();
        view.title.Value = GameConfigProvider.Instance.GameConfig.TitleName;
    }

    /// <summary>Whoever comes back finds himself where he left.</summary>
    protected override void OnHide(bool suspend) =>
        Find<ScreenKeys>().OrNull()?.first = Selection.Current.OrNull()?.Find<Control>();
}
