namespace App.GUI;

/// <summary>On the way to another scene.</summary>
public sealed class LoadingViewController : BaseController<LoadingView, ISceneLoadingContext>
{
    protected override void OnRefresh(bool force) => view.Progress.Value = context.OrNull()?.Progress ?? 0;
}
