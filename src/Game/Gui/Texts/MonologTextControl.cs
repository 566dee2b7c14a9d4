using System.Collections;

namespace App.GUI.Controls;

/// <summary>Types what somebody says letter by letter, page by page, and may go away by itself.
/// Its owner refreshes it every frame.</summary>
public sealed class MonologTextControl : Component
{
    static readonly string[] separators = ["\\n"];

    public Label textContent = null!;
    public int symbolsPerSecond = 20;
    public bool isHideAfterTyping = true;

    /// <summary>Seconds of the game.</summary>
    public int hideInSecondsAfterTyping = 2;

    /// <summary>Colours appear only when everything is written.</summary>
    public bool isShowColorAfterTyping = true;

    readonly TextTagParser textTagParser = new();
    readonly Queue<string> pages = new(8);
    readonly DurationTimer waitingTimer = new();
    string originalText = "", textDescription = "", currentPage = "";
    Routine? routine;
    State state;

    enum State
    {
        Typing = 0,
        Done = 1,
        WaitingToHide = 2,
    }

    /// <summary>What has been typed of the page.</summary>
    public string Content { get; private set; } = "";

    public bool IsActive() => IsActiveAndEnabled;

    public void Initialize(string text)
    {
        originalText = text;
        textTagParser.RegisterTag<ColorTextTag>();
        textDescription = isShowColorAfterTyping ? textTagParser.ReplaceTags(text) : text;
    }

    public void Show()
    {
        Object.Active = true;
        StopRoutine(routine);
        (routine, state, Content, currentPage) = (null, State.Typing, "", "");
        pages.Clear();
        var text = textDescription.Replace("\r", "").Replace("\n", separators[0]);
        foreach (var page in text.Split(separators, StringSplitOptions.RemoveEmptyEntries))
            pages.Enqueue(page);
    }

    public void Refresh()
    {
        if (!IsActiveAndEnabled)
            return;
        if (state == State.WaitingToHide && waitingTimer.Done())
        {
            Hide();
            return;
        }
        // A page is read before the next one begins.
        if (state == State.Typing && routine is null && pages.TryDequeue(out var next))
        {
            currentPage = next;
            routine = StartRoutine(Type(next));
        }
        textContent.text = state == State.Done && isShowColorAfterTyping ? originalText : Content;
    }

    public void Hide() => Object.Active = false;

    /// <summary>Shows the whole page at once; false when nothing was being typed.</summary>
    public bool StopTyping()
    {
        if (routine is null)
            return false;
        StopRoutine(routine);
        Content = currentPage;
        EndPage();
        return true;
    }

    IEnumerator Type(string page)
    {
        var interval = 1f / symbolsPerSecond;
        for (var typed = 1; typed <= page.Length; typed++)
        {
            Content = page[..typed];
            for (var wait = interval; wait > 0; wait -= Time.RealDelta)
                yield return null;
        }
        EndPage();
    }

    void EndPage()
    {
        routine = null;
        if (pages.Count > 0)
            return;
        state = isHideAfterTyping ? State.WaitingToHide : State.Done;
        if (isHideAfterTyping)
            waitingTimer.Run(hideInSecondsAfterTyping);
    }
}
