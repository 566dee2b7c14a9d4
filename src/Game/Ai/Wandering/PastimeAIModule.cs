namespace App.AI;

/// <summary>
/// Has time: strolls, looks around, sits down where there is a bench, meets people, waits at the kerb for cars, jumps aside when the
/// player drives along the pavement, and runs from him if he has just done something wicked.
/// </summary>
public sealed class PastimeAIModule : FreeWalkAIModule, IResetable
{
    /// <summary>Chances, after each way, of a look around and of a rest, and that the next way is run for the fun of it.</summary>
    public float lookChance = 0.3f, restChance = 0.45f, jogChance;

    /// <summary>What he carries from the beginning of each life until he is frightened.</summary>
    public Held? luggage;

    /// <summary>What he does before a hero who stands about; nothing for those who aren't curious.</summary>
    public Occupation? admiration;

    public bool wearsSkirts;

    /// <summary>Metres to a bench that is worth the way.</summary>
    const float RestDistance = 30;

    /// <summary>Seconds between two looks at the surroundings.</summary>
    const float LookInterval = 0.3f;

    /// <summary>Seconds until a car is here, for which one waits, and before which one jumps.</summary>
    const float CarAhead = 2.5f, CarUponMe = 1.2f;

    /// <summary>Metres of the next step, and what a kerb is high.</summary>
    const float NextStep = 1.3f, Kerb = 0.07f;

    /// <summary>Metres that one jumps aside, and seconds until one goes on with what one did.</summary>
    const float JumpAside = 4, JumpPause = 1.5f;

    /// <summary>Seconds in which a gesture begins, and one that nobody sees coming.</summary>
    const float Change = 0.35f, Sudden = 0.12f;

    /// <summary>Metres to a hero who has broken the law, who fights and who shoots, from which people run.</summary>
    const float TooClose = 5, FightDistance = 9, Earshot = 18;

    /// <summary>Seconds that a shot rings in one's ears, metres that they run, and for how many seconds.</summary>
    const float Ringing = 1.5f, SafeDistance = 12, Fright = 3;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 130;

    /// <summary>Metres from the pavement to the first floor.</summary>
    const float Storey = 2.5f;

    static readonly NameHash lookAround = "Base Layer.WaitMachine.LookAround", wonder = "Base Layer.WaitMachine.Wonder";

    readonly DurationTimer lookTimer = new(), standTimer = new(), dodgeTimer = new();
    PlayerModel player = null!;
    AITransitions? temper;
    VehiclesManager? vehicles;
    CrimeManager? law;
    RestingPlaces? restingPlaces;
    PlayerAnimatorHandler? animator;
    Resting rest = null!;
    bool hasRested, isNewLife = true, wantsAway;

    /// <summary>What he has gone to see.</summary>
    public Transform? Sight => rest.Sight;

    /// <summary>Belongs to a place and stays there, unless he is frightened away.</summary>
    public bool IsSettled => rest.IsSettled;

    /// <summary>Dressed for sport, too.</summary>
    public bool IsAthletic => jogChance > 0;

    internal Meetings Meetings { get; private set; } = null!;

    internal NavmeshWalker Legs => Walker;

    internal Hands Bag { get; private set; } = null!;

    static bool HearsShots => Time.Now - AIScanner.LastNoiseTime < Ringing;

    bool IsTimid => temper.OrNull() is { temperament: AITemperament.Fearful };

    /// <summary>On the way, with nothing in mind.</summary>
    internal bool IsStrolling =>
        IsActiveAndEnabled && rest.IsOver && Meetings.IsOver && !standTimer.InProgress() && !dodgeTimer.InProgress();

    /// <summary>Below the kerb nobody stays longer than he has to, where there is traffic.</summary>
    internal bool IsInRoad => IsRoad(ComponentsRoot.Position);

    internal bool IsHotTempered => temper.OrNull()?.temperament == AITemperament.Brave;

    internal bool IsGangster => temper.OrNull()?.AggressionTracker.Ganster == true;

    /// <summary>Stands or walks, and no gesture is under way.</summary>
    internal bool IsFreeToMove => animator.Exists() && animator.GroundedState.Running && !animator.Animator.IsInTransition();

