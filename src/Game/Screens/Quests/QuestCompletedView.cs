namespace App.GUI;

/// <summary>Well done, and this is what it was worth.</summary>
public sealed class QuestCompletedView : BaseView
{
    public readonly StringVar questName = new();
    public readonly IntVar rewardAmount = new();

    public Label? textName, textReward;
    public Button? buttonClose;

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.QuestCompleted;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonClose, () => Close);
        Bind(textName, questName);
        if (textReward.Exists())
            Bind(rewardAmount, amount => textReward.text = $"{amount}");
    }
}
