/*
 * Builds the four screens of the hairdresser: the goals during play, the fitting of a haircut, its
 * result, and the end of the whole game. The first comes from PlayScreens.Played, while the other
 * three pass through Waiting and start inactive. Small helpers make the rows and stars that the
 * two result screens share, and the views get their labels by position in those rows. All is the
 * only way in, and SceneScreens puts its screens where other scenes have the one for walking.
 */
using App.GUI.Buttons;
using Content.Hud;
using Content.Screens.Money;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>For the hero as a hairdresser.</summary>
static class SalonScreens
{
    const int OkText = 380001, HomeText = 31100, VideoText = 290513;

    /// <summary>The guide, in the order in which a customer comes, speaks and pays.</summary>
    static readonly (int Title, string Icon)[] guide = [(380010, "Scissors"), (380012, "Hair"), (380014, "Coin"), (380016, "Star")];

    public static SceneObject[] All() => [Main(), Cutting(), Result(), Completed()];

    static SceneObject Main()
    {
        // Each goal comes as three loose pieces, because they are needed twice: once for the plate
        // and once for the view, which takes the labels from the first and third and the progress
        // bar from the second.
        var (level, levelBar, levelValue) = Goal("Trophy", UiStyle.Good);
        var (costs, costsBar, costsValue) = Goal("Coin", UiStyle.Primary);
        var help = SharedHud.Plate("Guide", Picture("Info", 17, UiStyle.Primary), Caption("F1")).With(new Button())
            .With(new KeyPress { input = "Guide" });
        // The image has to catch the pointer, or a click on the plate would not reach the button
        // just added to it. The key works through KeyPress and doesn't depend on this.
        help.Find<Image>()!.catchesPointer = true;
        // The ways to the pause and to his skills have no signs here, but everybody finds their keys.
        var pause = Piece("Pause", new UiRect()).With(new PauseButton()).With(new KeyPress { input = "Pause" });
        var skills = Piece("Skills", new UiRect()).With(new SkillsButton()).With(new KeyPress { input = "Skills" });
        // Each page of the guide takes the text after its title as its description, so 380010 goes
        // with 380011 and 380012 with 380013. A new page needs two texts with neighbouring
        // numbers.
        return PlayScreens.Played("Salon", pause, skills,
                SharedHud.Corner("Goals", new(0.5f, 1), Plated(level, levelBar, levelValue), Plated(costs, costsBar, costsValue), help)
                    .At(0.5f, 1, 0, -24))
            .With(new HairDresseingGameView
            {
                textLevelCaptionText = level.Find<Label>()!, progressBarlevel = levelBar.Find<ProgressBar>()!,
                textLevelProgressValue = levelValue.Find<Label>()!, textCostsCaptionText = costs.Find<Label>()!,
                progressBarCosts = costsBar.Find<ProgressBar>()!, textCostsProgressValue = costsValue.Find<Label>()!,
                hairDresserPlayerGuideButton = help.Find<Button>()!,
            })
            .With(new HairDresseingGameViewController
            {
                guidePages = [.. guide.Select(static page =>
                    new PlayersGuide.Page { TitleID = page.Title, DescriptionID = page.Title + 1, Image = Icon(page.Icon) })],
            });
    }

    /// <summary>
    /// The widths are fixed at 70, 190 and 130, so both goals line up and a longer value doesn't
    /// push the bar aside.
    /// </summary>
    static (SceneObject Caption, SceneObject Bar, SceneObject Value) Goal(string icon, Color color) =>
        (Heading("").Sized(70, 22), Gauges.Bar(color, 190, 9), Text("").Sized(130, 22));

    static SceneObject Plated(params SceneObject[] pieces) => SharedHud.Plate("Goal", pieces);

