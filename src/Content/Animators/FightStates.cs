using Content.Clips;

namespace Content.Animators;

static class FightStates
{
    /// <summary>Plain punches and kicks, as long as the flags are set.</summary>
    public static StateGroup Basic(Gait gait) => new(
        [
            new("FightMachine.FightIdle", gait.Moving(Fighting.Guard)),
            new("FightMachine.Punch", Fighting.Cross),
            new("FightMachine.Kick", Fighting.FrontKick),
        ],
        [
            new("Grounded", "FightMachine.FightIdle", "Fight", 0.2f),
            new("FightMachine.FightIdle", "FightMachine.Punch", "Punch", 0.08f),
            new("FightMachine.FightIdle", "FightMachine.Kick", "Kick", 0.08f),
            new("FightMachine.Punch", "FightMachine.FightIdle", "after 0.9", 0.1f),
            new("FightMachine.Kick", "FightMachine.FightIdle", "after 0.9", 0.1f),
            new("FightMachine.FightIdle", "Airborne", "!OnGround", 0.12f),
            new("FightMachine.FightIdle", "Grounded", "!Fight", 0.25f),
        ]);

    /// <summary>Movements that are begun by name and go on while the attack is held, and what they do to others.</summary>
    public static StateGroup Advanced => new(
        [
            Movement("Jab", Fighting.Jab), Movement("Cross", Fighting.Cross), Movement("Uppercut", Fighting.Uppercut),
            Movement("FrontKick", Fighting.FrontKick), Movement("RoundKick", Fighting.RoundKick),
            .. Hit("Front", Suffering.HitFront), .. Hit("Back", Suffering.HitBack), .. Hit("Left", Suffering.HitLeft),
            .. Hit("Right", Suffering.HitRight),
        ],
        [
            Combo("Jab", "Cross"), Combo("Cross", "Uppercut"), Combo("FrontKick", "RoundKick"),
            new("AdvancedFightMachine.*", "Grounded", "end", 0.2f),
        ]);

    static AnimatedState Movement(string name, Motion motion) =>
        new($"AdvancedFightMachine.{name}", motion) { tag = "AdvancedFight" };

    static AnimatedState[] Hit(string side, Motion motion) =>
        [Movement($"HitHigh{side}Weak", motion), Movement($"HitMid{side}Weak", motion)];

    static AnimatorTransition Combo(string from, string to) =>
        new($"AdvancedFightMachine.{from}", $"AdvancedFightMachine.{to}", "after 0.66 & ContinueFightCombo", 0.12f);
}
