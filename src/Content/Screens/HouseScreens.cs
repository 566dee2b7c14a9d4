/*
 * Builds three purchase windows of one shape: title, description, price, and the buttons to buy or
 * go back. Parts makes what they share, Offer lays it out, and the callers wire the same objects
 * into a view and add its controller. House has fixed texts, whereas Room and Furniture go through
 * Described, which leaves title and description to be filled by way of the view.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>What a house, a room or a piece of furniture costs, and yes or no.</summary>
static class HouseScreens
{
    const float Width = 460;

    public static SceneObject House()
    {
        var (price, buy, back) = Parts();
        return Offer("House", Title("").Saying(350000), Text("").Saying(350006), price, buy, back)
            .With(new HouseShopView { textPrice = price.Find<Label>(), buttonBuy = buy.Find<Button>(), buttonBack = back.Find<Button>() })
            .With(new HouseShopViewController());
    }

    public static SceneObject Room() => Described("Room", new HouseRoomShopView(), new HouseRoomShopViewController());

    public static SceneObject Furniture() => Described("Furniture", new FurnitureShopView(), new FurnitureShopViewController());

    /// <summary>
    /// Takes the view by its base type, so that one piece of wiring serves both kinds. The view is
    /// filled before it joins the screen.
    /// </summary>
    static SceneObject Described(string name, DescribedPurchaseView view, Component controller)
    {
        var (title, words, (price, buy, back)) = (Title(""), Text(""), Parts());
        (view.textName, view.textDescription) = (title.Find<Label>(), words.Find<Label>());
        (view.textPrice, view.buttonBuy, view.buttonBack) = (price.Find<Label>(), buy.Find<Button>(), back.Find<Button>());
        return Offer(name, title, words, price, buy, back).With(view).With(controller);
    }

    /// <summary>
    /// Makes new objects at each call, since each window needs its own.
    /// </summary>
    static (SceneObject Price, SceneObject Buy, SceneObject Back) Parts() => (Heading(""),
        Answer(350001, "Bag", UiStyle.Primary), Answer(31207, "Back", key: "Back"));

    static SceneObject Offer(string name, SceneObject title, SceneObject words, SceneObject price, SceneObject buy, SceneObject back) =>
        Waiting(Screen(name, Veil(0.4f),
            Sheet(Width, title, words, Row(Coin(30), price.Growing()), Row(buy.Growing(), back.Growing()))
            .At(0.5f, 0.5f))).With(new ScreenKeys { first = buy.Find<Button>() });
}
