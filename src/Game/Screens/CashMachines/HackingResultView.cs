namespace App.GUI;

/// <summary>What a hacked machine gave out, and a video that brings it again.</summary>
public sealed class HackingResultView : AdOfferView
{
    public readonly IntVar reward = new();

    public Label textReward = null!;

    public override PanelType GetViewType() => PanelType.HackingResult;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Bind(reward, amount => textReward.text = $"${amount}");
    }
}
