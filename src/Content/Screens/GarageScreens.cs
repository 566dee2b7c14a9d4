/*
 * Builds the two windows of a garage: one asks whether to put a car in or take one out, the other
 * lists vehicles to choose from. Each method makes its controls first, lays them out in a sheet,
 * then hands the same objects to a view and adds a controller beside it. The row of the list is
 * built by Vehicle and goes to the view as a template, not into the list.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>Before a garage with something in it.</summary>
static class GarageScreens
{
    const float Width = 460, RowHeight = 52;

    public static SceneObject Offer()
    {
        // Kept in variables because each is needed twice: in the sheet and, as a button, in the
        // view.
        var (deposit, withdraw, close) =
            (Choice(310011, "House"), Choice(310012, "Car"), Choice(31207, "Back").Keyed("Back"));
        // Withdraw stands on top and is also the first button given to ScreenKeys, so a new order
        // has to be made in both places.
        return Waiting(Screen("Garage", Veil(), Sheet(Width, Title("").Saying(310010), Column(withdraw, deposit, close)).At(0.5f, 0.5f)))
            .With(new GarageOfferView
            {
                buttonDeposit = deposit.Find<Button>(), buttonWithdraw = withdraw.Find<Button>(), buttonClose = close.Find<Button>(),
            })
            .With(new GarageOfferViewController()).With(new ScreenKeys { first = withdraw.Find<Button>() });
    }

    public static SceneObject Withdraw()
    {
        // Rows are 52 high, so 330 shows six whole ones at most (6 × 52 = 312).
        var list = List(330);
        var spawn = TextButton("", UiStyle.Primary).Saying(310014).With(Sounding());
        var close = Answer(31207, "Back", key: "Back");
        // Dims the whole button as its child. It catches no pointer, so the shade alone does not
        // stop a press.
        var cover = Piece("Not yet", new UiRect(),
            new Image { picture = UiStyle.CardPanel, color = UiStyle.Ink with { A = 0.45f }, catchesPointer = false });
        spawn.Children.Add(cover.Filling());
        return Waiting(Screen("Vehicles", Veil(),
            Sheet(Width, Title("").Saying(310013), list, Row(spawn.Growing(), close.Growing())).At(0.5f, 0.5f)), order: 12)
            .With(new GarageWithdrawView
            {
                buttonSpawn = spawn.Find<Button>(), buttonClose = close.Find<Button>(), listRect = list.Find<ScrollView>()!.content!.Object,
                imageSpawnDisabled = cover, template = Vehicle().Find<GaragedVehicleItemControl>()!,
            })
            .With(new GarageWithdrawViewController()).With(new ScreenKeys());
    }

    static SceneObject Vehicle()
    {
        var (icon, name, chosen) = (Picture("Car", 28), Text(""), Picture("Check", 26, UiStyle.Primary));
        var row = Piece("Vehicle", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Secondary },
            new Button { pictures = UiStyle.ButtonPictures, colors = UiStyle.ButtonColors }, Sounding()).Sized(height: RowHeight);
        var shade = Piece("No place", new UiRect(),
            new Image { picture = UiStyle.CardPanel, color = UiStyle.Ink with { A = 0.55f }, catchesPointer = false });
        // The name keeps clear of both pictures: the icon ends at 14 + 28 = 42 and the name begins
        // at 56, while the check takes 14 + 26 = 40 of the 50 left free on the right.
        row.Children.Add([icon.At(0, 0.5f, 14), name.Filling(new(56, 0, 50, 0)), chosen.At(1, 0.5f, -14), shade.Filling()]);
        return row.With(new GaragedVehicleItemControl
        {
            imageIcon = icon.Find<Image>(), text = name.Find<Label>()!, imageSelected = chosen, imageDisabled = shade,
        });
    }
}
