/*
 * Builds the counters for weapons and skateboards, which stand at the lower edge and leave the
 * view free for the goods. Both shops make their labels, pass them to Counter for the layout, and
 * then add a view that holds the same labels and a controller. Arrow and Buy are public pieces
 * that carry a message component and a key, so a press and a click end in the same button.
 */
using App.GUI.Buttons;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>Below the thing that is looked at: its name, its price, and the ways on.</summary>
static class ShopScreens
{
    const float Width = 620, PriceHeight = 34;

    public static SceneObject Weapons()
    {
        var (name, price, buy) = (Title(""), Centred(Heading("")), Buy());
        // The controller has one text for buying and one for owned goods, so the view needs the
        // button's label. Skateboards set theirs once.
        return Counter("Weapon shop", Centred(name), price, buy)
            .With(new GunShopView { nameLabel = name.Find<Label>(), priceLabel = price.Find<Label>(),
                buyLabel = buy.FindBelow<Label>(includeInactive: true) })
            .With(new GunShopViewController { buyTextID = 310002, ownedTextID = 310003 });
    }

    public static SceneObject Skateboards()
    {
        var (name, price) = (Centred(Title("")), Centred(Heading("")));
        return Counter("Skateboard shop", name, price, Buy().Saying(310002))
            .With(new SkateShopView { nameLabel = name.Find<Label>(), priceLabel = price.Find<Label>()! })
            .With(new SkateShopViewController());
    }

    static SceneObject Counter(string name, SceneObject title, SceneObject price, SceneObject buy)
    {
        var leave = Answer(310005, "Back").With(new ShowMainViewButton()).Pressed("Back", UiStyle.Primary);
        // The price row has a fixed height, so the buttons below don't move when the price
        // changes. Leaving takes 200 and buying the rest.
        return Waiting(Screen(name, Sheet(Width,
            Row(Arrow("ArrowLeft", "ShopLeft", new ShopLeftButton()),
                Column(title, Row(price.Growing()).Sized(height: PriceHeight)).Growing(),
                Arrow("ArrowRight", "ShopRight", new ShopRightButton())),
            Row(buy.Growing(), leave.Sized(200))).At(0.5f, 0, 0, 36)));
    }

    public static SceneObject Arrow(string icon, string input, AbstractMessageButton message) =>
        IconButton(icon, UiStyle.Secondary, 60).With(message).Pressed(input, UiStyle.Primary);

    public static SceneObject Buy() =>
        TextButton("", UiStyle.Primary, "Bag").With(new BuyShopItemButton()).Pressed("ShopBuy", UiStyle.Ink);
}
