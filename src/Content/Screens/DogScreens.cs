/*
 * Builds the screens for a hero's dogs: the shop, the places where he can have them, the naming of
 * a dog, and the list of those that fell. Each public method composes labels and buttons from the
 * small helpers further down and hands the same objects to a view, while text numbers for changing
 * words go to the controller. The shop borrows its bar and the place of its back button from
 * ClothesScreens. Stats, Place and Patient make parts that carry a component of their own.
 */
using Content.Hud;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>Everything about the hero's dogs that isn't done in the street.</summary>
static class DogScreens
{
    const int BackText = 31207;

    /// <summary>In letters; longer ones don't fit over a dog.</summary>
    const int LongestName = 14;
    /// <summary>
    /// The bar for experience is 48 shorter than the sheet is wide, which leaves 24 at either side.
    /// </summary>
    const float Width = 340, BarLength = 292;

    /// <summary>The dog sits in the middle of it.</summary>
    public static SceneObject Shop()
    {
        // The button has no words yet: the controller below holds the numbers for buying,
        // equipping and unequipping, and the view holds the button.
        var (breed, act) = (Title(""), TextButton("", UiStyle.Primary).Pressed("ShopBuy", UiStyle.Ink));
        breed.Find<Label>()!.alignment = new(0.5f, 0.5f);
        // Plain buttons that do nothing by themselves. They work through buttonPrev and buttonNext
        // of the view, unlike the arrows in ClothesScreens, which bring their own component.
        var (before, next) = (Arrow("ArrowLeft", "ShopLeft"), Arrow("ArrowRight", "ShopRight"));
        var (name, price, rename) = (Name(), Title(""), TextButton("", icon: "Pen").Saying(350126));
        var (dead, time, revive, error) =
            (Caption("").Saying(350118).Sized(height: 44), Heading(""), IconButton("Heart", UiStyle.Primary), Caption("").Saying(350119));
        error.Find<Label>()!.color = UiStyle.Danger;
        // Time and button are children of the caption, so they come and go with it. The time is
        // moved 60 to the left to leave the right edge to the button.
        dead.Children.Add([time.Sized(60).At(1, 0.5f, -60), revive.At(1, 0.5f)]);
        var back = TextButton("", UiStyle.Secondary, "Back").Saying(BackText).Pressed("Back", UiStyle.Primary);
        return Waiting(Screen("Dog shop", Sheet(Width, name, price, Stats(), dead, error, rename).At(1, 0.5f, -32, 30)
                    .Upright(static sheet => sheet.At(0.5f, 1, 0, -90)),
                ClothesScreens.Bar(before, next, breed, act), back.Leading()))
            .With(new DogShopView
            {
                buttonAction = act.Find<Button>(), buttonBack = back.Find<Button>(), buttonPrev = before.Find<Button>(),
                buttonNext = next.Find<Button>(), buttonRevive = revive.Find<Button>(), buttonRename = rename.Find<Button>(),
                textBreed = breed.Find<Label>(), textName = name.Find<Label>(), textPrice = price.Find<Label>(),
                textReviveError = error.Find<Label>(), textDead = dead.Find<Label>(), textReviveTime = time.Find<Label>(),
                reviveControl = revive,
            })
            .With(new DogShopViewController { buyTextID = 350101, equipTextID = 350102, unequipTextID = 350103, atLevelTextID = 350104 });
    }

    public static SceneObject Places()
    {
        // Back has its own key here, and ScreenKeys names no first button.
        var back = Choice(350114, "Back").Keyed("Back");
        var sheet = Sheet(460, Title("").Saying(350110), Place(350111), Place(350112), Place(350113), back);
        return Waiting(Screen("Places for dogs", sheet.At(0.5f, 0.5f)), order: 12)
            .With(new DogEquipView { buttonBack = back.Find<Button>() }).With(new DogEquipViewController { emptyTextID = 350109 })
            .With(new ScreenKeys());
    }

    public static SceneObject Naming()
    {
        var (field, done) = (Field("").Saying(350116), Button(350117, "Check").With(Sounding()));
        var typed = field.Find<InputField>()!;
        typed.mostCharacters = LongestName;
        // Accept and Back both press the same button, so a name is finished in the same way
        // whichever key is used.
        done.With(new KeyPress { input = "Accept" }).With(new KeyPress { input = "Back" });
        // The keys begin in the text field, so that one can type at once.
        return Waiting(Screen("A dog's name", Sheet(400, Title("").Saying(350115), field, done).At(0.5f, 0.5f)), order: 12)
            .With(new DogRenameView { inputField = typed, closeButton = done.Find<Button>() }).With(new DogRenameViewController())
            .With(new ScreenKeys { first = typed });
    }

