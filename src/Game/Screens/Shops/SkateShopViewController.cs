using App.Shop.Slider;

namespace App.GUI;

/// <summary>In the skateboard shop: describes the board in front.</summary>
public sealed class SkateShopViewController : SliderShopController<SkateShopView>
{
    protected override void OnShow(bool resume)
    {
        shared.Show(shared.scoreSnippet);
        base.OnShow(resume);
    }

    protected override void ShowItem(AbstractShopItem item) =>
        (view.price.Value, view.itemName.Value) = (item.Price, item.itemLabel);
}
