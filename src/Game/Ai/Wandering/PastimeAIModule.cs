namespace App.AI;

/// <summary>
/// Has time: strolls, looks around, sits down where there is a bench, talks to people he meets, waits at the kerb for cars and
/// jumps aside when the player drives along the pavement.
/// </summary>
public sealed class PastimeAIModule : FreeWalkAIModule
{
    /// <summary>Chances, after each way, of a look around and of a rest, and that the next way is run for the fun of it.</summary>
    public float lookChance = 0.3f, restChance = 0.45f, jogChance;

    /// <summary>Metres to a bench that is worth the way, and to somebody one talks to.</summary>
    const float RestDistance = 30, MeetDistance = 3.5f;

    /// <summary>Seconds between two looks at the surroundings, and from one talk to the next.</summary>
    const float LookInterval = 0.3f, TalkPause = 45;

    /// <summary>Seconds until a car is here, for which one waits, and before which one jumps.</summary>
    const float CarAhead = 2.5f, CarUponMe = 1.2f;

    /// <summary>Metres of the next step, and what a kerb is high.</summary>
    const float NextStep = 1.3f, Kerb = 0.07f;

    const float JumpAside = 4;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 130;

    /// <summary>Metres from which one waves to a hero who stands there, seconds until one does so again, and how many do.</summary>
    const float NearestWave = 3, FarthestWave = 11, WavePause = 40;
    const int OneWavesIn = 5;

    static readonly int peopleMask = Layers.Mask(Layers.Enemy);
    static readonly NameHash lookAround = "Base Layer.WaitMachine.LookAround", wonder = "Base Layer.WaitMachine.Wonder";
    static readonly NameHash talk = "Base Layer.WaitMachine.Talk", listen = "Base Layer.WaitMachine.Listen";
    static readonly NameHash greet = "Base Layer.WaitMachine.Greet", wave = "Base Layer.WaitMachine.Wave";

    readonly DurationTimer lookTimer = new(), standTimer = new(), talkTimer = new(), dodgeTimer = new(), waveTimer = new();
    readonly Collider[] near = new Collider[6];
    PlayerModel player = null!;
    VehiclesManager? vehicles;
    RestingPlaces? restingPlaces;
    PlayerAnimatorHandler? animator;
    Resting rest = null!;
    Conversation? conversation;
    bool hasRested;

    /// <summary>What he has gone to see.</summary>
    public Transform? Sight => rest.Sight;

    /// <summary>Belongs to a place and stays there, unless he is frightened away.</summary>
    public bool IsSettled => rest.IsSettled;

    /// <summary>On the way, with nothing in mind.</summary>
    bool IsStrolling => IsActiveAndEnabled && rest.IsOver && conversation is null && !standTimer.InProgress() && !dodgeTimer.InProgress();

    /// <summary>Below the kerb nobody stays longer than he has to, where there is traffic.</summary>
    bool IsInRoad => vehicles.Exists() && ComponentsRoot.Position.Y < Kerb;

    protected override void OnCreated()
    {
        base.OnCreated();
        player = ServiceLocator.GetPlayerModel();
        vehicles = ServiceLocator.Get<VehiclesManager>();
        restingPlaces = ServiceLocator.Get<RestingPlaces>();
        animator = ComponentsRoot.Find<PlayerAnimatorHandler>();
        rest = new(this, Walker);
    }

    protected override void OnEnabled()
    {
        lookTimer.Run(Chance.Range(0, LookInterval));
        talkTimer.Run(Chance.Range(3, TalkPause));
    }

    protected override void OnFrame()
    {
        if (lookTimer.Done())
        {
            lookTimer.Run(LookInterval);
            if (JumpsAside())
                return;
            Walker.IsWaiting = MustWait();
            TryMeet();
            WaveToPlayer();
        }
        if (dodgeTimer.InProgress() || standTimer.InProgress())
            return;
        if (conversation is not null)
            Talk(conversation);
        else if (!rest.IsOver)
            rest.Update();
        else if (!Walker.CompareCommand(this, NavmeshWalkerState.RandomWalk))
            ChooseNext();
    }

    protected override void OnDisabled()
    {
        StopPastime();
        base.OnDisabled();
    }

    public void Settle(RestingPlace place)
    {
        StopPastime();
        Walker.Stop();
        rest.Settle(place);
    }

    internal bool IsTalkingIn(Conversation conversation) => IsActiveAndEnabled && this.conversation == conversation;

    void StopPastime()
    {
        rest.End();
        conversation = null;
        Walker.Steps = Vector3.Zero;
        standTimer.Stop();
        dodgeTimer.Stop();
        Walker.IsWaiting = false;
    }

    void ChooseNext()
    {
        var luck = IsInRoad ? 1 : Chance.Value;
        if (luck < lookChance)
            LookAround();
        else if (!hasRested && luck < lookChance + restChance
            && (restingPlaces.OrNull()?.FindFree(ComponentsRoot.Position, RestDistance)).OrNull() is { } place)
        {
            hasRested = true;
            rest.Begin(place);
        }
        else
        {
            hasRested = false;
            Walker.GoRandom(this, Chance.Value < jogChance ? NavmeshWalkerSpeed.Run : NavmeshWalkerSpeed.Walk);
        }
    }

