/*
 * Builds the template "Ads/Card": a poster on a framed board, a ring with the seconds left, a hint
 * and a button to close. Build makes the pieces first, sets them into the screen and then hands
 * the same pieces to an AdCard component, which thus holds references into the finished page. Dial
 * and Ring stack plain discs to form the countdown.
 */
using Content.City.Buildings.Fronts;
using Content.Ui;
using static Content.Ui.Controls;
using static Content.Ui.UiKit;

namespace Content.Ads;

/// <summary>One of the bay's own advertisements, as large as the screen allows, and the time that is left.</summary>
static class AdCardPage
{
    /// <summary>Over every screen of the game, below the way to another scene.</summary>
    const int OnTop = 900;

    /// <summary>
    /// The border is added on both sides, so the board of 1020 by 520 leaves the poster 1000 by
    /// 500. Upright it is 600 by 300, again two to one.
    /// </summary>
    const float RingSize = 88, RingWidth = 8, Border = 10;

    [Template("Ads/Card")]
    static SceneObject Build()
    {
        var (ring, left, hint) = (Ring(), Centred(Title("")), Centred(Text("").Saying(290501)));
        var close = TextButton("", icon: "Close").Saying(290502).Marked("Back", UiStyle.Primary).Sized(180).At(1, 1, -32, -45);
        var poster = Piece("Poster", new UiRect(), new Image { keepsAspect = true });
        var board = Piece("Board", new UiRect(), new Image { picture = UiStyle.CardPanel, color = UiStyle.Secondary });
        var page = Screen("Ad card",
            Piece("Page", new UiRect(), new Image { color = UiStyle.Ink }).Filling(-2),
            Centred(Title("").Saying(290500)).Sized(600, 50).At(0.5f, 1, 0, -44).Upright(static title => title.At(0.5f, 1, 0, -150)),
            board.With(poster.Filling(Border)).Sized(1000 + 2 * Border, 500 + 2 * Border).At(0.5f, 0.5f, 0, -10)
                .Upright(static board => board.Sized(600 + 2 * Border, 300 + 2 * Border)),
            Dial(ring, left).At(0, 1, 32, -24), hint.Sized(600, 60).At(0.5f, 0, 0, 17), close);
        (page.Find<Canvas>()!.sortOrder, page.Find<Canvas>()!.coversWorld) = (OnTop, true);
        // The pictures are made by index, one for each entry of Advertisements.All and in the same
        // order.
        return page.With(new AdCard
        {
            poster = poster.Find<Image>()!, posters = [.. Enumerable.Range(0, Advertisements.All.Length).Select(Advertisements.Picture)],
            ring = ring.Find<Image>()!, textSecondsLeft = left.Find<Label>()!, rewardHint = hint, buttonClose = close.Find<Button>()!,
        });
    }

    static SceneObject Dial(SceneObject ring, SceneObject left)
    {
        // The order of the children matters: the middle covers the ring except for a rim of
        // RingWidth, and the number lies on top. With 88 across and a rim of 8, the middle is 72
        // wide.
        var dial = Piece("Dial", new UiRect(), Disc(UiStyle.Secondary)).Sized(RingSize, RingSize);
        dial.Children.Add([ring.Filling(), Piece("Middle", new UiRect(), Disc(UiStyle.Ink)).Filling(RingWidth), left.Filling()]);
        return dial;
    }

    static SceneObject Ring()
    {
        // The ring starts empty and shows nothing until its fillAmount is raised. Each call of
        // Disc makes a new image, so the radial fill touches no other disc.
        var disc = Disc(UiStyle.Primary);
        (disc.fill, disc.fillAmount) = (FillKind.Radial, 0);
        return Piece("Ring", new UiRect(), disc);
    }

    static Image Disc(Color color) => new() { picture = UiStyle.TouchPanel, color = color, catchesPointer = false };
}
