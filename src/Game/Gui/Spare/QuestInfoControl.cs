/*
 * Shows one objective's description and countdown. Show subscribes to the objective's text changes
 * and Hide lets go again; in between, OnFrame polls the remaining time.
 */
namespace App.GUI.Controls;

/// <summary>What is to be done next, and how much time is left for it.</summary>
public sealed class QuestInfoControl : Component
{
    const float SecondsBetweenUpdates = 0.25f;

    public Label textCountDown = null!, textDescription = null!;

    GameplayObjective? objective;
    float updateTime;

    public void Show(GameplayObjective objective)
    {
        this.objective = objective;
        // Assigned, not added: this replaces whatever handler the objective had.
        objective.TextChanged = RefreshDescription;
        RefreshDescription();
        Object.Active = true;
    }

    public void Hide()
    {
        if (objective.Exists())
            objective.TextChanged = null;
        objective = null;
        textCountDown.text = textDescription.text = "";
        Object.Active = false;
    }

    protected override void OnFrame()
    {
        if (!objective.Exists())
            return;
        var left = objective.RemainingTime;
        textCountDown.Object.Active = left > 0;
        // Counts down on each frame; the text is rewritten only when it reaches zero, so at most
        // about four times a second, while visibility follows at once.
        updateTime -= Time.Delta;
        if (left <= 0 || updateTime > 0)
            return;
        updateTime = SecondsBetweenUpdates;
        textCountDown.text = ClockText.Minutes(left);
    }

    void RefreshDescription() => textDescription.text = objective.OrNull()?.shortDescription ?? "";
}
