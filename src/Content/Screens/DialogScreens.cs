using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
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
        var (words, close) = (Words(), Answer("Check", UiStyle.Primary, "Back").Saying(31208));
        return Dialog("Message", close, Sheet(Width, words, close))
            .With(new MessageView { text = words.Find<Label>()!, buttonClose = close.Find<Button>() })
            .With(new MessageViewController());
    }

    public static SceneObject Confirm()
    {
        var (words, accept, refuse) = (Words(), Answer("Check", UiStyle.Primary), Answer("Close", UiStyle.Secondary, "Back"));
        return Dialog("Question", accept, Sheet(Width, words, Row(refuse.Growing(), accept.Growing())))
            .With(new ConfirmView
            {
                textDescription = words.Find<Label>()!, buttonAccept = accept.Find<Button>(), buttonClose = refuse.Find<Button>(),
            })
            .With(new ConfirmViewController());
    }

    public static SceneObject YesNo()
    {
        var (words, yes) = (Words(), Answer("Check", UiStyle.Primary).Saying(31220));
        var no = Answer("Close", UiStyle.Secondary, "Back").Saying(31221);
        return Dialog("Yes or no", yes, Sheet(Width, words, Row(no.Growing(), yes.Growing())))
            .With(new YesNoView { text = words.Find<Label>()!, buttonYes = yes.Find<Button>(), buttonNo = no.Find<Button>() })
            .With(new YesNoViewController());
    }

    static SceneObject Dialog(string name, SceneObject first, SceneObject sheet) =>
        Waiting(Screen(name, Veil(), sheet.At(0.5f, 0.5f)), Order).With(new ScreenKeys { first = first.Find<Button>() });

    static SceneObject Words() => Text("");

    static SceneObject Answer(string icon, Color color, string key = "")
    {
        var answer = TextButton("", color, icon).With(Sounding());
        return key == "" ? answer : answer.With(new KeyPress { input = key });
    }
}
