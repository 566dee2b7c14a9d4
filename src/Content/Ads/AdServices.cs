using Content.Hud;
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Ads;

/// <summary>What shows advertising, in all scenes; it travels with the music.</summary>
static class AdServices
{
    /// <summary>Over the play, below what it counts down to.</summary>
    const int Order = 30;

    /// <summary>Until the last number has been read.</summary>
    const float CountdownSeconds = 4;

    public static SceneObject AddTo(SceneObject music)
    {
        var words = Heading("");
        words.Find<Label>()!.alignment = new(0.5f, 0.5f);
        var plate = Piece("Countdown", new UiRect(),
            new Image { picture = UiStyle.CardPanel, color = UiStyle.Glass, catchesPointer = false },
            new TimeHide { Timed = CountdownSeconds }).Sized(320, 44).At(0.5f, 1, 0, SharedHud.BelowTasks);
        plate.Children.Add(words.Filling());
        plate.Active = false;
        var screen = HudScreen("Ad countdown", SharedHud.BetweenCorners(plate));
        screen.Find<Canvas>()!.sortOrder = Order;
        screen.Active = false;
        music.Children.Add(screen);
        return music.With(new timeRekl { Canvas = screen, reklTime = plate, text = words.Find<Label>()! }).With(new Reklamaa());
    }
}
