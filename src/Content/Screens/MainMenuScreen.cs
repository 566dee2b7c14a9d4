/*
 * Builds the main menu: the logo, a sheet with the ways on, a card about unsaved progress, and the
 * news and contact buttons in a corner. Each way carries a component that does its work, so the
 * view gets no references; only the play button is kept, for ScreenKeys. Nearly every part has a
 * second place for upright screens.
 */
using App.GUI.Buttons;
using App.Util.Ads;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>The title over the city, and the ways on.</summary>
static class MainMenuScreen
{
    const int PlayText = 31000, QuitText = 31001, NewsText = 31003, ContactText = 31008, PrivacyText = 31009;

    public static SceneObject Build()
    {
        var play = Choice(PlayText, "Play", new GameSceneButton());
        // Its size goes with that of the sheet below: 324 × 454 around 300 × 438 leaves 12 at each
        // side and 8 above and below. Another choice needs both heights changed.
        var ways = Column(play, Choice(310553, "Person", new CharacterSelectorButton()), Choice(310554, "Shirt", new ClothesShopButton()),
            Choice(310020, "Pistol", new GunShopButton()), Choice(350100, "Dog", new DogShopButton()),
            Choice(31202, "Settings", new OptionsButton()), Choice(31203, "Info", new PlayersGuideButton()),
            Choice(QuitText, "Close", new quitButton())).Sized(300, 438);
        var sheet = Piece("Ways", new UiRect(), new Image { picture = UiStyle.SheetPanel, color = UiStyle.Glass }, EasesIn(-24, 0))
            .Sized(324, 454).At(0, 0, 84, 32).Upright(static sheet => sheet.At(0.5f, 0, 0, 260));
        sheet.Children.Add(ways.At(0.5f, 0.5f));
        var unsaved = UnsavedCard.Build().At(1, 1, -32, -96);
        var news = Controls.TextButton("", icon: "Star").Saying(NewsText).Sized(240)
            .With(new OpenURLButton { ownPage = "News.html" }).At(1, 0, -40, 258)
            .Upright(static news => news.At(0, 0, 14, 125));
        var (contact, privacy) = (Hidden(ContactText), Hidden(PrivacyText));
        // Stands 54 above the news button on both kinds of screen (312 - 258 and 179 - 125), so
        // the two have to be moved together.
        var desk = Row(contact.Growing(), privacy.Growing()).Sized(240, UiStyle.ControlHeight).At(1, 0, -40, 312)
            .Upright(static desk => desk.At(0, 0, 14, 179))
            .With(new PLENNIXMenu { contactInformationButton = contact, privacyPolicyPLENNIX = privacy });
        return Waiting(Screen("Menu", Logo(), sheet, unsaved, news, desk))
            .With(new MainMenuView()).With(new MainMenuViewController()).With(new ScreenKeys { first = play.Find<Button>() });
    }

    /// <summary>
    /// Starts inactive. The caller gives the object itself, not just its button, to the component
    /// on the row, so that it can be switched on from there.
    /// </summary>
    static SceneObject Hidden(int textID)
    {
        var button = Controls.TextButton("").Saying(textID).With(Sounding());
        button.Active = false;
        return button;
    }

    /// <summary>
    /// Grows from 500 × 250 to 600 × 300 when upright, twice as wide as high in both cases, so the
    /// picture keeps its shape.
    /// </summary>
    static SceneObject Logo() => Piece("Logo", new UiRect(),
        new Image { picture = Resources.Load<Texture>("Boot/Logo")!, catchesPointer = false },
        new UiPanelAnimation
        {
            intro = new() { Alpha = 0, Slide = new(-80, 0), Seconds = 0.5f },
            loop = new() { Slide = new(0, 8), Seconds = 5 },
        }).Sized(500, 250).At(0, 1, 36, -8).Upright(static logo => logo.Sized(600, 300).At(0.5f, 1, 0, -60));
}
