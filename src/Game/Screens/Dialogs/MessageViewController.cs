namespace App.GUI;

/// <summary>A few words over the present screen, until they are closed.</summary>
public sealed class MessageViewController : BaseController<MessageView, string>
{
    protected override void OnShow(bool resume) => view.Close = () => viewsManager.BackNestedView();

    protected override void OnHide(bool suspend) => view.Close = null;

    protected override void OnRefresh(bool force) => view.Messasge.Value = context;
}
