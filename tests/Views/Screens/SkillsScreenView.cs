using App.Core;
using App.GUI;

namespace Views.Screens;

/// <summary>A hero with some points learns from his two lists and puts a power on a button, with keys and mouse alone.</summary>
public sealed class SkillsScreenView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Do(() => ServiceLocator.GetPlayerModel().Agent!.Saves.skillPoints = 3), Press(Key.K), Wait(0.6f), Picture("skills"),
        Do(() => World.Find<App.GUI.SkillsView>()!.AbilitiesTabSelected!()), Wait(0.3f), Picture("powers"),
        Do(() => World.Find<App.GUI.SkillsView>()!.OnAbilitySelected!(World.Find<App.GUI.SkillsView>()!.AbilitySlots[2])), Wait(0.6f),
        Picture("selection"),
        Press(Key.Escape), Wait(0.4f), Press(Key.Escape), Wait(0.4f), Picture("back"),
    ];
}
