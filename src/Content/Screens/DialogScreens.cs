/*
 * Builds three small windows: a message with one button, and two questions with two answers each.
 * Each method makes its label and buttons, lets Dialog put them on a veiled sheet, and then adds a
 * view that refers to those same objects, and its controller. The words start empty, and the view
 * holds the label through which they are set.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>Small windows that tell or ask something.</summary>
static class DialogScreens
{
    const float Width = 520;

    /// <summary>Over every other screen.</summary>
    const int Order = 20;

    public static SceneObject Message()
    {
        // The one button also listens to the Back key, so either way closes the message through
        // buttonClose.
        var (words, close) = (Text(""), Answer(31208, "Check", UiStyle.Primary, "Back"));
        return Dialog("Message", close, Sheet(Width, words, close))
            .With(new MessageView { text = words.Find<Label>()!, buttonClose = close.Find<Button>() })
            .With(new MessageViewController());
    }

    /// <summary>A stray key changes nothing.</summary>
    public static SceneObject Confirm()
    {
        // The keys begin at the refusal, which also answers to Back; accepting takes a deliberate
        // move to the other button.
        var (words, accept, refuse) = (Text(""), Answer("Check", UiStyle.Primary), Answer("Close", UiStyle.Secondary, "Back"));
        return Dialog("Question", refuse, Sheet(Width, words, Row(refuse.Growing(), accept.Growing())))
            .With(new ConfirmView
            {
                textDescription = words.Find<Label>()!, buttonAccept = accept.Find<Button>(), buttonClose = refuse.Find<Button>(),
            })
            .With(new ConfirmViewController());
    }

    public static SceneObject YesNo()
    {
        // Unlike in Confirm, the keys begin at the yes here. Back still means no.
        var (words, yes) = (Text(""), Answer(31220, "Check", UiStyle.Primary));
        var no = Answer(31221, "Close", key: "Back");
        return Dialog("Yes or no", yes, Sheet(Width, words, Row(no.Growing(), yes.Growing())))
            .With(new YesNoView { text = words.Find<Label>()!, buttonYes = yes.Find<Button>(), buttonNo = no.Find<Button>() })
            .With(new YesNoViewController());
    }

    /// <summary>
    /// The veil comes before the sheet so that it lies behind it. The button given as first must be
    /// one that is in the sheet, since ScreenKeys starts there.
    /// </summary>
    static SceneObject Dialog(string name, SceneObject first, SceneObject sheet) =>
        Waiting(Screen(name, Veil(), sheet.At(0.5f, 0.5f)), Order).With(new ScreenKeys { first = first.Find<Button>() });
}
