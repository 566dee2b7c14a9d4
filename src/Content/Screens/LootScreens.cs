/*
 * Builds the three screens of a loot box: the shop where it is chosen and bought, the showing, and
 * the confirmation with the names of what came out. Each puts a view and a controller on a waiting
 * screen; the showing has no controls of its own. Shop and Confirm give their controllers the same
 * rarity colours, which the rows of the contents table get as well.
 */
using App.GUI.Buttons;
using Content.Screens.Money;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Screens.ShopScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>The box in front with what can be in it, and the names of what was.</summary>
static class LootScreens
{
    /// <summary>
    /// A name for each thing, the one in the middle first. Upright screens are too narrow for a line of them: there every other name,
    /// from left to right, stands higher.
    /// </summary>
    static readonly bool[] isHigher = [false, true, true, false, false];

    /// <summary>
    /// Loaded at each reading, not held in a field. The asset has to be in the resources, as its
    /// users take it for present.
    /// </summary>
    static RarityTextColors Colors => Resources.Load<RarityTextColors>("Settings/RarityColors")!;

    /// <param name="isInCity">Out of the vault leads a button of its own.</param>
    public static SceneObject Shop(bool isInCity)
    {
        // All four begin empty and are passed to the view as labels; the controller holds the ids
        // of the texts for them.
        var (name, price, count, owned) = (Centred(Title("")), Centred(Heading("")), Centred(Caption("")), Centred(Caption("")));
        var (buy, info) = (Buy(), IconButton("Info", UiStyle.Secondary, 44).With(Sounding()));
        var contents = Contents();
        var ways = Row(buy.Growing(), info);
        // Stays null outside the city, and so does the view's exitButton; whoever reads that must
        // allow for it.
        var leave = isInCity
            ? Answer(310005, "Back").Pressed("Back", UiStyle.Primary) : null;
        if (leave.Exists())
            ways.Children.Add(leave.Sized(170));
        // The arrows stand on either side of the texts, and each has both an input and a button
        // component of its own, so the view needs no reference to them.
        var counter = Sheet(620,
            Row(Arrow("ArrowLeft", "ShopLeft", new ShopLeftButton()),
                Column(name, price, Row(count.Growing(), owned.Growing())).Growing(),
                Arrow("ArrowRight", "ShopRight", new ShopRightButton())), ways);
        // The counter keeps to the bottom. The contents stand at the left on a wide screen and
        // move to the top on an upright one, where there is no room beside the counter.
        return Waiting(Screen("Loot shop", counter.At(0.5f, 0, 0, 30), contents.At(0, 0.5f, 28, 40)
                .Upright(static contents => contents.At(0.5f, 1, 0, -84))))
            .With(new LootShopView
            {
                nameLabel = name.Find<Label>()!, priceLabel = price.Find<Label>()!, lootCount = count.Find<Label>()!,
                boxCount = owned.Find<Label>()!,
                buyLabel = buy.FindBelow<Label>(includeInactive: true)!, infoButton = info.Find<Button>(),
                exitButton = leave.OrNull()?.Find<Button>(),
                gridView = contents.Find<RowsContainerView>()!,
            })
            .With(new LootSceneShopController
            {
                buyTextID = 360010, openTextID = 360011, priceTextID = 360012, lootCountTextID = 360013, ownedBoxesTextID = 360014,
                rarityColors = Colors,
            });
    }

    public static SceneObject Show() => Waiting(Screen("Loot show")).With(new LootGameView()).With(new LootSceneGameViewController());

    public static SceneObject Confirm()
    {
        var take = Answer(360017, "Check", UiStyle.Primary).Sized(300)
            .Pressed("Accept", UiStyle.Ink);
        // The order of isHigher becomes that of the names and then of itemInfoControls, so an
        // index means the same thing in all three. With the middle first, its neighbours second
        // and third and the outer two last, the names stand low, high, low, high, low from left to
        // right.
        SceneObject[] names = [.. isHigher.Select(ThingName)];
        var labels = new ItemInfoControlProvider { itemInfoControls = [.. names.Select(name => name.Find<ItemInfoControl>()!)] };
        var screen = Waiting(Screen("Loot", [.. names, take.At(0.5f, 0, 0, 40)]));
        // The things come nearer to each other as the screen becomes narrower, and so must their names.
        screen.Find<Canvas>()!.referenceSize = new(1280, 720);
        return screen.With(labels)
            .With(new LootConfirmView { confirmButton = take.Find<Button>()! })
            .With(new LootSceneConfirmController { rarityColors = Colors, titleControlProvider = labels });
    }

    /// <summary>
    /// Makes one name plate. The outer piece carries the ItemInfoControl and is tied to the lower
    /// left corner; the plate inside it holds the words and can be raised without moving the outer
    /// piece.
    /// </summary>
    static SceneObject ThingName(bool isHigher)
    {
        const float Height = 64;
        var (name, amount) = (Floating("", 20), Floating("", 18));
        // The lines of the floor would run through the words.
        var plate = Piece("Plate", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Sheet, catchesPointer = false })
            .Filling();
        // The lower inset grows by 64 and the upper one falls by 64, so the plate keeps its size
        // and moves up by exactly its own height.
        if (isHigher)
            plate.Upright(static plate => plate.Filling(new(0, Height, 0, -Height)));
        // Both lines just fit into the height of 64: 4 + 28 from above and 4 + 26 from below leave
        // 2 between them.
        plate.Children.Add([name.Sized(240, 28).At(0.5f, 1, 0, -4), amount.Sized(200, 26).At(0.5f, 0, 0, 4)]);
        var words = Piece("Name", new UiRect { anchorMin = default, anchorMax = default },
            new ItemInfoControl { name = name.Find<Label>()!, amount = amount.Find<Label>()!, positionY = 190 }).Sized(188, Height)
            .With(plate);
        // Starts inactive, as both of its labels are still empty.
        words.Active = false;
        return words;
    }

    /// <summary>
    /// The row holder points to the labels of the two cells and joins their line before the table
    /// takes it as the pattern for its rows. The cells must stay in the order of the two headings.
    /// </summary>
    static SceneObject Contents()
    {
        SceneObject[] cells = [StockTables.Name(), StockTables.Number()];
        var line = StockTables.Line(cells, height: 30);
        var row = new LootItemRowHolder { name = cells[0].Find<Label>()!, chance = cells[1].Find<Label>()!, rarityColors = Colors };
        line.Components.Add(row);
        return StockTables.Table(300, StockTables.Head<LootItemHeaderRowHolder>(360015, 360016), row).Sized(370);
    }
}
