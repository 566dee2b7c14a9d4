namespace App.GUI;

/// <summary>A question with two answers in words of their own, over the present screen.</summary>
public sealed class ConfirmViewController : BaseController<ConfirmView, IConfirmViewContext>
{
    protected override void OnShow(bool resume)
    {
        view.Close = () => Answer(false);
        view.Accept = () => Answer(true);
        view.description.Value = context?.Description ?? "";
        view.confirmText.Value = LocalizationManager.GetLocalizedText(context?.ConfirmTextID ?? 0);
        view.refuseText.Value = LocalizationManager.GetLocalizedText(context?.RefuseTextID ?? 0);
    }

    protected override void OnHide(bool suspend)
    {
        view.Close = view.Accept = null;
        view.description.Value = "";
    }

    /// <summary>Whoever asked is told first: he may lead on to another screen.</summary>
    void Answer(bool isAccept)
    {
        context?.OnClose(isAccept);
        viewsManager.BackNestedView();
    }
}
