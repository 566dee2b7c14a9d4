namespace App.Quests;

/// <summary>A step of an errand: beat somebody.</summary>
public sealed class ObjectiveKillTarget : GameplayObjective
{
    public EnemyType enemyType;
    public bool isLaserProof, isWalking;

    /// <summary>A gangster, if there is one, who attacks like his friends and is marked as they are.</summary>
    public bool isTough;

    /// <summary>Counts for nothing yet: whoever is sent is the target.</summary>
    public SceneObject? enemy;
    public bool enableCrimeReporting;

    /// <summary>Metres to the next ground for his feet.</summary>
    const float GroundDistance = 5;

    Health? targetHealth;
    DestroyGameObject? targetDestroyer;
    AITransitions? targetAI;
    HumanSpawner? spawner;
    GameplayEffect? mark;

    protected override void OnInitialized() => spawner = ServiceLocator.Get<HumanSpawner>();

    protected override void OnActivated() => Send();

    /// <summary>Nobody was free, or he has got lost: somebody else will come.</summary>
    protected override void OnUpdate(float deltaTime)
    {
        if (targetHealth.OrNull()?.Object.ActiveInHierarchy == true)
            return;
        LetGo();
        Send();
    }

    protected override void OnDeactivated() => LetGo();

    protected override Vector3 GetNavigationPosition() =>
        targetHealth.Exists() ? targetHealth.Object.Whereabouts : Position;

    /// <summary>Heard at once: a body may be swept up, and live on as somebody else, before anybody asks for its health.</summary>
    void OnTargetDied(SceneObject? killer, int damageType) => Finish();

    void LetGo()
    {
        if (targetHealth.Exists())
        {
            targetHealth.OnDie -= OnTargetDied;
            targetHealth.IsLaserImmunity = false;
            targetDestroyer.OrNull()?.Enabled = true;
            // Whoever has strolled about goes on by himself.
            QuestPerson.LetGo(targetHealth.Object, walks: !isWalking);
        }
        mark.OrNull()?.Deactivate();
        (targetHealth, mark) = (null, null);
    }

    void Send()
    {
        var ground = Vector3.Zero;
        if (NavigationMesh.SamplePosition(Position, GroundDistance, out var hit))
            ground = hit.Position;
        else
            Log.Error("Unable to find NavMesh Position");
        if (!spawner.Exists() || Find(spawner, QuestPerson.FindStart(ground, Player.Transform)).OrNull() is not { } target)
            return;
        targetHealth = target.Find<Health>()!;
        targetHealth.OnDie += OnTargetDied;
        targetHealth.IsLaserImmunity = isLaserProof;
        targetDestroyer = target.Find<DestroyGameObject>();
        targetDestroyer.OrNull()?.Enabled = false;
        targetAI = target.FindBelow<AITransitions>(includeInactive: true);
        targetAI.OrNull()?.AggressionTracker.IgnoreCrimeReporting = !enableCrimeReporting;
        targetAI.OrNull()?.Blackboard.IsForceAgressive = isTough;
        QuestPerson.Hold(target.Object, this);
        if (!isWalking && targetAI.Exists())
            QuestPerson.Post(targetAI, Transform);
        if (isTough)
            ObjectiveData.Hang(mark = QuestPerson.GetEnemyMark(this), target.Transform);
    }

    Resetor? Find(HumanSpawner spawner, Vector3 ground) => (isTough ? QuestPerson.SpawnGangster(spawner, ground) : null).OrNull()
        ?? spawner.Spawn(enemyType, ground, isWalking, force: true);
}
