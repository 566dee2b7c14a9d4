/*
 * Assembles a dog's marker out of three texts and a heart gauge, and hands those pieces to a
 * DogHUDRadarItem through its fields. Template loads the marker by the same path that the
 * attribute on Build carries, so the two strings must change together.
 */
using Content.Hud;
using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Dogs;

/// <summary>Over a dog: its name, level and health, or how long it is still away.</summary>
static class DogMarker
{
    public static HUDRadarItem Template => Resources.Load<SceneObject>("Hud/DogMarker")!.Find<HUDRadarItem>()!;

    [Template("Hud/DogMarker")]
    static SceneObject Build()
    {
        var (name, level, left) = (Floating("", 14).Sized(120, 18), Floating("", 12).Sized(30, 16), Floating("", 13).Sized(60, 16));
        var (gauge, bar) = Gauges.Gauge("Heart", Palette.Red, length: 60);
        var health = Piece("Health", new UiRect(), new CanvasGroup()).Sized(90, 20)
            .With(gauge.At(0.5f, 0.5f)).With(level.At(0.5f, 0.5f, -60));
        // Placed at the same offset as Health, 0 and 4, so the two would cover each other if both
        // were shown.
        var away = Piece("Away", new UiRect()).Sized(80, 20).With(left.At(0.5f, 0.5f));
        return Piece("Dog marker", new UiRect(), new CanvasGroup(), new DogHUDRadarItem
        {
            textName = name.Find<Label>()!, textLevel = level.Find<Label>()!, textRevive = left.Find<Label>()!, reviveInfo = away,
            progressBar = bar, healthCanvasGroup = health.Find<CanvasGroup>(),
        }).With(name.At(0.5f, 0.5f, 0, 24)).With(health.At(0.5f, 0.5f, 0, 4)).With(away.At(0.5f, 0.5f, 0, 4));
    }
}
