/*
 * Links shop input to the slider of items and keeps the screen on the focused one. OnInitialize
 * registers the handlers; OnShow begins shopping, fetches the slider, runs it and points the
 * camera at it; OnHide ends shopping. Focus, purchase and upgrade messages all lead to
 * ShowFocused, which passes the item to the subclass's ShowItem.
 */
using App.Shop.GunSlider;
using App.Shop.Slider;

namespace App.GUI;

/// <summary>Leads a screen over a row of things for sale: arrows bring the next one forward, and one button buys it.</summary>
public abstract class SliderShopController<ViewType> : BaseController<ViewType> where ViewType : class
{
    const int OwnedText = 310032;

    ControlZoneProvider? controlZoneProvider;
    CameraManager? cameraManager;
    GunSliderControl? sliderControl;

    protected abstract void ShowItem(AbstractShopItem item);

    protected override void OnInitialize()
    {
        controlZoneProvider = ServiceLocator.Get<ControlZoneProvider>();
        cameraManager = ServiceLocator.Get<CameraManager>(showError: true);
        // The handlers read the slider when a message comes, so they can be registered before
        // OnShow has fetched one, and do nothing without it.
        Hear(MessageID.InputSignal.ShopLeftClicked, () => sliderControl.OrNull()?.MoveLeft());
        Hear(MessageID.InputSignal.ShopRightClicked, () => sliderControl.OrNull()?.MoveRight());
        Hear(MessageID.InputSignal.ShopBuyClicked, Buy);
        Hear(MessageID.Shop.ItemFocused, ShowFocused);
        Hear(MessageID.Shop.ItemBought, ShowFocused);
        Hear(MessageID.Shop.ItemUpgraded, ShowFocused);
    }

    protected override void OnShow(bool resume)
    {
        (controlZoneProvider.OrNull()?.ShoppingZone).OrNull()?.BeginShopping();
        // Fetched at each show; if there is none, neither the slider nor the camera is touched.
        sliderControl = controlZoneProvider.OrNull()?.GetGunSlider();
        if (!sliderControl.Exists())
            return;
        sliderControl.Run();
        cameraManager.OrNull()?.SetGunShopCamera(sliderControl);
    }

    protected override void OnHide(bool suspend)
    {
        (controlZoneProvider.OrNull()?.ShoppingZone).OrNull()?.EndShopping();
        // Under another screen the same thing stays in front.
        if (!suspend)
            sliderControl.OrNull()?.Stop();
    }

    void Buy()
    {
        if ((sliderControl.OrNull()?.FocusedItem).OrNull() is not { } item || item.IsPressedTooOften())
            return;
        // An item not yet owned is bought, an owned one upgraded if it can be, and otherwise a red
        // text is shown. Nothing is redrawn here: that waits for ItemBought or ItemUpgraded.
        if (!item.IsBuyed())
            item.Buy();
        else if (item.IsUpgradable())
            item.Upgrade();
        else
            ServiceLocator.SendMessage(MessageID.GUI.ShowText, this,
                LocalizationManager.Instance.GetColoredText(OwnedText, TextColor.Red));
    }

    void ShowFocused()
    {
        if ((sliderControl.OrNull()?.FocusedItem).OrNull() is { } item)
            ShowItem(item);
    }
}
