namespace App.GUI.Buttons;

/// <summary>Opens the shop for weapons wherever its scene has one.</summary>
public sealed class GunShopButton : AbstractMessageButton
{
    protected override string GetMessageId() => MessageID.InputSignal.GunShopClicked;
}
