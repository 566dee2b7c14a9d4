namespace App.GUI;

/// <summary>A question that is answered with yes or no.</summary>
public sealed class YesNoViewController : DialogBaseController<YesNoView, YesNoViewContext>
{
    protected override void OnShow(bool resume)
    {
        (view.Yes, view.No, view.ComesByItself) =
            (() => Answer(DialogResult.Yes), () => Answer(DialogResult.No), context?.ComesByItself == true);
        // Whoever answers before he has read it goes on playing.
        if (view.TryFind(out ScreenKeys? keys))
            keys.first = view.ComesByItself ? view.buttonNo : view.buttonYes;
    }

    protected override void OnHide(bool suspend) => view.Yes = view.No = null;

    protected override void OnRefresh(bool force) => view.Message.Value = context?.Message ?? "";

    protected override void RiseOnViewResult() => context?.OnViewResult?.Invoke(context);

    void Answer(DialogResult result)
    {
        if (context is null)
            return;
        context.Result = result;
        CheckIsClose();
        RiseOnViewResult();
    }
}