    /// <summary>Who didn't come back with the hero.</summary>
    public static SceneObject Fallen()
    {
        var (header, missing) = (Text("").Saying(350120), Text("").Saying(350121));
        var close = TextButton("", icon: "Play").Saying(350123).With(new KeyPress { input = "Back" });
        // Two cards, so there is room for two fallen dogs. Each has its own DogReviveControl with
        // references to its own pieces.
        var sheet = Sheet(520, Title("").Saying(350122), header, missing, Patient(), Patient(), close);
        return Waiting(Screen("Fallen dogs", Veil(), sheet.At(0.5f, 0.5f)))
            .With(new DogReviveView
            {
                textHeader = header.Find<Label>(), textNotAvailable = missing.Find<Label>(), buttonClose = close.Find<Button>(),
            })
            .With(new DogReviveViewController { clickSound = Resources.Load<AudioClip>("Sounds/Interface/Click") })
            .With(new ScreenKeys { first = close.Find<Button>() });
    }

    static SceneObject Button(int textID, string icon) => TextButton("", UiStyle.Primary, icon).Saying(textID);

    static SceneObject Arrow(string icon, string key) => IconButton(icon, size: 58).Pressed(key, UiStyle.Primary);

    /// <summary>As the player has written it.</summary>
    static SceneObject Name()
    {
        // A name is typed by the player, so signs that look like markup must appear as they are.
        // One that is too wide shrinks instead of running out of its place.
        var name = Title("");
        (name.Find<Label>()!.hasMarkup, name.Find<Label>()!.overflow) = (false, TextOverflow.Shrink);
        return name;
    }

    static SceneObject Stats()
    {
        // Health and bite have a second, smaller label for the base value; the level has none.
        var (level, health, healthBase) = (Heading(""), Heading(""), Caption(""));
        var (bite, biteBase) = (Heading(""), Caption(""));
        // The caption is 34 high to make room for the bar of 9 at its lower edge. The bar is its
        // child and moves with it.
        var (growth, bar) = (Caption("").Saying(350108).Sized(height: 34), Gauges.Bar(UiStyle.Primary, BarLength, 9));
        growth.Children.Add(bar.At(0, 0, 0, -2));
        return Column(Line("Trophy", 350105, level), Line("Heart", 350106, health, healthBase),
            Line("Punch", 350107, bite, biteBase), growth)
            .With(new DogStatsControl
            {
                textLevel = level.Find<Label>()!, textHP = health.Find<Label>()!, textHPBase = healthBase.Find<Label>()!,
                textDamage = bite.Find<Label>()!, textDamageBase = biteBase.Find<Label>()!,
                textXPLabel = growth.Find<Label>()!, sliderXP = bar.Find<ProgressBar>()!,
            });
    }

    /// <summary>
    /// Icon and label keep their widths of 20 and 70, and the values share what is left. The level
    /// thus gets the whole rest of its line, while health and its base divide theirs.
    /// </summary>
    static SceneObject Line(string icon, int textID, params SceneObject[] values) =>
        Row([Picture(icon, 20, UiStyle.Primary), Text("").Saying(textID).Sized(70), .. values.Select(static value => value.Growing())])
            .Sized(height: 28);

    /// <summary>Beside the hero, with the dog that has it.</summary>
    static SceneObject Place(int textID)
    {
        // The choice carries the DogEquipButton, and the caption on top of it tells which dog is
        // there.
        var (place, who) = (Choice(textID, "Dog", new DogEquipButton()), Caption(""));
        // DogEquipButton is given no reference to this caption, so look at how it finds its text
        // before changing the name.
        who.Name = "TextDescription";
        (who.Find<Label>()!.alignment, who.Find<Label>()!.hasMarkup) = (new(1, 0.5f), false);
        // Spread over the whole choice but aligned to the right, 14 from the edge, so that the
        // dog's name stands across from the label of the place.
        place.Children.Add(who.Filling(new(0, 0, 14, 0)));
        return place;
    }

    static SceneObject Patient()
    {
        // The cross, the button and the caption stand for three states of a dog: it can't be
        // helped, it can be, or it has been. The control gets a reference to each of them.
        var (name, help) = (Name(), Button(350124, "Heart").Sized(170));
        var (none, revived) = (Picture("Close", 22, UiStyle.FaintText), Caption("").Saying(350125));
        return Card(Row(Picture("Dog", 26), name.Growing(), none, help, revived)).With(new DogReviveControl
        {
            textName = name.Find<Label>(), unavailableObject = none, button = help.Find<Button>(), textRevived = revived.Find<Label>(),
        });
    }
}
