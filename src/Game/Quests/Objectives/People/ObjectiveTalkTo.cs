namespace App.Quests;

/// <summary>Go to somebody and speak to him.</summary>
public class ObjectiveTalkTo : GameplayObjective
{
    /// <summary>Without one, somebody from the city stands there.</summary>
    public SceneObject? inSceneTarget;
    public EnemyType humanToSpawn;

    /// <summary>He leaves the world with the quest; else he goes his way.</summary>
    public bool despawnOnFinish;

    /// <summary>Metres that whoever comes keeps off from flying fists.</summary>
    const float SafeDistance = 6;

    SceneObject? npcTarget;
    InteractiveObject? npcInteraction;
    bool isInteractionOurs;
    DestroyGameObject? npcDestroyer;
    HumanSpawner? spawner;

    protected override void OnInitialized() => spawner = ServiceLocator.Get<HumanSpawner>();

    protected override void OnActivated() => Meet();

    /// <summary>Nobody was free, or he has got lost: somebody else will come.</summary>
    protected override void OnUpdate(float deltaTime)
    {
        if (data!.IsNPCKilled)
            Fail();
        else if (npcTarget.OrNull()?.ActiveInHierarchy != true)
        {
            Release();
            npcTarget = null;
            Meet();
        }
    }

    protected override void OnDeactivated()
    {
        if (!npcTarget.Exists())
            return;
        Release();
        QuestPerson.LetGo(npcTarget, walks: !despawnOnFinish);
        if (despawnOnFinish)
            spawner.OrNull()?.Despawn(npcTarget, despawnRelatedVehicle: false);
        data?.CleanNPC();
        npcTarget = null;
    }

    protected override Vector3 GetNavigationPosition() => npcTarget.OrNull()?.Transform.Position ?? Position;

    void Release()
    {
        if (npcInteraction.Exists())
            npcInteraction.Interaction -= Finish;
        if (isInteractionOurs)
            npcInteraction.OrNull()?.DestroyNow();
        npcDestroyer.OrNull()?.Enabled = true;
        (npcInteraction, npcDestroyer) = (null, null);
    }

    void Meet()
    {
        // Nobody steps into the last punches of the fight before.
        var isSafe = DistanceToPlayer > SafeDistance || Player.FightController.OrNull()?.Running() != true;
        if (IsWell(inSceneTarget) && inSceneTarget!.IsBelow(Object))
            inSceneTarget.Active = isSafe;
        if (!isSafe)
            return;
        if (!npcTarget.Exists())
            npcTarget = IsWell(inSceneTarget) ? inSceneTarget : FindSomebody();
        if (!npcTarget.Exists())
            return;
        // Somebody who came with this objective goes his own way afterwards, and won't wait here again.
        if (npcTarget.IsBelow(Object))
        {
            npcTarget.SetParent(null);
            inSceneTarget = null;
        }
        npcTarget.Active = true;
        QuestPerson.Hold(npcTarget, this);
        QuestPerson.KeepWaiting(npcTarget, Transform);
        data!.NPC = npcTarget.Find<Health>();
        npcDestroyer = npcTarget.Find<DestroyGameObject>();
        npcDestroyer.OrNull()?.Enabled = false;
        isInteractionOurs = !npcTarget.Find<InteractiveObject>().Exists();
        npcInteraction = npcTarget.AddUniqueComponent<InteractiveObject>();
        npcInteraction.Interaction += Finish;
        npcInteraction.Register();
    }

    /// <summary>Whoever stands in the scene is spoken to each time that the quest is done, as long as he lives.</summary>
    bool IsWell(SceneObject? person) =>
        person.Exists() && (person.ActiveInHierarchy || person.IsBelow(Object)) && person.Find<Health>().OrNull()?.Dead() != true;

    SceneObject? FindSomebody() =>
        (spawner.OrNull()?.Spawn(humanToSpawn, Position, isWalking: false, force: true, Farthest)).OrNull()?.Object;

    static Resetor? Farthest(List<Resetor> nearestFirst) => nearestFirst.FindLast(static person => person.Exists());
}
