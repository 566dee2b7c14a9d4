namespace App.Clothing;

/// <summary>The part of a clothes shop where the shopping button is offered.</summary>
public sealed class ClothesShoppingZone : Component, IClothesShoppingContext
{
    public DressStand? dressStand;

    readonly TriggerMonitor playerTrigger = new();

    public DressStand? DressStand => dressStand;

    public bool IsPlayerIn => playerTrigger.IsTriggered();

    protected override void OnPhysicsStep() => playerTrigger.FixedUpdate();

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.Other.Object.Tag != Tags.Player)
            return;
        var isNew = !IsPlayerIn;
        playerTrigger.MarkTrigger(contact.Other);
        if (isNew)
            ServiceLocator.SendMessage(MessageID.Shop.ClothesShopZoneEntered, this, this);
    }

    protected override void OnFrame()
    {
        if (IsPlayerIn && InputUtils.StartShopping.IsDown)
            ServiceLocator.SendMessage(MessageID.InputSignal.ClothesShopClicked, this);
    }
}
