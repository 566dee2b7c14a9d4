using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Bosses;

/// <summary>Shows on the screen where the boss is, and how far away.</summary>
static class Marker
{
    public static HUDRadarItem Template => Resources.Load<SceneObject>("Hud/BossMarker")!.Find<HUDRadarItem>()!;

    [Template("Hud/BossMarker")]
    static SceneObject Build()
    {
        var distance = Floating("", 15).Sized(90, 20).At(0.5f, 0.5f, 0, -26);
        return Piece("Boss marker", new UiRect(), new CanvasGroup(), new BossHUDRadarItem { distance = distance.Find<Label>()! })
            .With(Picture("Skull", 30, Palette.Red).At(0.5f, 0.5f)).With(distance);
    }
}
