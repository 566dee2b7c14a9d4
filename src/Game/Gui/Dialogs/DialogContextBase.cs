namespace App.GUI;

/// <summary>What a dialog asks and where it leads.</summary>
public abstract class DialogContextBase
{
    public DialogResult Result { get; set; }

    public string Message { get; set; } = "";

    /// <summary>Without one, the last gameplay screen comes back.</summary>
    public PanelType? ShowViewTypeAfterClosing { get; set; }

    public object? ShowViewAfterClosingContext { get; set; }

    /// <summary>Nobody has asked for it.</summary>
    public bool ComesByItself { get; set; }

    public bool IsCloseOnAnyButtonClick { get; set; } = true;

    public void SetMessage(int textID) => Message = LocalizationManager.GetLocalizedText(textID);

    public void SetMessage(string message) => Message = message;

    /// <summary>Back to that screen as it is now.</summary>
    public void SetShowViewAfterClosing(IView? view) =>
        SetShowViewAfterClosing(view.OrNull()?.GetViewType(), view.OrNull()?.GetController().OrNull()?.GetContext());

    public void SetShowViewAfterClosing(PanelType? type, object? context) =>
        (ShowViewTypeAfterClosing, ShowViewAfterClosingContext) = (type, context);
}

public abstract class DialogContextBase<TContext> : DialogContextBase
{
    /// <summary>The dialog has been answered.</summary>
    public Action<TContext>? OnViewResult { get; set; }
}
