/*
 * Builds the screens that offer money or gifts for a watched video and the one that doubles a
 * reward. Each of the three public methods makes its texts and buttons first, lays them out on a
 * sheet over a veil, and then hands the same labels and buttons to a view, with a controller on
 * the same object. All of them go through Waiting, so they come out inactive until something shows
 * them.
 */
using Content.Doors;
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>What the player can have for a video.</summary>
static class RewardScreens
{
    /// <summary>Over the shop or the machine where the money was missing.</summary>
    const int OnTop = 14;

    /// <summary>For whoever can't pay.</summary>
    public static SceneObject Offers()
    {
        var (reward, close) = (Title(""), Answer(31207, "Back", key: "Back"));
        var (video, box) = (Video(), Answer(290511, "Gift"));
        reward.Find<Label>()!.color = UiStyle.Primary;
        // The order of 14 beats the 10 that Waiting gives by default, so the offers lie over a
        // shop that is still open. The gift box carries a control for the offer and a way into the
        // loot scene on the same object.
        return Waiting(Screen("Offers", Veil(), Sheet(460, Title("").Saying(290510), video.Description, reward, video.Button,
                box.With(new LootsRoomOfferControl { button = box.Find<Button>()! }).With(Doorways.UnseenInto(SceneType.LootScene)),
                close).At(0.5f, 0.5f)), OnTop)
            .With(new NoIAPOffersView { closeButton = close.Find<Button>(), textReward = reward.Find<Label>()! })
            .With(new NoIAPOffersController()).With(new ScreenKeys { first = video.Button.Find<Button>() });
    }

    public static SceneObject Offer()
    {
        var (watch, close) = (Answer(4015, "Play", UiStyle.Primary), Answer(31207, "Back", key: "Back"));
        return Waiting(Screen("Offer", Veil(),
            Sheet(460, Title("").Saying(AdsUtils.GetRewardTextID), Text("").Saying(290512), watch, close).At(0.5f, 0.5f)), OnTop)
            .With(new OfferRewardedAdsView { buttonWatch = watch.Find<Button>(), buttonClose = close.Find<Button>() })
            .With(new OfferRewardedAdsViewController()).With(new ScreenKeys { first = watch.Find<Button>() });
    }

    /// <summary>After a race or a fight.</summary>
    public static SceneObject Doubled()
    {
        var (message, reward, missing) = (Title(""), Title(""), Caption("").Saying(4023));
        var (watch, close) = (Answer(290513, "Play", UiStyle.Primary), Answer(290514, "Check", key: "Back"));
        // The button and the notice share one column, which the view gets as adsControl, so hiding
        // the column takes both away while textAdsUnavailable reaches the notice alone.
        var video = Column(watch, missing);
        return Waiting(Screen("Reward", Veil(), Sheet(460, message, reward, video, close).At(0.5f, 0.5f)))
            .With(new DoubledRewardView
            {
                buttonClose = close.Find<Button>(), buttonWatchAd = watch.Find<Button>(), text = message.Find<Label>()!,
                textReward = reward.Find<Label>()!, textAdsUnavailable = missing, adsControl = video,
            })
            .With(new DoubledRewardViewController()).With(new ScreenKeys { first = close.Find<Button>() });
    }

    /// <summary>
    /// The control sits on the button but also writes to the description, which is a separate
    /// piece. The caller has to place both of them on its sheet.
    /// </summary>
    static (SceneObject Description, SceneObject Button) Video()
    {
        var (description, button) = (Text(""), TextButton("", icon: "Play").With(Sounding()));
        return (description, button.With(new RewardedAdsOfferControl
        {
            button = button.Find<Button>()!, textRewardedDescriptionText = description.Find<Label>(),
            textRewardedButtonText = button.FindBelow<Label>(),
        }));
    }
}
