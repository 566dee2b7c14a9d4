using Content.Clips.Fighting;

namespace Content.Animators;

static class FightStates
{
    /// <summary>Plain punches and kicks, as long as the flags are set.</summary>
    public static StateGroup Basic(Gait gait) => new(
        [
            new("FightMachine.FightIdle", gait.Moving(Blows.Guard)),
            new("FightMachine.Punch", Blows.Cross),
            new("FightMachine.Kick", Kicks.FrontKick),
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
            .. Movements(Blows.Jab, Blows.Cross, Blows.Uppercut, Blows.Hook, Blows.Knee, Kicks.FrontKick, Kicks.RoundKick),
            .. Movements(Blades.KatanaSlash, Blades.Spin, Blades.KatanaStab), .. Movements(Reactions.All), .. Movements(Grabs.All),
        ],
        [
            Combo("Jab", "Cross"), Combo("Cross", "Uppercut"), Combo("Hook", "Knee"), Combo("FrontKick", "RoundKick"),
            Combo("DoubleKatanaCut", "DoubleKatanaSpin"),
            new("AdvancedFightMachine.*", "Grounded", "end", 0.2f),
        ]);

    /// <summary>For the hidden figures that act out what two people do together.</summary>
    [Asset("Animators/Figure")]
    static AnimatorController Figure() => new("Figure")
    {
        Layers = { figure },
    };

    static AnimatorLayer figure
    {
        get
        {
            var layer = new AnimatorLayer("Base Layer") { States = { new("tpose") } };
            layer.States.AddRange(Movements(Grabs.All));
            return layer;
        }
    }

    /// <summary>States are named after their clips.</summary>
    static IEnumerable<AnimatedState> Movements(params AnimationClip[] clips) =>
        clips.Select(clip => new AnimatedState($"AdvancedFightMachine.{clip.Name}", clip) { tag = "AdvancedFight" });

    static AnimatorTransition Combo(string from, string to) =>
        new($"AdvancedFightMachine.{from}", $"AdvancedFightMachine.{to}", "after 0.66 & ContinueFightCombo", 0.12f);
}
