/*
 * Asks for the menu camera whenever its view is shown, resumed or not.
 */
namespace App.Dancing;

public sealed class DancingMenuViewController : BaseController<DancingMenuView>
{
    protected override void OnShow(bool resume) => ServiceLocator.Get<CameraManager>().OrNull()?.SetMenuCamera();
}
