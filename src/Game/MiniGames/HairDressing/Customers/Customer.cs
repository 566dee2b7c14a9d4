namespace App.Minigames.HairDressing;

/// <summary>Comes in, sits down, says what he wants, and leaves with new hair or in anger.</summary>
public sealed class Customer : InteractiveObject, ICacheSpawnObject<CustomerInitializeSpawnSettings>
{
    /// <summary>Radians a second, and metres a second onto the seat.</summary>
    public float rotateSpeed = 5, sitSpeed = 2;

    public ResultSounds? sounds;
    public AudioClipItems? waitingSounds, startCuttingSounds, hateExitSounds;

    /// <summary>Seconds under the scissors before he says something.</summary>
    public float cuttingDelayPlaySounds = 1;

    readonly DurationTimer waitingDurationTimer = new(), cuttingDelayPlaySoundsTimer = new();
    AudioSource audioSource = null!;
    ICommandManager? moveManager;
    ActionState actionState;
    bool canPlayWaitingClip = true, canPlayCuttingSounds = true;
    float patience;

    public float RotateSpeed => rotateSpeed;

    public float SitSpeed => sitSpeed;

    /// <summary>Told when he has got up from his chair.</summary>
    public Action<Customer>? OnLeaveChair { get; set; }

    public Action<ICacheSpawnObject>? OnDespawn { get; set; }

    public CustomerNavMeshWalker CustomerNavMeshWalker { get; private set; } = null!;

    public HairDressingClothesManager ClothesManager { get; private set; } = null!;

    public Animator Animator { get; private set; } = null!;

    public ChairBase Chair { get; private set; } = null!;

    public CustomerInitializeSpawnSettings? SpawnSetting { get; private set; }

    /// <summary>None before he sits.</summary>
    public CustomerRequirement? Requirement { get; private set; }

    /// <summary>He has a wish, and nobody has seen to it yet.</summary>
    public bool IsWaiting => actionState == ActionState.Waiting;

    protected override void OnCreated()
    {
        (Animator, audioSource) = (Find<Animator>()!, Find<AudioSource>()!);
        (CustomerNavMeshWalker, ClothesManager) = (Find<CustomerNavMeshWalker>()!, Find<HairDressingClothesManager>()!);
    }

    protected override void OnUpdate()
    {
        if (!IsInitialized)
            return;
        if (actionState == ActionState.Moving)
            moveManager?.Execute(Time.Delta);
        else if (IsWaiting)
            Wait();
        else if (canPlayCuttingSounds && cuttingDelayPlaySoundsTimer.Done())
        {
            Say(startCuttingSounds);
            canPlayCuttingSounds = false;
        }
    }

    public void SpawnInitialize(CustomerInitializeSpawnSettings settings)
    {
        SpawnSetting = settings;
        Transform.Position = settings.SpawnPoint.Transform.Position;
        Initialize();
    }

    public void Enter(ChairBase chair)
    {
        Chair = chair;
        Begin(new EnterCommandManager(this));
    }

    /// <summary>Only a customer with a wish can be asked for his hair, and only one in a barber chair.</summary>
    public void StartWaiting()
    {
        actionState = ActionState.Waiting;
        Requirement = ServiceLocator.Get<CustomerRequirementProvider>(showError: true)!.GetRequirement(this);
        ClothesManager.ReloadByRequirement(Requirement);
        waitingDurationTimer.Run(Requirement.WaitingTime);
        if (Chair is BarberChair)
            Register();
    }

    public void Cutting()
    {
        actionState = ActionState.Cutting;
        Unregister();
        cuttingDelayPlaySoundsTimer.Run(cuttingDelayPlaySounds);
        patience = waitingDurationTimer.GetRemainingTime();
        waitingDurationTimer.Stop();
        ServiceLocator.SendMessage(MessageID.HairDressing.CustomerStartCutting, this);
    }

    /// <summary>The hero has put his scissors down again, which wins him no time.</summary>
    public void WaitOn()
    {
        actionState = ActionState.Waiting;
        waitingDurationTimer.Run(patience);
        Register();
    }

    /// <summary>Says what he thinks of it.</summary>
    public void Finished(ResultViewDataContext result)
    {
        if (sounds?.GetRandomByStars(result.StarsCount) is { } remark)
            audioSource.PlayOneShot(remark);
        ServiceLocator.SendMessage(MessageID.HairDressing.CustomerCutted, this, result);
    }

    public void Exit()
    {
        Unregister();
        waitingDurationTimer.Stop();
        Begin(new ExitCommandManager(this));
    }

    public void Despawn()
    {
        if (OnDespawn is null)
            Object.Destroy();
        else
            OnDespawn(this);
    }

    void Begin(CommandManagerBase steps)
    {
        actionState = ActionState.Moving;
        steps.Initialize();
        moveManager = steps;
    }

    void Wait()
    {
        // Half of his patience is gone.
        if (canPlayWaitingClip && waitingDurationTimer.GetRemainingTime() < Requirement!.WaitingTime / 2)
        {
            Say(waitingSounds);
            canPlayWaitingClip = false;
        }
        if (!waitingDurationTimer.Done())
            return;
        Say(hateExitSounds);
        Exit();
    }

    void Say(AudioClipItems? lines) => audioSource.PlayOneShot(lines?.audioClips.GetRandomElement());
}
