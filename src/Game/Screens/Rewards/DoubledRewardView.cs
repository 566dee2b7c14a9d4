namespace App.GUI;

/// <summary>What a mini game has brought in, and a video that brings it again.</summary>
public sealed class DoubledRewardView : AdOfferView
{
    public readonly IntVar rewardMoney = new(), rewardExperience = new();
    public readonly StringVar Message = new();

    public Label text = null!, textReward = null!;

    public override PanelType GetViewType() => PanelType.DoubledRewardView;

    /// <summary>For a window that shows it without the other screens knowing.</summary>
    public void ForceRefresh() => Refresh(force: true);

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Bind(text, Message);
        Bind(rewardMoney, _ => WriteReward());
        Bind(rewardExperience, _ => WriteReward());
    }

    void WriteReward() => textReward.text = $"${rewardMoney.Value}\n{rewardExperience.Value} XP";
}
