/*
 * Binds the name, story and reward of a finished quest to labels, so that the controller only sets
 * values. Close is handed over as a getter, since it is set on showing and nulled on hiding.
 */
namespace App.GUI;

/// <summary>Well done, and this is what it was worth.</summary>
public sealed class QuestCompletedView : BaseView
{
    public readonly StringVar questName = new(), story = new();
    public readonly IntVar rewardAmount = new();

    public Label? textName, textReward, textStory;
    public Button? buttonClose;

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.QuestCompleted;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        ComesByItself = true;
        Bind(buttonClose, () => Close);
        Bind(textName, questName);
        // An empty line would leave a gap.
        Bind(story, words => textStory.SetActiveSafe(words != ""));
        Bind(textStory, story);
        // The number is turned into text by hand, so a missing label has to be ruled out first.
        if (textReward.Exists())
            Bind(rewardAmount, amount => textReward.text = $"{amount}");
    }
}
