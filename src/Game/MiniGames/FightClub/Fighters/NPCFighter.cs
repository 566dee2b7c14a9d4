/*
 * Turns a fighter's stats into the behaviour of a body that the AI moves. Both ways of preparing
 * him end in ApplyStats, after which the base class resets him. SetAggression then hands an
 * opponent to the AI module, and ResetAggression takes him away again.
 */
namespace App.Minigames;

/// <summary>Fights by himself.</summary>
public sealed class NPCFighter : BaseFighter
{
    const float LeastHealth = 150;

    /// <summary>Whom each side strikes. The hero's companions in the ring count as his dogs do in the city.</summary>
    static readonly string[] leftSideAttackTags = [Tags.Enemy], rightSideAttackTags = [Tags.Player, Tags.Dog];

    FighterFightAIModule fighterAIModule = null!;
    NavmeshWalker walker = null!;
    NavigationAgent agent = null!;
    AttackZone attackZone = null!;

    public override void Prepare(bool leftSide, Transform spawnPoint, EntranceTargetPoint ringSpot, FightDifficulty difficulty)
    {
        // Drawn first, because the base method passes these same Stats on to the other Prepare,
        // which applies them. Calling that one directly, as the entrance does, keeps the levels
        // already drawn.
        Stats.GenerateRandomStats(difficulty);
        base.Prepare(leftSide, spawnPoint, ringSpot, difficulty);
    }

    public override void Prepare(Transform spawnPoint, EntranceTargetPoint ringSpot, FighterStats stats)
    {
        ApplyStats(stats);
        base.Prepare(spawnPoint, ringSpot, stats);
    }

    public override void SetAggression(BaseFighter target)
    {
        // The entrance switches agent and walker off when it stops his walk, so they have to be
        // switched on again here.
        agent.Enabled = walker.Enabled = fighterAIModule.Enabled = true;
        fighterAIModule.Target = target.Object;
    }

    public override void ResetAggression()
    {
        fighterAIModule.Target = null;
        fighterAIModule.Enabled = false;
    }

    /// <summary>
    /// Reads the side from Stats, so that must be set before. Each side's tag has to be among the
    /// other's targets, or its blows would pass him by.
    /// </summary>
    public override void SetUpTags() =>
        (Object.Tag, attackZone.targetTags) = Stats.LeftSide ? (Tags.Dog, leftSideAttackTags) : (Tags.Enemy, rightSideAttackTags);

    protected override void Initialize()
    {
        base.Initialize();
        fighterAIModule = FindBelow<FighterFightAIModule>(includeInactive: true)!;
        walker = FindBelow<NavmeshWalker>(includeInactive: true)!;
        attackZone = FindBelow<AttackZone>(includeInactive: true)!;
        agent = this.GetComponentSafe<NavigationAgent>()!;
    }

    /// <summary>Fists up as long as there is somebody to fight.</summary>
    protected override void OnFrame()
    {
        animatorHandler.IdleSubBlend.BlendTo(fighterAIModule.Target.Exists() ? 1 : 0);
        animatorHandler.IdleSubBlend.Update(Time.Delta);
    }

    void ApplyStats(FighterStats stats)
    {
        advancedFightController.canUseGrabDefinitions = stats.CanUseCombos;
        advancedFightController.damageMultiplier = stats.Damage;
        advancedFightController.grabDefinitionSkillLevel = stats.SPECIAL_ATTACKS_LEVEL;
        // Level 1 gives 150 + 20 = 170, level 5 gives 250.
        Health.maxHealth = LeastHealth + stats.BonusHealth;
        fighterAIModule.SetTimeDurations(stats.FighterDifficulty);
    }
}
