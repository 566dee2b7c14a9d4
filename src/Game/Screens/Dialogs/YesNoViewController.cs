namespace App.GUI;

/// <summary>A question that is answered with yes or no.</summary>
public sealed class YesNoViewController : DialogBaseController<YesNoView, YesNoViewContext>
{
    /// <summary>Seconds.</summary>
    const float FirstMoment = 0.5f;

    float shownAt;

    protected override void OnShow(bool resume) =>
        (view.Yes, view.No, shownAt) = (() => Answer(DialogResult.Yes), () => Answer(DialogResult.No), Time.RealNow);

    protected override void OnHide(bool suspend) => view.Yes = view.No = null;

    protected override void OnRefresh(bool force) => view.Message.Value = context?.Message ?? "";

    protected override void RiseOnViewResult() => context?.OnViewResult?.Invoke(context);

    void Answer(DialogResult result)
    {
        if (context is null || context.ComesByItself && Time.RealNow < shownAt + FirstMoment)
            return;
        context.Result = result;
        CheckIsClose();
        RiseOnViewResult();
    }
}
