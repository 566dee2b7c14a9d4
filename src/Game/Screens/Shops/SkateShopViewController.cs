using App.Shop.Slider;

namespace App.GUI;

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
