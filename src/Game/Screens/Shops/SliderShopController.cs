using App.Shop.GunSlider;
using App.Shop.Slider;

namespace App.GUI;

/// <summary>Leads a screen over a row of things for sale: arrows bring the next one forward, and one button buys it.</summary>
public abstract class SliderShopController<ViewType> : BaseController<ViewType> where ViewType : class
{
    ControlZoneProvider? controlZoneProvider;
    CameraManager? cameraManager;
    GunSliderControl? sliderControl;

    protected abstract void ShowItem(AbstractShopItem item);

    protected override void OnInitialize()
    {
        controlZoneProvider = ServiceLocator.Get<ControlZoneProvider>();
        cameraManager = ServiceLocator.Get<CameraManager>(showError: true);
    }

    protected override void OnShow(bool resume)
    {
        ServiceLocator.SubscribeMessage(MessageID.InputSignal.ShopLeftClicked, this, MoveLeft);
        ServiceLocator.SubscribeMessage(MessageID.InputSignal.ShopRightClicked, this, MoveRight);
        ServiceLocator.SubscribeMessage(MessageID.InputSignal.ShopBuyClicked, this, Buy);
        ServiceLocator.SubscribeMessage(MessageID.Shop.ItemFocused, this, ShowFocused);
        ServiceLocator.SubscribeMessage(MessageID.Shop.ItemBought, this, ShowFocused);
        ServiceLocator.SubscribeMessage(MessageID.Shop.ItemUpgraded, this, ShowFocused);
        sliderControl = controlZoneProvider.OrNull()?.GetGunSlider();
        if (!sliderControl.Exists())
            return;
        sliderControl.Run();
        cameraManager.OrNull()?.SetGunShopCamera(sliderControl);
    }

    protected override void OnHide(bool suspend)
    {
        ServiceLocator.UnsubscribeMessage(MessageID.InputSignal.ShopLeftClicked, this, MoveLeft);
        ServiceLocator.UnsubscribeMessage(MessageID.InputSignal.ShopRightClicked, this, MoveRight);
        ServiceLocator.UnsubscribeMessage(MessageID.InputSignal.ShopBuyClicked, this, Buy);
        ServiceLocator.UnsubscribeMessage(MessageID.Shop.ItemFocused, this, ShowFocused);
        ServiceLocator.UnsubscribeMessage(MessageID.Shop.ItemBought, this, ShowFocused);
        ServiceLocator.UnsubscribeMessage(MessageID.Shop.ItemUpgraded, this, ShowFocused);
        // Under another screen the same thing stays in front.
        if (!suspend)
            sliderControl.OrNull()?.Stop();
    }

    void MoveLeft(object? sender, object? data) => sliderControl.OrNull()?.MoveLeft();

    void MoveRight(object? sender, object? data) => sliderControl.OrNull()?.MoveRight();

    void Buy(object? sender, object? data)
    {
        if ((sliderControl.OrNull()?.FocusedItem).OrNull() is not { } item)
            return;
        if (item.IsBuyed())
            item.Upgrade();
        else
            item.Buy();
    }

    void ShowFocused(object? sender, object? data)
    {
        if ((sliderControl.OrNull()?.FocusedItem).OrNull() is { } item)
            ShowItem(item);
    }
}
