/*
 * Builds the players' guide as a screen: a ready-made panel, a button below it, and the view and
 * controller that get them.
 */
using Content.Boot;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Screens;

static class GuideScreen
{
    public static SceneObject Build()
    {
        var guide = GuidePanel.Build().At(0.5f, 0.5f);
        // Two inputs press it: Back, by its key, and Guide, by the added KeyPress.
        var back = Answer(31207, "Back", UiStyle.Primary, "Back").With(new KeyPress { input = "Guide" })
            .With(new ScreenKeys()).Sized(200).At(0.5f, 0.5f, 0, -130);
        return Waiting(Screen("Guide", Veil(), guide, back))
            .With(new PlayersGuideView { buttonClose = back.Find<Button>() })
            .With(new PlayersGuideViewController());
    }
}