    protected override void OnCreated()
    {
        base.OnCreated();
        player = ServiceLocator.GetPlayerModel();
        temper = Find<AITransitions>();
        vehicles = ServiceLocator.Get<VehiclesManager>();
        law = ServiceLocator.Get<CrimeManager>();
        restingPlaces = ServiceLocator.Get<RestingPlaces>();
        animator = ComponentsRoot.Find<PlayerAnimatorHandler>();
        (rest, Meetings, Bag) = (new(this, Walker), new(this), new(this));
        if (ServiceLocator.Get<SmartPooler>().OrNull() is not { } pooler)
            return;
        // The one of his last life may still lie in the street.
        for (var i = 0; i < 2 && luggage.Exists(); i++)
            pooler.AddSpare(luggage.Object);
        foreach (var thing in admiration?.things ?? [])
            pooler.AddSpare(thing.Object);
    }

    protected override void OnEnabled()
    {
        lookTimer.Run(Chance.Range(0, LookInterval));
        Meetings.Begin();
        if (isNewLife && luggage.Exists())
            Bag.Take(luggage);
        wantsAway = !isNewLife;
        isNewLife = false;
    }

    protected override void OnFrame()
    {
        // A passenger who wants out still rides along until the car stands.
        if (rest.IsOver && ComponentsRoot.Parent.OrNull()?.FindAbove<VehicleComponents>().Exists() == true)
            return;
        if (lookTimer.Done())
        {
            lookTimer.Run(LookInterval);
            if (JumpsAside() || ShunsDanger())
                return;
            Walker.IsWaiting = MustWait();
            if (IsStrolling && !IsInRoad)
                Meetings.Look();
        }
        if (dodgeTimer.InProgress() || standTimer.InProgress())
            return;
        if (!Meetings.IsOver)
            Meetings.Play();
        else if (!rest.IsOver)
            rest.Update();
        else if (!Walker.CompareCommand(this, NavmeshWalkerState.RandomWalk))
            ChooseNext();
    }

    protected override void OnDisabled()
    {
        StopPastime();
        Bag.Empty(isFrightened: true);
        base.OnDisabled();
    }

    public void ResetStates() => (isNewLife, hasRested) = (true, false);

    public void Settle(RestingPlace place)
    {
        StopPastime();
        Walker.Stop();
        rest.Settle(place);
    }

    internal bool IsRoad(Vector3 place) => vehicles.Exists() && place.Y < Kerb;

    internal bool IsIn(Encounter encounter) => IsActiveAndEnabled && Meetings.IsIn(encounter);

    /// <summary>Nobody waves to a roof, to a dead man, or to somebody whom the police want.</summary>
    /// <param name="sight">Degrees to either side.</param>
    internal bool SeesHero(float distance, float sight, out Vector3 way)
    {
        way = default;
        if (!player.Transform.Exists() || !player.IsUp || law.OrNull() is { starCount: > 0 })
            return false;
        way = player.Transform.Position - ComponentsRoot.Position;
        var isOnThisFloor = MathF.Abs(way.Y) < Storey;
        way = Maths.Flat(way);
        return isOnThisFloor && way.Length() <= distance && Maths.Angle(ComponentsRoot.Forward, way) <= sight;
    }

    internal void Gesture(NameHash movement, bool atOnce = false)
    {
        if (IsFreeToMove || atOnce)
            animator.OrNull()?.Animator.CrossFadeSeconds(movement, atOnce ? Sudden : Change);
    }

    internal void StandAndShow(NameHash movement, float seconds)
    {
        Walker.Stop();
        standTimer.Run(seconds);
        animator.OrNull()?.Animator.CrossFadeSeconds(movement, Change);
    }

    internal void Yell() => Find<AudioSource>().OrNull()?.PlayOneShot(temper.OrNull()?.yellClips?.GetRandomClip());

    /// <summary>Unhurt.</summary>
    internal void Fall(Vector3 velocity)
    {
        if (ComponentsRoot.Find<RagdollHelper>().OrNull() is not { } body)
            return;
        body.Ragdolled = true;
        body.SetRagdollVelocity(velocity);
    }

    /// <summary>Stopping a thief is no crime.</summary>
    internal void BecomeFairGame() => temper.OrNull()?.AggressionTracker.IgnoreCrimeReporting = true;

