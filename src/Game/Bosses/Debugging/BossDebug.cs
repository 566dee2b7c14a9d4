/*
 * Shows, frame by frame, what the present boss is after, which special attack is active, the
 * shared condition values, and one chosen attack with its two condition trees. Each frame first
 * binds to the boss that the boss manager names, taking the managers from his AI controller, and
 * only then fills the labels. The buttons and the frame loop share the index of the chosen attack.
 * The trees are printed by a recursive walk that validates each condition by itself.
 */
using System.Reflection;
using System.Text;

namespace App.Bosses;

/// <summary>
/// Shows designers how the boss who fights now chooses his special attacks. C shows and hides it; buttons choose an attack, force it
/// and slow time down.
/// </summary>
public sealed class BossDebug : Component
{
    const string SharedPrefix = "SHARED_";

    /// <summary>Pixels aside: out of the picture it works on.</summary>
    const float Hidden = -5000;

    /// <summary>
    /// Found by reflection once, so a new property with the prefix appears by itself. Headers and
    /// values both walk this array, which keeps their lines side by side.
    /// </summary>
    static readonly PropertyInfo[] shared = [.. typeof(BossSpecialAttacksManager).GetProperties()
        .Where(static one => one.Name.StartsWith(SharedPrefix, StringComparison.Ordinal))];

    /// <summary>Whether it is there from the start.</summary>
    public bool visible = true;

    public Label TargetText = null!, SpecialAttackText = null!, sharedHeaders = null!, sharedValues = null!;

    /// <summary>The chosen attack, and whether its two trees hold.</summary>
    public Label DebugedSpecialAttackText = null!, DebugedSpecialAttack_ForcedCond = null!, DebugedSpecialAttack_AttackCond = null!;

    /// <summary>The trees, branch by branch.</summary>
    public Label ConsoleForceCond_tostr = null!, ConsoleAttackCond_tostr = null!;

    /// <summary>
    /// Serves both trees in turn: Describe clears it and copies the text out before the next tree
    /// is begun.
    /// </summary>
    readonly StringBuilder text = new();
    BossManager? bossManager;
    Boss? boss;
    BossBlackboard? blackboard;
    BossTargetManager? bossTargetManager;
    BossSpecialAttacksManager? specAttackManager;
    int debugedSpecAttack;

    bool HasAttacks => boss.Exists() && boss.SpecialAttacks.Length > 0;

    protected override void OnFirstFrame() => bossManager = ServiceLocator.Get<BossManager>(showError: true);

    public void Init(BossTargetManager targetManager, BossSpecialAttacksManager attackManager, BossBlackboard blackboard)
    {
        (bossTargetManager, specAttackManager, this.blackboard) = (targetManager, attackManager, blackboard);
        // The index of the former boss could lie beyond the end of this one's attacks.
        debugedSpecAttack = 0;
        ShowShared(attackManager);
    }

    public void SetDebugAttack()
    {
        if (HasAttacks)
            specAttackManager?.debugSpecialAttack = boss!.SpecialAttacks[debugedSpecAttack];
    }

    public void ResetDebugAttack() => specAttackManager?.debugSpecialAttack = null;

    public void NextSpecAttack() => Choose(1);

    public void PreviousSpecAttack() => Choose(-1);

    public void SlowDownTime(float amount) => Time.Scale = amount;

    protected override void OnFrame()
    {
        if (Input.Pressed(Key.C))
            visible = !visible;
        // Comes before the check for visibility, so a change of boss is noticed while the panel is
        // hidden, too.
        Bind();
        if (!visible || !HasAttacks || specAttackManager is not { } manager)
            return;
        TargetText.text = bossTargetManager!.Target.OrNull()?.Name ?? "none";
        SpecialAttackText.text = NameOf(blackboard!.ActiveSpecialAttack);
        ShowShared(manager);
        var attack = boss!.SpecialAttacks[debugedSpecAttack];
        DebugedSpecialAttackText.text = NameOf(attack);
        (DebugedSpecialAttack_ForcedCond.text, ConsoleForceCond_tostr.text) = Describe(attack.forceCheckWhen);
        (DebugedSpecialAttack_AttackCond.text, ConsoleAttackCond_tostr.text) = Describe(attack.attackConditions);
    }

    /// <summary>
    /// Moved aside and not switched off, because OnFrame must go on reading the key that brings it
    /// back.
    /// </summary>
    protected override void OnLateFrame() => Transform.LocalPosition = visible ? default : new(Hidden, 0, 0);

    /// <summary>
    /// An attack goes by the name of its condition tree, so one without conditions reads "none",
    /// just like no attack at all.
    /// </summary>
    static string NameOf(ISpecialAttackType? attack) => attack?.attackConditions?.Name ?? "none";

    /// <summary>To the boss who fights now.</summary>
    void Bind()
    {
        var current = bossManager.OrNull()?.Boss;
        // Goes on only when the boss changes, also to none. The managers of the former boss then
        // stay in their fields, but HasAttacks keeps OnFrame from using them.
        if (current == boss)
            return;
        boss = current;
        if (boss.Exists() && boss.TryFind(out BossAIController? brain))
            Init(brain.BossTargetManager, brain.SpecialAttacksManager, brain.BossBlackboard);
    }

    void Choose(int step)
    {
        // The added length keeps a step back from going below zero: with 4 attacks, back from 0
        // gives (0 - 1 + 4) % 4 = 3, and on from 3 gives 8 % 4 = 0.
        if (HasAttacks)
            debugedSpecAttack = (debugedSpecAttack + step + boss!.SpecialAttacks.Length) % boss.SpecialAttacks.Length;
    }

    void ShowShared(BossSpecialAttacksManager manager)
    {
        sharedHeaders.text = string.Join('\n', shared.Select(static one => one.Name[SharedPrefix.Length..].Replace("Condition", "") + ":"));
        // A value that is null becomes an empty line, so those after it still stand beside their
        // headers.
        sharedValues.text = string.Join('\n', shared.Select(one => one.GetValue(manager)));
    }

    (string Holds, string Tree) Describe(And? conditions)
    {
        if (conditions is null)
            return ("none", "");
        text.Clear();
        // From -1, the root and its children both get no indent, and grandchildren get two spaces.
        // The root's own two spaces come from Print, which puts them before the first line instead
        // of a line break.
        Print(conditions, -1);
        // Has to follow Print, which initialises a root that has not been initialised yet.
        return (conditions.Validate(bossTargetManager!.Target).ToString(), text.ToString());
    }

    void Print(AttackConditionBase condition, int indent)
    {
        text.Append(text.Length == 0 ? "  " : "\n").Append(' ', Math.Max(0, indent * 2));
        if (!condition.Initialized)
            condition.Initialize(boss!, null, bossTargetManager!, specAttackManager);
        text.Append($"[{condition.GetType().Name}] : {condition.Validate(bossTargetManager!.Target)}");
        if (condition is CooldownCondition cooldown)
            text.Append($" {cooldown.GetRemainingTime():0.0}s");
        if (condition is ILogicOperator branch)
            foreach (var child in branch.GetConditions())
                Print(child, indent + 1);
    }
}
