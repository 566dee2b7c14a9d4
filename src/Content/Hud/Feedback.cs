using App.GUI.HUD;
using Content.Screens;
using Content.Ui;
using static Content.Ui.UiKit;
using static Engine.Ui.IconLayer;

namespace Content.Hud;

/// <summary>Short words and signs that come and go over the game.</summary>
static class Feedback
{
    /// <summary>Of whoever the banner names: the hero's own tells of his point.</summary>
    const int LevelUpText = 31281;

    static readonly Icon arrow = new(Fill("M12 5 L22 18 L12 13.4 L2 18 Z", round: 1.4f));

    /// <summary>Ten rows rise towards the purse, and end below it.</summary>
    const float RowHeight = 22, RowsRise = 44;

    /// <summary>From the upper edge.</summary>
    public const float PurseBottom = 176;

    /// <summary>Over menus, where money changes hands too, and below dialogs.</summary>
    const int NoticesOrder = 15;

    /// <param name="tellsOfFailures">To save; the main menu does so itself.</param>
    public static SceneObject Build(bool tellsOfFailures = true)
    {
        var notices = HudScreen("Notices", Rows());
        if (tellsOfFailures)
            notices.Children.Add(UnsavedCard.Build(seconds: 15).At(0, 1, 24, -72));
        notices.Find<Canvas>()!.sortOrder = NoticesOrder;
        var signs = HudScreen("Signs", Hits(), Message(), Banner(),
            Piece("Radar", new UiRect(), new CanvasGroup(), new HUDRadar()).At(0, 0));
        return new SceneObject("Feedback") { Children = { signs, notices } }.With(new CommonHud());
    }

    static SceneObject Rows()
    {
        var row = Floating("", UiStyle.BodySize).Sized(500, RowHeight);
        row.Find<Label>()!.alignment = new(1, 0.5f);
        var rows = Piece("Rows", new UiRect(), new HUDText
            {
                text = row.Find<Label>()!, offsetCurve = new() { { 0, 0 }, { 3, RowsRise } },
            }).Sized(500, RowHeight).At(1, 1, -24, -PurseBottom - RowsRise - RowHeight * 9);
        rows.Children.Add(row);
        return rows;
    }

    static SceneObject Message()
    {
        var message = Floating("", UiStyle.BodySize).Sized(840, 80).At(0.5f, 0.5f, 0, 150)
            .Upright(static message => message.Sized(760));
        message.Find<Label>()!.wraps = true;
        return message.With(new HUDStaticText { text = message.Find<Label>()! });
    }

    static SceneObject Banner()
    {
        var name = Floating("", UiStyle.TitleSize).Sized(720, 50);
        var news = Floating("", UiStyle.BodySize).Saying(LevelUpText).Sized(720, 28).At(0.5f, 1, 0, 20);
        news.Find<Label>()!.color = UiStyle.Primary;
        name.Children.Add(news);
        return name.With(new HUDLevelUp { textName = name.Find<Label>()! }).At(0.5f, 0.5f, 0, 210);
    }

    static SceneObject Hits()
    {
        var hits = Piece("Hits", new UiRect(), new HUDHitIndicator()).At(0.5f, 0.5f);
        for (var i = 0; i < 6; i++)
            hits.Children.Add(Hit());
        return hits;
    }

    static SceneObject Hit()
    {
        // Turns around its lower end, the middle of the window.
        var hit = new SceneObject("Hit")
        {
            Active = false,
            Components =
            {
                new UiRect { sizeDelta = new(34), pivot = new(0.5f, -4) }, new Image { picture = arrow, catchesPointer = false },
                new HitIndicator(), new ShownSound { clip = Resources.Load<AudioClip>("Sounds/Hero/Hurt") },
            },
        };
        return hit;
    }
}
