using App.Player.PlayerActionResolvers;
using App.Shop.GunSlider;

namespace App.Shop;

/// <summary>The part of a shop where the shopping button is offered. This one is the weapon shop's.</summary>
public class ShoppingZone : PlayerZone
{
    public GunSliderControl? sliderControl;

    public virtual PanelType GetPanelType() => PanelType.GunShop;

    protected override Transform Counter => sliderControl.Exists() ? sliderControl.Transform : Transform;

    protected virtual string GetShoppingMessageID() => MessageID.InputSignal.GunShopClicked;

    /// <summary>The hero stays where he is, and nobody around him fights, while he chooses.</summary>
    public void BeginShopping() => Find<PlayerActionZone>().OrNull()?.Activate();

    public void EndShopping() => Find<PlayerActionZone>().OrNull()?.Deactivate();

    protected virtual void OnAwake() { }

    protected override void OnCreated() => OnAwake();

    protected override void OnPlayerEntered() => ServiceLocator.SendMessage(MessageID.Shop.ShopZoneEntered, this, this);

    protected override void OnFrame()
    {
        if (IsPlayerIn && InputUtils.StartShopping.IsDown)
            ServiceLocator.SendMessage(GetShoppingMessageID(), this);
    }
}
