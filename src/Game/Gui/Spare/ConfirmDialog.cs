/*
 * Asks a question and reports the answer through a callback. Show hooks up both buttons and Close
 * unhooks them, so each Show has to be closed before the next, or one press would answer several
 * times.
 */
namespace App.GUI;

/// <summary>A question with two answers inside another screen.</summary>
public sealed class ConfirmDialog : Component
{
    public Button? buttonAccept, buttonClose;
    public Label textDescription = null!;

    Action<Result>? resultCallback;

    public enum Result
    {
        Cancel = 0,
        Accept = 1,
    }

    public void Show(string text, Action<Result>? callback)
    {
        textDescription.text = text;
        resultCallback = callback;
        buttonAccept.AddClickListener(() => Answer(Result.Accept));
        buttonClose.AddClickListener(() => Answer(Result.Cancel));
        SetActive(true);
    }

    /// <summary>
    /// Called directly, it closes the dialog without telling the callback anything.
    /// </summary>
    public void Close()
    {
        buttonAccept.RemoveAllListeners();
        buttonClose.RemoveAllListeners();
        SetActive(false);
    }

    public void SetActive(bool isActive) => Object.Active = isActive;

    void Answer(Result result)
    {
        resultCallback?.Invoke(result);
        Close();
    }
}
