/*
 * Lists the strips of the hero's armed and unarmed fighting; ClipsView poses and pictures them.
 * The long list at the end shares one state machine, so a name there serves both as state and, in
 * small letters, as picture name.
 */
namespace Views.People;

public sealed class ClipsFightView : ClipsView
{
    /// <summary>
    /// The weapon number goes to the animator as MeleeWeaponID, so BaseAttack can give one clip for
    /// 34 and another for 29.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Strip("saw", "MeleeMachine.BaseAttack", person: "Hero", weapon: 34),
        Strip("knives", "MeleeMachine.BaseAttack", person: "Hero", weapon: 29),
        Strip("sawdown", "MeleeMachine.GroundAttack", person: "Hero", weapon: 34),
        Strip("bladesdown", "MeleeMachine.GroundAttack", person: "Hero", weapon: 76),
        Strip("knockout", "KOMachine.Fall", person: "Hero"),
        Strip("sawidle", "MeleeMachine.Idle", person: "Hero", weapon: 34),
        Strip("bladesidle", "MeleeMachine.Idle", person: "Hero", weapon: 76),
        .. ((string[])["Jab", "Cross", "Uppercut", "Hook", "Knee", "FrontKick", "RoundKick", "DoubleKatanaCut", "DoubleKatanaSpin",
            "DoubleKatanaThrust", "HitHighFrontWeak", "HitHighBackWeak",
            "HitHighLeftWeak", "HitMidFrontWeak", "HitMidLeftWeak", "HitMidFrontMedium", "HitMidBackMedium", "HitMidRightMedium",
            "HitHighFrontStagger", "HitHighBackStagger", "HitMidLeftStagger", "HitMidFrontStagger"])
            .Select(state => Strip(state.ToLowerInvariant(), $"AdvancedFightMachine.{state}", person: "Hero")),
    ];
}