    void LookAround()
    {
        Walker.Stop();
        var isPuzzled = Chance.OneIn(4);
        standTimer.Run(isPuzzled ? 4 : 6);
        animator.OrNull()?.Animator.CrossFadeSeconds(isPuzzled ? wonder : lookAround, 0.4f);
    }

    /// <summary>About to step off the kerb, and a car is coming.</summary>
    bool MustWait()
    {
        if (!vehicles.Exists() || !IsStrolling || Walker.Course == Vector3.Zero)
            return false;
        var (here, step) = (ComponentsRoot.Position, ComponentsRoot.Position + Maths.SafeNormalize(Walker.Course) * NextStep);
        return NavigationMesh.SamplePosition(step, 0.5f, out var ground) && ground.Position.Y < here.Y - Kerb
            && vehicles.IsAnyComing(step + Maths.SafeNormalize(Walker.Course) * 2, CarAhead);
    }

    /// <summary>The player's car, on the pavement or wherever it should not be.</summary>
    bool JumpsAside()
    {
        if ((player.PlayerMonitor.OrNull()?.GetVehicle().OrNull()?.Find<Body>()).OrNull() is not { } car || car.Velocity.Length() < 4)
            return false;
        var way = Maths.Flat(ComponentsRoot.Position - car.Transform.Position);
        var course = Maths.SafeNormalize(Maths.Flat(car.Velocity));
        var (ahead, aside) = (Vector3.Dot(way, course), Vector3.Dot(way, Vector3.Cross(Vector3.UnitY, course)));
        if (ahead < 0 || ahead > car.Velocity.Length() * CarUponMe + 3 || MathF.Abs(aside) > 2.2f)
            return false;
        StopPastime();
        dodgeTimer.Run(1.5f);
        Walker.GoToPosition(this, ComponentsRoot.Position + Vector3.Cross(Vector3.UnitY, course) * (aside < 0 ? -JumpAside : JumpAside),
            NavmeshWalkerSpeed.RunFast);
        return true;
    }

    void TryMeet()
    {
        if (!talkTimer.Done() || !IsStrolling || IsInRoad)
            return;
        talkTimer.Run(Chance.Range(1f, 4));
        var count = PhysicsQuery.OverlapSphere(ComponentsRoot.Position, MeetDistance, near, peopleMask, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (near[i].Object != ComponentsRoot.Object && near[i].FindBelow<PastimeAIModule>().OrNull() is { IsStrolling: true, IsInRoad: false } other)
            {
                conversation = other.conversation = new(this, other);
                Walker.Stop();
                other.Walker.Stop();
                return;
            }
    }

    void Talk(Conversation talkTogether)
    {
        if (talkTogether.IsOver)
        {
            conversation = null;
            talkTimer.Run(TalkPause);
            return;
        }
        var other = talkTogether.PartnerOf(this).ComponentsRoot;
        var way = Maths.Flat(other.Position - ComponentsRoot.Position);
        if (talkTogether.IsFirst(this) && way.Length() > Conversation.Distance * 1.5f)
        {
            if (Walker.State == NavmeshWalkerState.Stay)
                Walker.GoToPosition(this, other.Position - Vector3.Normalize(way) * Conversation.Distance, NavmeshWalkerSpeed.Walk);
            return;
        }
        Walker.Stop();
        if (!FacesTo(way) || !animator.Exists() || !animator.GroundedState.Running || animator.Animator.IsInTransition())
            return;
        animator.Animator.CrossFadeSeconds(talkTogether.HasGreeted(this) ? talkTogether.IsSpeaking(this) ? talk : listen : greet, 0.35f);
    }

    /// <summary>The hero is famous.</summary>
    void WaveToPlayer()
    {
        if (waveTimer.InProgress() || !IsStrolling || IsInRoad || !player.Transform.Exists())
            return;
        var way = Maths.Flat(player.Transform.Position - ComponentsRoot.Position);
        if (way.Length() is < NearestWave or > FarthestWave || Maths.Angle(ComponentsRoot.Forward, way) > 50)
            return;
        waveTimer.Run(WavePause);
        if (!Chance.OneIn(OneWavesIn) || !animator.Exists())
            return;
        Walker.Stop();
        standTimer.Run(2.6f);
        animator.Animator.CrossFadeSeconds(wave, 0.3f);
    }

    /// <summary>With small steps, not like a top.</summary>
    bool FacesTo(Vector3 way)
    {
        var isThere = way == Vector3.Zero || Maths.Angle(ComponentsRoot.Forward, way) < 4;
        Walker.Steps = isThere ? Vector3.Zero : way * 0.01f;
        if (!isThere)
            ComponentsRoot.Rotation = Maths.RotateTowards(ComponentsRoot.Rotation, Maths.LookRotation(way), TurnSpeed * Time.Delta);
        return isThere;
    }
}
