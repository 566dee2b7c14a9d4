/*
 * Asks in a yes/no dialog whether to enter the loot room, and on Yes runs onYes and then enters
 * through the given trigger zone. Ask refills one context object for each question, and OnAnswer
 * reads the result from the context it is handed.
 */
namespace App.GUI;

/// <summary>Whether to go to one's boxes now. Whoever is on an errand reads that it ends there.</summary>
sealed class LootRoomQuestion(ImmediateEnterTriggerZone entrance, Action? onYes = null)
{
    public const int PlainText = 4113;

    readonly YesNoViewContext question = new();

    public void Ask(int textID, bool comesByItself = false)
    {
        var views = ServiceLocator.Get<ViewsManager>(showError: true)!;
        var text = LocalizationManager.GetLocalizedText(textID);
        question.SetMessage(LostErrand.IsAtStake ? $"{text}\n{LostErrand.Warning()}" : text);
        question.ComesByItself = comesByItself;
        // Read before ShowView, while the active view is still the one to return to.
        question.SetShowViewAfterClosing(views.GetActiveView());
        question.OnViewResult = OnAnswer;
        views.ShowView(PanelType.YesNoView, question);
    }

    public void Enter() => entrance.Enter(ServiceLocator.Get<SceneLoadManager>(showError: true)!);

    void OnAnswer(YesNoViewContext answered)
    {
        if (answered.Result != DialogResult.Yes)
            return;
        onYes?.Invoke();
        Enter();
    }
}
