/*
 * Builds the pop-ups around a fight: the choice of difficulty, the entry fee, victory, defeat and
 * the next round, and apart from them the offer to try again. Build makes the first five, hands
 * their views to one PrisonFightPopupManager and keeps them as its children. The two forms of
 * Popup give them a common order and fade, and the longer one also a veil, a sheet and a first
 * button. Retry goes its own way, with a controller of its own, and isn't among the manager's
 * pop-ups.
 */
using Content.Ui;
using static Content.Screens.FightClub.FightClubScreens;
using static Content.Screens.SceneScreens;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens.FightClub;

/// <summary>What is asked before a fight, and told after it.</summary>
static class FightClubPopups
{
    const int HowHardText = 19246, EnterText = 19247, WonText = 19248, LostText = 19249, RetryText = 19250, RetryButtonText = 19251,
        GiveUpText = 19252, NoRefundText = 19253;

    /// <summary>Over the panels.</summary>
    const int Order = 12;

    public static SceneObject Build()
    {
        // Made before the manager, which needs the views inside them as well as the objects
        // themselves.
        var (difficulty, win, lost, fee, next) = (Difficulty(), Win(), Lost(), Fee(), Continue());
        return new("Pop-ups")
        {
            Components =
            {
                new PrisonFightPopupManager
                {
                    // Find relies on each method below having added its view to the object it
                    // returns. Without that view the manager would have no pop-up to open.
                    quickFightDifficultyPopup = difficulty.Find<PrisonFightDifficultyPopupView>()!,
                    winMoneyPopup = win.Find<PrisonFightWinPlayerPopupView>()!, lostPopup = lost.Find<PrisonFightLostPopupView>()!,
                    tournamentEnterPopup = fee.Find<PrisonFightTournamentFeePopup>()!,
                    tournamentContinuePopup = next.Find<PrisonFightTournamentContinuePopup>()!,
                },
            },
            Children = { difficulty, win, lost, fee, next },
        };
    }

    /// <summary>After a lost bout of the tournament.</summary>
    public static SceneObject Retry()
    {
        // Giving up also answers to the Back key, as Leave provides, but the keys begin at the
        // button to go on.
        var (watch, close, missing) = (GoOn(RetryButtonText, "Play"), Leave(GiveUpText), Caption("").Saying(4023));
        // Button and notice share a column, which the view gets as adsControl. It gets the notice
        // by itself too, so either the whole offer or just the notice can be switched.
        var video = Column(watch, missing);
        return Waiting(Screen("Once more", Veil(), Sheet(480, Title("").Saying(RetryText), video, close).At(0.5f, 0.5f)))
            .With(new PrisonFightAdContinueView
            {
                buttonClose = close.Find<Button>(), buttonWatchAd = watch.Find<Button>(), textAdsUnavailable = missing, adsControl = video,
            })
            .With(new PrisonFightAdContinueViewController()).With(new ScreenKeys { first = watch.Find<Button>() });
    }

    /// <summary>
    /// For a screen that is already complete. The canvas's own fade is set to zero because the
    /// animation from Fading takes its place; the order of 12 replaces the one the screen came
    /// with. The screen must have a canvas.
    /// </summary>
    static SceneObject Popup(SceneObject screen)
    {
        (screen.Find<Canvas>()!.secondsToFade, screen.Find<Canvas>()!.sortOrder) = (0, Order);
        return screen.With(Fading());
    }

    /// <summary>
    /// Builds the screen from its rows and passes it to the other form. The first button should
    /// also be among the rows, for the keys start on it.
    /// </summary>
    static SceneObject Popup(string name, SceneObject first, params SceneObject[] rows) => Popup(
        Waiting(Screen(name, Veil(), Sheet(440, rows).At(0.5f, 0.5f)))).With(new ScreenKeys { first = first.Find<Button>() });

    static SceneObject Difficulty()
    {
        // The three offers are built alike and differ only in the field of the view they go to, so
        // keep their order in the sheet and in the view in step.
        var (easy, moderate, hard, close) = (Offer(), Offer(), Offer(), Leave());
        return Popup("Quick fight", easy,
            Title("").Saying(HowHardText), GlovesTip(), Caption("").Saying(NoRefundText), easy, moderate, hard, close)
            .With(new PrisonFightDifficultyPopupView
            {
                easyButton = easy.Find<Button>()!, moderateButton = moderate.Find<Button>()!, hardButton = hard.Find<Button>()!,
                closeButton = close.Find<Button>()!,
            });
    }

    static SceneObject Fee()
    {
        // The keys begin at the paid entry, while Back leaves without it.
        var (enter, close) = (Offer(), Leave());
        return Popup("Entry", enter, Title("").Saying(EnterText), enter, close).With(new PrisonFightTournamentFeePopup
        {
            enterButton = enter.Find<Button>()!, closeButton = close.Find<Button>()!,
        });
    }

    static SceneObject Continue()
    {
        // There is nothing to refuse here, so the one button that goes on is also the one that
        // closes.
        var (message, close) = (Text(""), GoOn(31208, "Check"));
        return Popup("Next round", close, Title("").Saying(WonText), message, close).With(new PrisonFightTournamentContinuePopup
        {
            message = message.Find<Label>()!, closeButton = close.Find<Button>()!,
        });
    }

    static SceneObject Lost()
    {
        // The message starts empty and is reached through messageText; the title above it is
        // fixed.
        var (message, close) = (Text(""), GoOn(31208, "Check"));
        return Popup("Lost", close, Title("").Saying(LostText), message, close).With(new PrisonFightLostPopupView
        {
            messageText = message.Find<Label>()!, closeButton = close.Find<Button>()!,
        });
    }

    static SceneObject Win()
    {
        // The reward screen is made elsewhere with its own view and controller. Both are looked up
        // in it and handed on, so this pop-up adds no sheet and no first button itself.
        var reward = RewardScreens.Doubled();
        return Popup(reward).With(new PrisonFightWinPlayerPopupView
        {
            doubledRewardView = reward.Find<DoubledRewardView>()!,
            doubledRewardViewController = reward.Find<DoubledRewardViewController>()!,
        });
    }

    /// <summary>Its words come with the price.</summary>
    static SceneObject Offer() => TextButton("", UiStyle.Secondary, "Coin").With(Choices.Sounding());
}