    /// <summary>What he wants stands above the customer's head, and the price below his chin.</summary>
    static SceneObject Cutting()
    {
        // The text is 40 narrower than its card, which leaves 20 on either side when it is
        // centred. At 45 symbols a second a wish of 90 symbols is typed in two seconds, and it
        // stays afterwards.
        var wish = Text("").Sized(560);
        var said = Card(wish).Sized(600).With(new MonologTextControl
        {
            textContent = wish.Find<Label>()!, symbolsPerSecond = 45, isHideAfterTyping = false,
        });
        // These three are made here and not inside the browser, because the view must hold the
        // very objects that the browser shows.
        var (kind, buy, worn) = (Centred(Title("")), ClothesScreens.Buy(), ClothesScreens.Worn());
        // The label of the buy button is looked for among inactive objects too, so the view gets
        // it even if it is switched off while the screen is built.
        return Waiting(Screen("Cutting", said.At(0.5f, 1, 0, -28), ClothesScreens.Browser(kind, buy, worn), ClothesScreens.Out()))
            .With(new HairDressingShopScreenView
            {
                equipedLabel = worn, buyButton = buy, buyButtonLabel = buy.FindBelow<Label>(includeInactive: true)!,
                clothesKindLabel = kind.Find<Label>()!, monologTextControl = said.Find<MonologTextControl>()!,
            })
            .With(new HairDressingsShopViewController());
    }

    static SceneObject Result()
    {
        var (stars, money, tip, experience) = (Stars(), Line(), Line(), Line());
        var (ok, video) = (Answer(OkText, "Check", UiStyle.Primary, "Back"), Answer(VideoText, "Play"));
        // The veil is lighter than the usual 0.55, so more of the finished haircut shows through.
        // OK has both the Back key and the first place in ScreenKeys, so the video is never the
        // default choice.
        return Waiting(Screen("Haircut", Veil(0.35f), Sheet(420, Column(stars), money, tip, experience, ok, video).At(0.5f, 0.5f)))
            .With(new HairDressingResultView
            {
                starsControl = stars.Find<StarsControl>()!, okButton = ok.Find<Button>()!, rewardAdsButton = video.Find<Button>()!,
                rewardTextCaption = CaptionOf(money), rewardTextValue = ValueOf(money),
                privateBonusTextCaption = CaptionOf(tip), privateBonusTextValue = ValueOf(tip),
                experienceTextCaption = CaptionOf(experience), experienceTextValue = ValueOf(experience),
            })
            .With(new HairDressingResultViewController { rewardSound = MoneySounds.Cash })
            .With(new ScreenKeys { first = ok.Find<Button>() });
    }

    /// <summary>
    /// Differs from the result of one haircut in having a title, a single line for the money and
    /// the darker standard veil. Its first button uses HomeText instead of OkText.
    /// </summary>
    static SceneObject Completed()
    {
        var (stars, money) = (Stars(), Line());
        var (ok, video) = (Answer(HomeText, "Check", UiStyle.Primary, "Back"), Answer(VideoText, "Play"));
        return Waiting(Screen("Master", Veil(),
                Sheet(460, Centred(Title("")).Saying(380002), Column(stars), money, ok, video).At(0.5f, 0.5f)))
            .With(new HairDressingCompletedGameResultView
            {
                starsControl = stars.Find<StarsControl>()!, okButton = ok.Find<Button>()!, rewardAdsButton = video.Find<Button>()!,
                rewardTextCaption = CaptionOf(money), rewardTextValue = ValueOf(money),
            })
            .With(new HairDressingCompletedGameResultController())
            .With(new ScreenKeys { first = ok.Find<Button>() });
    }

    static SceneObject Stars()
    {
        // This star is a template for StarsControl. It is switched off because it would otherwise
        // stand in the row as a star of its own.
        var star = Picture("Star", 50, UiStyle.Primary);
        star.Active = false;
        var row = Piece("Stars", new UiRect(), new HorizontalLayout { spacing = 6, alignment = new(0.5f), stretches = false },
            new StarsControl { starTemplate = star.Find<Image>()!, isCalculatedWidth = false }).Sized(height: 56);
        // The star joins the row only now, since the row's control needed its image first. It
        // stays inactive there.
        return row.With(star);
    }

    /// <summary>
    /// The caption grows and the value keeps 160 at the right edge, aligned to the right, so the
    /// amounts of several lines stand below each other. CaptionOf and ValueOf rely on this order of
    /// the two.
    /// </summary>
    static SceneObject Line()
    {
        var value = Title("");
        value.Find<Label>()!.alignment = new(1, 0.5f);
        return Row(Text("").Growing(), value.Sized(160)).Sized(height: 34);
    }

    /// <summary>
    /// Takes the first piece of a Line. Anything put before it in the row would shift both this and
    /// ValueOf to the wrong piece.
    /// </summary>
    static Label CaptionOf(SceneObject line) => line.Children[0].Find<Label>()!;

    static Label ValueOf(SceneObject line) => line.Children[1].Find<Label>()!;
}
