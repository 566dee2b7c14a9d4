using Content.Ui;
using static Content.Ui.UiKit;

namespace Content.Hud;

/// <summary>
/// The whole window, behind everything else: whoever drags on it looks around. While it is there the mouse belongs to the game.
/// </summary>
static class LookPad
{
    public static SceneObject Build() => Piece("Look pad", new UiRect(),
        new Image { color = Color.White with { A = 0 } }, new ScreenPad(), new MouseLook()).Filling();
}
