using App.Save;

namespace Views.Places;

/// <summary>A quick fight, from the menu to the bell and into the first exchange.</summary>
public sealed class FightClubView : View
{
    public override string Scene => SceneNames.PrisonFightClubScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.Earn(1000, autoSave: false)), Wait(1.5f), Picture("menu"),
        Press(Key.Enter), Wait(0.5f), Picture("difficulty"), Press(Key.Enter), Wait(1), Picture("cards"),
        Press(Key.Enter), Wait(0.8f), Film("entrance", frames: 20, secondsBetween: 1.1f),
        Press(Key.E), Hold(Key.W), Wait(1.5f), Hold(Key.MouseLeft), Film("fight", frames: 12, secondsBetween: 0.4f),
    ];
}
