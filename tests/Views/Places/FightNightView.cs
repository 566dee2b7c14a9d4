/*
 * Goes through two entries of the fight club's menu, one after the other. Money is earned first,
 * without saving. Up leads to the board and a bout that is cut short by killing the opponent;
 * after Escape, Down leads to the bet and a fight between teams, filmed to the melee.
 */
using App.Save;

namespace Views.Places;

/// <summary>The tournament's board, a won bout and what it brings, and a fight on which money is set.</summary>
public sealed class FightNightView : View
{
    public override string Scene => SceneNames.PrisonFightClubScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => World.Find<SaveEntities>()!.PlayerSave.Earn(1000, autoSave: false)), Wait(1),
        Press(Key.Up), Press(Key.Enter), Wait(1), Picture("board"),
        Press(Key.Enter), Wait(0.8f), Press(Key.Enter), Wait(0.8f), Press(Key.E),
        Wait(2), Do(() => World.Find<PrisonFightManager>()!.FindNextTarget(false)!.Find<Health>()!.Kill(DamageTypes.Punch, null)),
        Wait(0.4f), Film("winner", frames: 6, secondsBetween: 0.3f), Wait(1), Picture("won"), Press(Key.Enter), Wait(1), Picture("next"),
        Press(Key.Escape), Wait(1), Press(Key.Down), Press(Key.Enter), Wait(1), Picture("bet"), Press(Key.Enter), Wait(1),
        Film("teams", frames: 9, secondsBetween: 1.3f), Press(Key.E), Wait(3), Film("melee", frames: 9, secondsBetween: 0.8f),
    ];
}
