/*
 * A plain switch maps each scene type to the panel it begins with, and reports a type it has no
 * case for.
 */
namespace App.GUI;

public static class PanelTypeHelper
{
    /// <summary>The screen a scene opens with.</summary>
    public static PanelType GetDefaultView(SceneType scene)
    {
        switch (scene)
        {
            case SceneType.Game: return PanelType.Game;
            // The menu scenes of all platforms share one panel.
            case SceneType.Menu or SceneType.MenuAndroid or SceneType.MenuHuawei: return PanelType.MainMenu;
            case SceneType.HairDressingMiniGame: return PanelType.HairDresseingGame;
            case SceneType.RouletteMiniGame: return PanelType.RouletteGame;
            case SceneType.CasinoMiniGame: return PanelType.CasinoGame;
            case SceneType.BlackJackMiniGame: return PanelType.BlackJackGame;
            case SceneType.LootScene: return PanelType.LootGame;
            case SceneType.DancingMiniGame: return PanelType.DancingMiniGame;
            case SceneType.PrisonFightClub: return PanelType.PrisonFightMainMenu;
            // An unlisted type is logged as an error but still gives a panel, so the caller needs
            // no check. A new scene with a screen of its own needs a case above.
            default:
                Log.Error(EnumErrors.GetEnumNotDefinedError(scene));
                return PanelType.Game;
        }
    }
}
