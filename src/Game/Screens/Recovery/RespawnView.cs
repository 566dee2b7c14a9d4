/*
 * Shows what a death or arrest has cost and what was received, from variables that the controller
 * fills. Two bindings do more than copy a value: one picks the caption of the reward button, the
 * other hides the list of things received when it is empty.
 */
namespace App.GUI;

/// <summary>What the hero's death or arrest has cost him, and what he got back.</summary>
public sealed class RespawnView : BaseView
{
    const int GetBackText = 31241, GetText = 31283;

    public readonly StringVar header = new(), lostItems = new(), receivedItems = new();

    /// <summary>Whoever has lost nothing gets nothing back, but something.</summary>
    public readonly BoolVar hasLost = new();

    public Button? buttonReward, buttonCancel;
    public LocalizedText? rewardCaption;
    public Label textHeader = null!, textLostItems = null!, textReceivedHeader = null!, textReceivedItems = null!;

    public Action? Reward { get; set; }

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.Respawn;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        ComesByItself = true;
        Bind(buttonReward, () => Reward);
        Bind(buttonCancel, () => Close);
        Bind(textHeader, header);
        Bind(textLostItems, lostItems);
        Bind(hasLost, hasLost =>
        {
            if (!rewardCaption.Exists())
                return;
            // Only the ID changes here, so the caption must then be told to update what it
            // displays.
            rewardCaption.textID = hasLost ? GetBackText : GetText;
            rewardCaption.GetDisplayTextUpdate();
        });
        Bind(receivedItems, items =>
        {
            textReceivedItems.text = items!;
            // Heading and list are switched together, so that no heading stands over an empty
            // list.
            textReceivedItems.Object.Active = textReceivedHeader.Object.Active = items != "";
        });
    }
}
