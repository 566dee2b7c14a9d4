/*
 * Builds the four screens of a quest: the offers, the words spoken, and the two endings, done and
 * failed. Each method makes its pieces, puts them on a sheet, and adds a view with references to
 * them, a controller, and the keys with the button to start on. Entry gives the row for the list
 * of offers, and Words the text blocks of fixed height. The endings also carry a ShownSound, each
 * with its own clip.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>Who wants what, what comes next, and how it went.</summary>
static class QuestScreens
{
    /// <summary>Four rows at once.</summary>
    const float AllOffers = 230;

    public static SceneObject Offer()
    {
        // Entry is passed to List as the pattern for a row. Four rows of 46 take 184 of the 230,
        // which leaves 46 for the gaps.
        var (list, words) = (List(AllOffers, Entry()), Words(130));
        // Only accepting has a key; giving up a quest takes a deliberate press on its button.
        var (accept, abandon) = (Answer(320000, "Check", UiStyle.Primary, "Accept"), Answer(320001, "Close", UiStyle.Danger));
        var close = Answer(31207, "Back", key: "Back");
        // The way back takes the place of the answer that has just been given: a hand that is still there gives up nothing.
        return Waiting(Screen("Quests", Veil(), Sheet(600, Title("").Saying(320005), list, words,
                Row(abandon.Growing(), close.Growing(), accept.Growing())).At(0.5f, 0.5f)))
            .With(new QuestOfferView
            {
                buttonAccept = accept.Find<Button>(), buttonAbandon = abandon.Find<Button>(), buttonClose = close.Find<Button>(),
                textDescription = words.Find<Label>(),
            })
            .With(new QuestOfferViewController { nothingTextID = 320006 }).With(new ScreenKeys { first = accept.Find<Button>() });
    }

    /// <summary>Wide and low, to leave a sight of those who speak to each other.</summary>
    public static SceneObject Notification()
    {
        var (speaker, words) = (Title(""), Words(60));
        // Upright screens are narrower, so the same words need more lines: 90 instead of 60.
        words.Find<LayoutItem>()!.uprightHeight = 90;
        speaker.Find<Label>()!.color = UiStyle.Primary;
        // Going on answers to Interact and leaving to Back, so both can be done without the mouse.
        var (next, close) = (Answer(320002, "Play", UiStyle.Primary, "Interact"), Answer(320007, "Close", key: "Back"));
        // At the bottom in the middle, 12 above the edge. The veil gets 0, so the scene behind is
        // not darkened.
        return Waiting(Screen("Words", Veil(0), Sheet(920, speaker, words, Row(close.Growing(), next.Growing())).At(0.5f, 0, 0, 12)))
            .With(new QuestNotificationView
            {
                textHeader = speaker.Find<Label>(), textContent = words.Find<Label>(), buttonContinue = next.Find<Button>(),
                buttonExit = close.Find<Button>(),
            })
            .With(new QuestNotificationViewController()).With(new ScreenKeys { first = next.Find<Button>() });
    }

    public static SceneObject Completed()
    {
        // The only button closes the screen and therefore has the Back key, though its text is the
        // one for going on, as in Notification.
        var (name, reward, story, close) = (Text(""), Title(""), Caption(""), Answer(320002, "Check", UiStyle.Primary, "Back"));
        // Centred within its own label, so a name that breaks into several lines is centred line
        // by line.
        name.Find<Label>()!.alignment = new(0.5f, 0.5f);
        (reward.Find<Label>()!.color, reward.Find<Label>()!.wraps) = (UiStyle.Good, false);
        // The two empty texts grow equally on both sides and so hold the coin and the reward
        // together in the middle. That is also why the reward must not wrap.
        return Waiting(Screen("Quest done", Veil(), Sheet(460, Centred(Title("").Saying(320003)), name,
                Row(Text("").Growing(), Coin(40), reward, Text("").Growing()),
                Centred(story), close).At(0.5f, 0.5f)))
            .With(new QuestCompletedView
            {
                textName = name.Find<Label>(), textReward = reward.Find<Label>(), textStory = story.Find<Label>(),
                buttonClose = close.Find<Button>(),
            })
            .With(new ShownSound { clip = Resources.Load<AudioClip>("Sounds/Interface/ErrandDone") })
            .With(new QuestCompletedViewController()).With(new ScreenKeys { first = close.Find<Button>() });
    }

    public static SceneObject Failed()
    {
        // Four pieces are filled or pressed through the view; the title above them is fixed and
        // needs no reference.
        var (name, task, wayBack, close) = (Heading(""), Text(""), Caption(""), Answer(31207, "Back", UiStyle.Primary, "Back"));
        return Waiting(Screen("Quest failed", Veil(),
                Sheet(460, Centred(Title("").Saying(320004)), Centred(name), Centred(task), Centred(wayBack), close).At(0.5f, 0.5f)))
            .With(new QuestFailedView
            {
                textName = name.Find<Label>(), textTask = task.Find<Label>(), textWayBack = wayBack.Find<Label>(),
                buttonClose = close.Find<Button>(),
            })
            .With(new ShownSound { clip = Resources.Load<AudioClip>("Sounds/Interface/ErrandFailed") })
            .With(new QuestFailedViewController()).With(new ScreenKeys { first = close.Find<Button>() });
    }

    static SceneObject Entry()
    {
        // The height of 46 is what the height of the list of offers is reckoned with; change both
        // together.
        var entry = Piece("Quest", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Secondary },
            new Button { pictures = UiStyle.ButtonPictures, colors = UiStyle.ButtonColors }, Sounding()).Sized(height: 46);
        // The picture starts at 14 and is 24 wide, so it ends at 38, and the words begin at 52,
        // another 14 further.
        entry.Children.Add([Picture("Quest", 24, UiStyle.Primary).At(0, 0.5f, 14), Text("").Filling(new(52, 0, 12, 0))]);
        // The control gets no references, unlike the views, so see how it reaches the picture and
        // the words before changing the children.
        return entry.With(new QuestItemControl());
    }

    static SceneObject Words(float height)
    {
        var words = Text("").Sized(height: height);
        // Left and at the top, so a short text starts at the same place as a long one, instead of
        // floating in the middle of the block.
        words.Find<Label>()!.alignment = new(0, 1);
        return words;
    }
}
