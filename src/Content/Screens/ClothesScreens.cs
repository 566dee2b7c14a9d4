/*
 * Builds the scene objects for the clothes shop and for the choice of a hero and his colour, and
 * lends the bar of arrows and the way back to other screens. Shop and Heroes first make their
 * buttons and labels, then put the same objects both into the tree and into the fields of a view,
 * so that the view changes what is on show. The kinds table yields the buttons of the rail, while
 * Browser and Bar lay out what stands between the arrows. Nothing is kept between calls: each call
 * builds new objects.
 */
using App.GUI.Buttons;
using Content.People;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>The hero stands in the middle of them: what he can choose is at the left, what it costs below him.</summary>
static class ClothesScreens
{
    const int WornText = 310550, TakeText = 310552;

    /// <summary>In the order in which one dresses.</summary>
    static readonly (ClothesKind Kind, string Icon)[] kinds =
    [
        (ClothesKind.Outfit, "Suit"), (ClothesKind.Shirt, "Shirt"), (ClothesKind.Pants, "Trousers"), (ClothesKind.Hat, "Hat"),
        (ClothesKind.Glasses, "Glasses"), (ClothesKind.Mask, "Mask"), (ClothesKind.Hair, "Hair"), (ClothesKind.Beard, "Beard"),
        (ClothesKind.Scarf, "Scarf"), (ClothesKind.Wrist, "Watch"), (ClothesKind.Backpack, "Backpack"), (ClothesKind.Elbow, "ElbowPad"),
        (ClothesKind.Face, "Face"), (ClothesKind.TattooFace, "FaceTattoo"), (ClothesKind.TattooArm, "ArmTattoo"),
        (ClothesKind.TattooChest, "ChestTattoo"), (ClothesKind.TattooBack, "BackTattoo"),
    ];

    public static SceneObject Shop()
    {
        // Held in variables because each is needed twice, as a piece of the bar and as a reference
        // for the view. The title starts empty, and its label is handed on as clothesKindLabel.
        var (kind, buy, worn) = (Centred(Title("")), Buy().With(Sounding()), Worn());
        // As high as the hero has kinds.
        var rail = Piece("Kinds", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass }, EasesIn(-24, 0),
            new VerticalLayout { padding = new(12) }, new FitToContent()).Sized(148).At(0, 0.5f, 32, 20);
        // The rail is 148 wide with a padding of 12, which leaves 124: two cells of 58 and 8 to
        // spare. The buttons follow the order of the kinds table.
        rail.Children.Add(Grid(58, 2, [.. kinds.Select(Button)]));
        // The view gets the whole row for equipedLabel, tick and words together, but for the buy
        // button both the object and the label inside it. The controller starts with Outfit, which
        // is also the first entry of the table.
        return Waiting(Screen("Clothes shop", rail, Browser(kind, buy, worn), Out()))
            .With(new ClothesShopView
            {
                clothesKindLabel = kind.Find<Label>(), equipedLabel = worn, buyButton = buy,
                buyButtonLabel = buy.FindBelow<Label>(includeInactive: true),
            })
            .With(new ClothesShopViewController { defaultClothesKind = ClothesKind.Outfit });
    }

    public static SceneObject Heroes()
    {
        var take = Answer(TakeText, "Check", UiStyle.Primary).With(new SelectCharacterButton()).Pressed("ShopBuy", UiStyle.Ink);
        // As many columns as there are dyes, so they stay in one row. Select passes the position
        // in Dye.Colors on as colorIndex, so reordering that list changes which colour an index
        // means.
        var row = Grid(40, Dye.Colors.Length, [.. Dye.Colors.Select(DyeButton)]).Sized(height: 46);
        var (before, next) = (Before(), Next());
        return Waiting(Screen("Heroes", Bar(before, next, row, take), Out()))
            .With(new CharacterSelectorView { buttonPrev = before, buttonNext = next }).With(new CharacterSelectorViewController());
    }

    static SceneObject DyeButton(Color color, int index)
    {
        // The tick is the button's child and also the light that PlayerColorButton is given; both
        // must be the same object.
        var light = Picture("Check", 26);
        return Piece("Colour", new UiRect(), new Image { picture = UiStyle.CardPanel, color = color },
            new Button { colors = UiStyle.ButtonColors }, Sounding(), new PlayerColorButton { colorIndex = index, light = light })
            .With(light.At(0.5f, 0.5f));
    }

    /// <summary>Bright while its kind is on show.</summary>
    static SceneObject Button((ClothesKind Kind, string Icon) of)
    {
        var button = IconButton(of.Icon, UiStyle.Secondary, 58);
        // Lies over the whole button and hides its icon, which is why the icon is added again in
        // ink. It must not catch the pointer, or the button beneath would get no clicks.
        var light = Piece("On show", new UiRect(),
            new Image { picture = UiStyle.ButtonPanel, color = UiStyle.Primary, catchesPointer = false }).Filling();
        light.Children.Add(Picture(of.Icon, 31, UiStyle.Ink).At(0.5f, 0.5f, 0, 3));
        button.Children.Add(light);
        return button.With(Sounding()).With(new ClothesKindButton { clothesKind = of.Kind, light = light });
    }

    public static SceneObject Buy() =>
        TextButton("", UiStyle.Primary).With(new BuyShopItemButton()).Pressed("ShopBuy", UiStyle.Ink);

    /// <summary>In the place of the button, for what he has on already.</summary>
    public static SceneObject Worn()
    {
        // As high as a control, so that the row fits where the buy button stands.
        var worn = Row(Picture("Check", 24, UiStyle.Good), Heading("").Saying(WornText)).Sized(height: UiStyle.ControlHeight);
        worn.Find<HorizontalLayout>()!.alignment = new(0.5f);
        return worn;
    }

    public static SceneObject Browser(params SceneObject[] middle) => Bar(Before(), Next(), middle);

    /// <summary>Between two arrows, below the hero's feet.</summary>
    public static SceneObject Bar(SceneObject before, SceneObject next, params SceneObject[] middle)
    {
        // When upright, the way back from Leading moves to the middle at 28 above the lower edge.
        // The bar then rises from 28 to 92, which leaves 64 for that button; change the two
        // together.
        var bar = Piece("Browser", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass }, EasesIn(0, -24))
            .Sized(470, 132).At(0.5f, 0, 0, 28).Upright(static bar => bar.At(0.5f, 0, 0, 92));
        // The column takes 290 of 470, so 90 remain at either side. An arrow of 58, set in by 18,
        // ends at 76 and stays clear of it.
        bar.Children.Add([before.At(0, 0.5f, 18), next.At(1, 0.5f, -18), Column(middle).Sized(290, 112).At(0.5f, 0.5f)]);
        return bar;
    }

    /// <summary>
    /// The arrow acts through its own ShopLeftButton, so Shop needn't hand it to its view; Heroes
    /// does so as well, as buttonPrev.
    /// </summary>
    static SceneObject Before() => ShopScreens.Arrow("ArrowLeft", "ShopLeft", new ShopLeftButton());

    static SceneObject Next() => ShopScreens.Arrow("ArrowRight", "ShopRight", new ShopRightButton());

    public static SceneObject Out() => Answer(31207, "Back").With(new ShowMainViewButton())
        .Pressed("Back", UiStyle.Primary).Leading();

    /// <summary>Beside the bar, or below it.</summary>
    public static SceneObject Leading(this SceneObject back) =>
        back.Sized(200).At(1, 0, -32, 28).Upright(static back => back.At(0.5f, 0, 0, 28));
}
