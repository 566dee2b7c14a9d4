namespace App.GUI;

public sealed class LoadingViewController : BaseController<LoadingView, ISceneLoadingContext>
{
    protected override void OnRefresh(bool force) => view.Progress.Value = context.OrNull()?.Progress ?? 0;
}