    /// <summary>With small steps, not like a top.</summary>
    internal bool FacesTo(Vector3 way)
    {
        var isThere = way == Vector3.Zero || Maths.Angle(ComponentsRoot.Forward, way) < 4;
        Walker.Steps = isThere ? Vector3.Zero : way * 0.01f;
        if (!isThere)
            ComponentsRoot.Rotation = Maths.RotateTowards(ComponentsRoot.Rotation, Maths.LookRotation(way), TurnSpeed * Time.Delta);
        return isThere;
    }

    void StopPastime()
    {
        rest.End();
        Meetings.End(isFrightened: true);
        Walker.Steps = Vector3.Zero;
        standTimer.Stop();
        dodgeTimer.Stop();
        Walker.IsWaiting = false;
    }

    void ChooseNext()
    {
        // Whatever he was torn out of his leisure for, he doesn't hang about there.
        var luck = IsInRoad || wantsAway ? 1 : Chance.Value;
        wantsAway = false;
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
        if (Chance.OneIn(4))
            StandAndShow(wonder, 4);
        else
            StandAndShow(lookAround, 6);
    }

    /// <summary>About to step off the kerb or, in the road, before a car that is coming.</summary>
    bool MustWait()
    {
        if (!vehicles.Exists() || !Meetings.IsOver || dodgeTimer.InProgress() || Walker.State == NavmeshWalkerState.Stay)
            return false;
        var (here, course) = (ComponentsRoot.Position, Maths.SafeNormalize(Walker.Course));
        var step = here + course * NextStep;
        return vehicles.LeadsBeforeCar(here, step, CarAhead) || IsStrolling
            && NavigationMesh.SamplePosition(step, 0.5f, out var ground) && ground.Position.Y < here.Y - Kerb
            && vehicles.IsAnyComing(step + course * 2, CarAhead);
    }

    /// <summary>The player's car, on the pavement or wherever it should not be.</summary>
    bool JumpsAside()
    {
        // Slower than this it frightens nobody; nor does one that passes so far before or beside him.
        const float harmless = 4, before = 3, beside = 2.2f;
        if ((player.PlayerMonitor.OrNull()?.GetVehicle().OrNull()?.Find<Body>()).OrNull() is not { } car
            || car.Velocity.Length() < harmless)
            return false;
        var way = Maths.Flat(ComponentsRoot.Position - car.Transform.Position);
        var course = Maths.SafeNormalize(Maths.Flat(car.Velocity));
        var (ahead, aside) = (Vector3.Dot(way, course), Vector3.Dot(way, Vector3.Cross(Vector3.UnitY, course)));
        if (ahead < 0 || ahead > car.Velocity.Length() * CarUponMe + before || MathF.Abs(aside) > beside)
            return false;
        StopPastime();
        dodgeTimer.Run(JumpPause);
        Walker.GoToPosition(this, ComponentsRoot.Position + Vector3.Cross(Vector3.UnitY, course) * (aside < 0 ? -JumpAside : JumpAside),
            NavmeshWalkerSpeed.RunFast);
        return true;
    }

    /// <summary>Whoever strikes people or shoots has the pavement to himself, and so has a tank.</summary>
    bool ShunsDanger()
    {
        if (dodgeTimer.InProgress() || FindDanger() is not { } danger)
            return false;
        StopPastime();
        Yell();
        dodgeTimer.Run(Fright);
        Walker.GoToPosition(this, ComponentsRoot.Position
            + Maths.SafeNormalize(Maths.Flat(ComponentsRoot.Position - danger)) * SafeDistance, NavmeshWalkerSpeed.RunFast);
        return true;
    }

    Vector3? FindDanger()
    {
        if (!IsTimid && !IsHotTempered)
            return null;
        var isArmed = !IsTimid && temper!.IsArmed;
        if (Scares.Near(ComponentsRoot.Position, Earshot, Ringing, isArmed) is { } scare)
            return scare;
        return player.Transform.Exists() && Vector3.Distance(ComponentsRoot.Position, player.Transform.Position) < DistanceToOutlaw(isArmed)
            ? player.Transform.Position : null;
    }

    float DistanceToOutlaw(bool isArmed)
    {
        var vehicle = player.PlayerMonitor.OrNull()?.GetVehicle();
        if (HearsShots && !isArmed || vehicle.OrNull() is { type: VehicleType.Tank or VehicleType.Mech })
            return Earshot;
        if (!IsTimid || vehicle.Exists() || !law.Exists() || law.criminalityValue == 0)
            return 0;
        return player.FightController.OrNull()?.Running() == true ? FightDistance : TooClose;
    }
}
