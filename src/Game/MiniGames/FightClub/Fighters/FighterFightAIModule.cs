/*
 * Drives a fighter against one opponent at a time. Setting Target starts or ends the fight and
 * listens for that opponent's death; when he dies, the fight manager is asked for the next one,
 * who goes through Target again. In between, OnFrame advances the rhythm that SetTimeDurations
 * chose for the difficulty, and fights.
 */
namespace App.AI;

/// <summary>Fights the opponent that the fight club gives him, and the next one of that side when he is dead.</summary>
public sealed class FighterFightAIModule : FightAIModule
{
    public FightDifficulty Difficulty = FightDifficulty.Moderate;

    const float BackToNormalSeconds = 0.25f;

    Opponent? opponent;
    PlayerAnimatorHandler? animatorHandler;

    /// <summary>Setting it begins the fight, null ends it.</summary>
    public SceneObject? Target
    {
        get => opponent?.Object.OrNull();
        set
        {
            // Must come before the field changes: otherwise the old opponent's death would still
            // replace the new one, and setting the same opponent twice would leave two handlers on
            // him.
            LetGo();
            opponent = value.Exists() ? new(value) : null;
            if (opponent is null)
            {
                EndFight();
                return;
            }
            BeginFight(opponent);
            if (opponent.Health.Exists())
                opponent.Health.OnDie += OnTargetDied;
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        animatorHandler = ComponentsRoot.GetComponentSafe<PlayerAnimatorHandler>();
        SetTimeDurations(Difficulty);
    }

    // Being switched on or off changes nothing: the target does.
    protected override void OnEnabled() { }

    protected override void OnDisabled() { }

    protected override void OnFrame()
    {
        if (opponent is null || !opponent.Object.Exists())
            return;
        // The rhythm runs on while he is held or crawls; only the fighting waits.
        Rhythm.Update();
        if (!IsHeld && !(animatorHandler.Exists() && animatorHandler.Crawl))
            Fight(opponent);
    }

    protected override void OnDestroyed() => LetGo();

    public void SetTimeDurations(FightDifficulty difficulty)
    {
        Difficulty = difficulty;
        switch (difficulty)
        {
            case FightDifficulty.Moderate:
                Rhythm.Set(pause: new(0.3f, 0.6f), attack: new(1.5f, 3));
                break;
            case FightDifficulty.Hard:
                Rhythm.Set(pause: new(0.2f, 0.4f), attack: new(1, 2.5f));
                break;
            case FightDifficulty.Pro:
                Rhythm.Set(pause: new(0.1f, 0.2f), attack: new(1, 2));
                break;
            // Easy lands here, with the longest pauses (0.6 to 0.9, against 0.1 to 0.2 for Pro)
            // and the shortest attacks.
            default:
                Rhythm.Set(pause: new(0.6f, 0.9f), attack: new(0.3f, 1.3f));
                break;
        }
    }

    void LetGo()
    {
        if (opponent is not null && opponent.Health.Exists())
            opponent.Health.OnDie -= OnTargetDied;
    }

    void OnTargetDied(SceneObject? killer, int damageType)
    {
        var isLeft = ComponentsRoot.Find<BaseFighter>().OrNull()?.Stats.LeftSide ?? false;
        // A left fighter asks for the right side, and the reverse; without a BaseFighter he counts
        // as right. If nobody is found, or there is no manager, the setter receives null and ends
        // the fight.
        Target = ServiceLocator.Get<PrisonFightManager>(showError: true).OrNull()?.FindNextTarget(!isLeft);
        if (Target.Exists())
            animatorHandler.OrNull()?.GroundedState.RunCrossFixed(BackToNormalSeconds);
    }
}
