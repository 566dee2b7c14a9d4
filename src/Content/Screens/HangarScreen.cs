/*
 * Builds the window in which aeroplanes are bought or called. Build lays out the heading with the
 * player's money, the list and the way back, then passes the list's content and one finished row,
 * made by Plane, to the view. That row is a template and is not itself put into the list.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>What a hangar has to offer.</summary>
static class HangarScreen
{
    const float Width = 800, RowHeight = 96;

    public static SceneObject Build()
    {
        // High enough for two rows; any more have to be scrolled to.
        var list = List(RowHeight * 2);
        var close = TextButton("", UiStyle.Secondary, "Back").Saying(31207).With(new KeyPress { input = "Back" });
        // No field of the view leads to this label; the ShopMoneyText on it goes with it.
        var money = Heading("").With(new ShopMoneyText());
        return Waiting(Screen("Hangar", Veil(),
            Sheet(Width, Row(Title("").Saying(330300).Growing(), Coin(26), money), list, close).At(0.5f, 0.5f)))
            .With(new AirplaneSelectionView
            {
                buttonClose = close.Find<Button>(), listControl = list.Find<ScrollView>()!.content!.Object,
                template = Plane().Find<AirplaneItemControl>()!,
            })
            .With(new AirplaneSelectionViewController { clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click") })
            .With(new ScreenKeys());
    }

    static SceneObject Plane()
    {
        var (picture, name) = (Picture("Plane", 44), Heading(""));
        var (price, repair, respawn) = (Caption(""), Caption(""), Caption(""));
        var (buy, call, back) = (TextButton("", UiStyle.Primary).Saying(330304), TextButton("", UiStyle.Primary).Saying(330305),
            TextButton("", UiStyle.Secondary).Saying(330306));
        // The three buttons fill the same place and lie over one another, so only one should be
        // active at a time. All of them leave here active.
        var action = Piece("Action", new UiRect()).Sized(170, UiStyle.ControlHeight);
        action.Children.Add([buy.Filling(), call.Filling(), back.Filling()]);
        var row = Piece("Aeroplane", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Secondary })
            .Sized(height: RowHeight);
        // Upright, the action moves from the middle to the top, above the prices, which take 12 to
        // 46 from the bottom. With 112 in height, 112 - 46 - 12 = 54 remain for it; with 96 it
        // would be 38.
        row.Find<LayoutItem>()!.uprightHeight = RowHeight + 16;
        row.Children.Add(
        [
            picture.At(0, 0.5f, 18), name.Sized(200, 30).At(0, 1, 82, -12),
            Row(Priced(330301, price), Priced(330302, repair), Priced(330303, respawn)).Sized(420, 34).At(0, 0, 82, 12),
            action.At(1, 0.5f, -18).Upright(static action => action.At(1, 1, -18, -12)),
        ]);
        return row.With(new AirplaneItemControl
        {
            textName = name.Find<Label>(), textPrice = price.Find<Label>(), textRepairPrice = repair.Find<Label>(),
            textRespawnPrice = respawn.Find<Label>(),
            image = picture.Find<Image>(), buttonBuy = buy.Find<Button>(), buttonSpawn = call.Find<Button>(),
            buttonRespawn = back.Find<Button>(),
        });
    }

    /// <summary>
    /// Fixed widths keep the prices in line from row to row: three times 52 + 66 is 354, which
    /// leaves 66 of the 420 for the gaps.
    /// </summary>
    static SceneObject Priced(int word, SceneObject price) => Row(Caption("").Saying(word).Sized(52), price.Sized(66));
}
