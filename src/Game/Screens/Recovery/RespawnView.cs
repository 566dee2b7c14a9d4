namespace App.GUI;

/// <summary>What the hero's death or arrest has cost him, and what he got back.</summary>
public sealed class RespawnView : BaseView
{
    public readonly StringVar header = new(), lostItems = new(), receivedItems = new();

    public Button? buttonReward, buttonCancel;
    public Label textHeader = null!, textLostItems = null!, textReceivedHeader = null!, textReceivedItems = null!;

    public Action? Reward { get; set; }

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.Respawn;

    public override bool IsGameplayView() => false;

    protected override void OnShow(bool resume)
    {
        buttonReward.AddClickListener(() => Reward?.Invoke());
        buttonCancel.AddClickListener(() => Close?.Invoke());
    }

    protected override void OnHide(bool suspend)
    {
        buttonReward.RemoveAllListeners();
        buttonCancel.RemoveAllListeners();
    }

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(header))
            textHeader.text = header.Value!;
        if (VarIsDirty(lostItems))
            textLostItems.text = lostItems.Value!;
        if (!VarIsDirty(receivedItems))
            return;
        textReceivedItems.text = receivedItems.Value!;
        textReceivedItems.Object.Active = textReceivedHeader.Object.Active = receivedItems.Value != "";
    }
}
