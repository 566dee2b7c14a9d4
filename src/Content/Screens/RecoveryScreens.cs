/*
 * Builds the screens for coming back after a fall, for choosing a reward, and for resting.
 * Respawn, Rewards and RestOffer lay a sheet over a veil, while Resting goes through
 * PlayScreens.Played, so the player can still look around. Where a video can be watched, a
 * CheckRewardedads sits on the button and holds the note that explains why it can't be had. Reward
 * builds one tile, and Rewards puts three of them side by side.
 */
using Content.Ui;
using static Content.Screens.SceneScreens;
using static Content.Ui.Choices;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Screens;

/// <summary>After a fall, and at rest.</summary>
static class RecoveryScreens
{
    public static SceneObject Respawn()
    {
        // Filled through the view: the header, what was lost and what was received. The line above
        // the received things has fixed words but is wired too, so it can be changed together with
        // them.
        var (header, lost, got) = (Title(""), Text(""), Text(""));
        var gotHeader = Caption("").Saying(31240);
        var (reward, close) = (Answer(31241, "Gift"), Answer(31242, "Play", UiStyle.Primary, "Back"));
        // Why it can't be pressed.
        var nothing = Caption("").Saying(4037);
        // The same note also stands in the sheet; the check holds a reference to it, not a copy.
        // The caption of this button is later looked up with includeInactive, so it is found even
        // while it is hidden.
        reward.Components.Add(new CheckRewardedads { Unavailable = [nothing] });
        return Waiting(Screen("Back in town", Veil(),
            Sheet(560, header, Caption("").Saying(31243), lost, gotHeader, got, nothing,
                Row(reward.Growing(), close.Growing())).At(0.5f, 0.5f)))
            .With(new RespawnView
            {
                buttonReward = reward.Find<Button>(), buttonCancel = close.Find<Button>(), textHeader = header.Find<Label>()!,
                textLostItems = lost.Find<Label>()!, textReceivedHeader = gotHeader.Find<Label>()!,
                textReceivedItems = got.Find<Label>()!, rewardCaption = reward.FindBelow<LocalizedText>(includeInactive: true),
            })
            .With(new RespawnViewController()).With(new ScreenKeys { first = close.Find<Button>() });
    }

    public static SceneObject Rewards()
    {
        // One note serves all three tiles and the view, so it has to exist before the tiles are
        // made.
        var (header, missing) = (Text("").Saying(31244), Text("").Saying(4037));
        // The keys start on the way back, so a hasty press doesn't start a video or a new choice.
        var (refresh, cancel) = (Answer(31245, "Restart"), Answer(31207, "Back", UiStyle.Primary, "Back"));
        return Waiting(Screen("Rewards", Veil(), Sheet(640, Title("").Saying(31241), header, missing,
            Row(Reward("Shield", 290503, missing), Reward("Rifle", 290504, missing), Reward("Car", 290505, missing)),
            Row(refresh.Growing(), cancel.Growing())).At(0.5f, 0.5f)), order: 12)
            .With(new RewardSelectionView
            {
                buttonCancel = cancel.Find<Button>(), buttonRefresh = refresh.Find<Button>(), textHeader = header.Find<Label>(),
                textUnavailable = missing.Find<Label>(),
            })
            .With(new RewardSelectionViewController()).With(new ScreenKeys { first = cancel.Find<Button>() });
    }

    public static SceneObject RestOffer()
    {
        // These stand in the sheet in this order, and no first control is given to the keys below,
        // so moving them may change where the keys start.
        var (lie, sit, eat) = (Choice(31246, "Bed"), Choice(31247, "Couch"), Choice(31248, "Meal"));
        var (save, close) = (Choice(4047, "Flag"), Choice(31207, "Back").Keyed("Back"));
        return Waiting(Screen("A place to rest", Veil(0.4f), Sheet(440, lie, sit, eat, save, close).At(0.5f, 0.5f)))
            .With(new RestOfferView
            {
                buttonRestLieDown = lie.Find<Button>(), buttonRestSitDown = sit.Find<Button>(), buttonRestEat = eat.Find<Button>(),
                buttonSavePosition = save.Find<Button>(), buttonClose = close.Find<Button>(),
            })
            // The first is what one came for.
            .With(new RestOfferViewController()).With(new ScreenKeys());
    }

    public static SceneObject Resting()
    {
        // Has the Back key, so that key gets the hero up. The button is 240 wide and stands 60
        // above the bottom edge.
        var up = Answer(31249, "ArrowUp", UiStyle.Primary, "Back").Sized(240).At(0.5f, 0, 0, 60);
        // Played brings the look pad and the grip on the cursor, and sets the fading to zero
        // seconds.
        return PlayScreens.Played("At rest", up).With(new RestingView { buttonFinishRest = up.Find<Button>() })
            .With(new RestingViewController()).With(new ScreenKeys { first = up.Find<Button>() });
    }

    /// <param name="noVideo">Says why it can't be had now.</param>
    static SceneObject Reward(string icon, int textID, SceneObject noVideo)
    {
        // The signs for locked, unavailable and collected share one box with the button. None is
        // hidden here; the control gets all four and can show the one that fits. The box aligns to
        // the right, so what is shown sits at the right edge.
        var (locked, missing, got) = (Picture("Lock", 26), Picture("Close", 22, UiStyle.FaintText), Picture("Check", 26, UiStyle.Good));
        // The check sits on the button of each tile, but all of them point to the one note that
        // the caller passes in.
        var watch = IconButton("Play", UiStyle.Primary).With(new CheckRewardedads { Unavailable = [noVideo] });
        return Card(Caption("").Saying(textID), Row(Picture(icon, 34, UiStyle.Primary), new SceneObject("State")
        {
            Components = { new UiRect(), new HorizontalLayout { alignment = new(1, 0.5f), stretches = false } },
            Children = { locked, missing, watch, got },
        }.Sized(height: 46).Growing())).Growing().With(new RewardItemControl
        {
            lockObject = locked, unavailableObject = missing, buttonWatchAd = watch.Find<Button>(), textCollected = got,
        });
    }
}
