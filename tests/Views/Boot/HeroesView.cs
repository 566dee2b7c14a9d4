/*
 * Walks through the hero selector and the clothes shop of the menu with messages and key presses,
 * taking a picture at each stop. The steps are one chain: the arrow keys move on from whatever
 * hero or garment the steps before them left chosen, so a step added or taken out changes who is
 * seen in the later pictures.
 */
using App.Core;

namespace Views.Boot;

/// <summary>Whom one can be: the heroes on their stand in the menu, in several colours.</summary>
public sealed class HeroesView : View
{
    public override string Scene => SceneNames.MenuScene;

    /// <summary>
    /// The messages stand in for clicks on the screen. They sit inside lambdas, so they go out when
    /// their step is played and not when this list is built.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Picture("menu"), Do(() => ServiceLocator.SendMessage(MessageID.InputSignal.CharacterSelectorClicked, null)), Wait(1.5f),
        Picture("hero"),
        Press(Key.Right), Wait(1), Do(() => ServiceLocator.SendMessage(MessageID.InputSignal.PlayerColorClicked, null, 3)), Wait(0.3f),
        Picture("heroine"),
        Press(Key.Enter), Wait(0.5f), Do(() => ServiceLocator.SendMessage(MessageID.InputSignal.ClothesShopClicked, null)), Wait(1.5f),
        Picture("wardrobe"),
        Press(Key.Escape), Wait(1), Picture("back"),
        Do(() => ServiceLocator.SendMessage(MessageID.InputSignal.CharacterSelectorClicked, null)), Wait(0.5f), Press(Key.Right), Wait(1),
        Picture("wrestler"),
        Press(Key.Enter), Wait(0.5f), Do(() => ServiceLocator.SendMessage(MessageID.InputSignal.ClothesShopClicked, null)), Wait(1.5f),
        Do(() => ServiceLocator.SendMessage(MessageID.InputSignal.ClothesKindClicked, null, ClothesKind.TattooBack)), Wait(0.5f),
        Press(Key.Right), Wait(1), Picture("ink"), Press(Key.Escape), Wait(1),
        Do(() => ServiceLocator.SendMessage(MessageID.InputSignal.CharacterSelectorClicked, null)), Wait(0.5f), Press(Key.Right), Wait(1),
        Picture("gull"), Press(Key.Right), Wait(1), Picture("heron"),
    ];
}
