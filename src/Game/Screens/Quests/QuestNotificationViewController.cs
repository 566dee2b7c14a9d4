/*
 * Types out the current objective of the active quest, page by page. OnShow cuts the description
 * into pages and OnRefresh starts the first; after that OnContinue completes the page being typed,
 * opens the next or, when none is left, goes back to the gameplay view. The typing field tells
 * these cases apart, as it is set only while a page is being written. Showing also brings speaker,
 * listener and camera together, and hiding ends that.
 */
using System.Collections;

namespace App.GUI;

/// <summary>Writes the words of an objective letter by letter, a page for each line.</summary>
public sealed class QuestNotificationViewController : BaseController<QuestNotificationView, IQuestManager>
{
    const int symbolsPerSecond = 20;

    /// <summary>A line break in a text, and one that was written out.</summary>
    static readonly string[] separators = ["\n", "\\n"];

    readonly List<string> pages = new(8);
    string currentPage = "";
    Routine? typing;
    bool isWaitingForActivation;

    public StringVar Content => view.content;

    static ListensToSpeaker? Listener => ServiceLocator.GetPlayerModel().HeroObject.OrNull()?.Find<ListensToSpeaker>();

    protected override void OnShow(bool resume)
    {
        var objective = context.OrNull()?.ActiveQuest.OrNull()?.CurrentObjective;
        view.header.Value = HeaderOf(objective);
        (view.Close, view.Continue) = (OnClose, OnContinue);
        isWaitingForActivation = true;
        Content.Value = currentPage = "";
        pages.Clear();
        Listen(objective.OrNull()?.HeaderTextID ?? 0, objective is ObjectiveText words ? words.landmark : null);
        // Empty entries are dropped, so a blank line makes no page; without a description there
        // are no pages at all, and the first Continue leaves the view.
        pages.AddRange((objective.OrNull()?.LongDescription ?? "").Split(separators, StringSplitOptions.RemoveEmptyEntries));
    }

    protected override void OnRefresh(bool force)
    {
        // OnShow only raises the flag; the first page starts here, once the view is active, and
        // once per showing.
        if (!isWaitingForActivation || !view.IsActiveAndEnabled)
            return;
        isWaitingForActivation = false;
        ShowNextPage();
    }

    protected override void OnHide(bool suspend)
    {
        StopTyping();
        view.Close = null;
        // Name 0 finds no speaker, so the camera is told to listen to nobody.
        Listen(0);
        Listener.OrNull()?.End();
    }

    /// <summary>
    /// The picture shows whoever speaks, if he is here and not on the telephone, and the two turn to each other. What he points out goes
    /// before him.
    /// </summary>
    static void Listen(int nameID, Vector3? landmark = null)
    {
        var player = ServiceLocator.GetPlayerModel();
        var speaker = nameID != 0 && player.Transform.Exists() ? Speaker.Near(player.Transform.Position, nameID) : null;
        if (speaker.Exists())
        {
            Listener.OrNull()?.Begin(speaker);
            if (speaker.TryFind(out TurnsToListener? standing))
                standing.SpeakTo(player.Transform!);
        }
        (ServiceLocator.Get<CameraManager>().OrNull()?.rigCamera).OrNull()?.ListenTo(speaker, landmark);
    }

    string HeaderOf(GameplayObjective? objective) =>
        objective.OrNull() is { HeaderTextID: not 0 }
            ? objective!.Header : (context.OrNull()?.GetActiveQuestProvider()).OrNull()?.Name ?? "";

    bool ShowNextPage()
    {
        if (pages.Count == 0)
            return false;
        currentPage = pages.GetAndRemoveAt(0)!;
        typing = StartRoutine(Type());
        return true;
    }

    /// <summary>The world stands still meanwhile, the real clock doesn't.</summary>
    IEnumerator Type()
    {
        // At 20 letters a second a frame of 0.05 s adds one. The cast drops fractions and the loop
        // ends short of the full text, hence the assignment after it.
        for (var shown = 0f; shown < currentPage.Length; shown += Time.RealDelta * symbolsPerSecond)
        {
            Content.Value = currentPage[..(int)shown];
            yield return null;
        }
        Content.Value = currentPage;
        typing = null;
    }

    bool StopTyping()
    {
        if (typing is null)
            return false;
        StopRoutine(typing);
        typing = null;
        Content.Value = currentPage;
        return true;
    }

    void OnContinue()
    {
        // Each call tells whether it did anything: one press finishes a half-typed page, the next
        // turns it, and after the last page the view is left.
        if (!StopTyping() && !ShowNextPage())
            viewsManager.ShowLastGameplayView();
    }

    void OnClose()
    {
        StopTyping();
        viewsManager.ShowLastGameplayView();
    }
}
