namespace App.Spawn;

/// <summary>
/// Keeps people on the pavements around the player: some walk, some ride. They come from the pools and go back there.
/// </summary>
public sealed class HumanSpawner : Component, IFirstFilling
{
    public int maxHumanCount = 10;

    /// <summary>Metres around the player.</summary>
    public int maxDistance;

    /// <summary>Seconds.</summary>
    const float CheckInterval = 0.4f, HumanCountInterval = 2.3f;

    const int MaxSamplingCount = 8;

    /// <summary>Share of the radius that stays free around the player, and metres around each person and vehicle.</summary>
    const float NearestShare = 0.7f, Elbowroom = 10;

    /// <summary>
    /// Metres that have to be free around somebody who comes back to where he was: less than he fills, for he may have walked shoulder to
    /// shoulder with others, or past a parked car.
    /// </summary>
    const float StandingRoom = 0.2f;

    /// <summary>Places looked at for one that the player has before him.</summary>
    const int PlacesCompared = 3;

    /// <summary>How much wider the streets fill for a fast player.</summary>
    const float FastShare = 0.4f;

    /// <summary>Against the radius: how far from the player a rider has left, and somebody may come back who has just left.</summary>
    const float RidersLeaveAt = 2, ReturnsAt = 1.5f;

    /// <summary>Percent who are police; and who ride, for each thing that one can ride on the pavement.</summary>
    const float PoliceChance = 17;
    const int RiderChance = 17;

    /// <summary>How many people, and how far around, by graphics quality.</summary>
    static readonly (int Count, int Distance)[] caps = [(4, 25), (7, 40), (10, 50), (15, 60)];

    static readonly int crowdMask = Layers.Mask(Layers.Impact, Layers.Enemy);

    readonly DurationTimer checkTimer = new(), humanCountTimer = new();
    readonly List<Resetor> humans = new(256);
    readonly Collider[] near = new Collider[8];
    EnemyPooler? enemyPooler;
    VehiclePool? vehicles;
    Transform? player;
    Journey? journey;
    PassersBy? passersBy;
    Predicate<Vector3> isFit = null!;
    int firstTries;
    bool initialized, isUnseen;

    /// <summary>How often he tries to find somebody a place when the player opens his eyes.</summary>
    int TriesAtFirst => maxHumanCount * 2;

    /// <summary>People are there for whoever opens his eyes.</summary>
    public bool IsFilled => firstTries == 0 || passersBy is null || !Enabled;

    protected override void OnCreated()
    {
        isFit = IsFitForReturn;
        Init();
        ServiceLocator.SubscribeMessage(MessageID.Game.QuealitySettingsChanged, this, (_, quality) => Follow(quality as int? ?? 0));
        // Fire and beams leave only bones: he is back in his pool before anybody counts him.
        ServiceLocator.SubscribeMessage(MessageID.Agent.Died, this, (sender, _) => passersBy?.Forget(sender as Health));
    }

    protected override void OnFirstFrame()
    {
        vehicles = ServiceLocator.Get<VehiclePool>();
        checkTimer.FakeDone(CheckInterval);
        humanCountTimer.Run(HumanCountInterval);
        firstTries = TriesAtFirst;
        journey = ServiceLocator.Get<Journey>();
        if (journey.Exists())
            journey.OnArrived += Arrive;
    }

    protected override void OnFrame()
    {
        if (passersBy is null)
            return;
        // Whoever opens his eyes in the city finds people there already.
        if (firstTries > 0)
        {
            TrySpawn(isUnseen: true);
            firstTries--;
        }
        else if (checkTimer.Done())
        {
            checkTimer.Run(CheckInterval);
            TrySpawn(isUnseen: false);
        }
        if (humanCountTimer.Done())
        {
            humanCountTimer.Run(HumanCountInterval);
            passersBy.Thin(maxHumanCount);
        }
    }

    /// <summary>Finds its services, and sets the player down where he was last saved.</summary>
    public void Init()
    {
        if (initialized)
            return;
        initialized = true;
        player = ServiceLocator.GetGameObject(Tags.Player, showError: true).OrNull()?.Transform;
        enemyPooler = ServiceLocator.Get<EnemyPooler>(showError: true);
        passersBy = enemyPooler.Exists() ? new(enemyPooler) : null;
        if (ServiceLocator.Get<SaveEntities>(showError: true).OrNull() is not { } saves)
            return;
        Follow(saves.SettingsSave.graphicQuality);
        if (player.Exists() && saves.PlayerSave.spawnPosition != Vector3.Zero)
            player.Position = saves.PlayerSave.spawnPosition;
    }

    /// <summary>Places a person; null when there is none left. By force, somebody who is out already is taken.</summary>
    /// <param name="selectHumanTospawn">Picks one of those who are out, nearest to the player first; else the farthest.</param>
    public Resetor? Spawn(EnemyType type, Vector3 position, bool isWalking, bool force,
        Func<List<Resetor>, Resetor?>? selectHumanTospawn = null)
    {
        var human = Place(type, position, rides: null);
        if (!human.Exists() && force)
            human = Reuse(type, position, selectHumanTospawn);
        if (!human.Exists())
            return null;
        SetWalking(human, isWalking);
        human.Object.Active = true;
        return human;
    }

    /// <summary>This very one; null when he is out already, or the last one who could drive.</summary>
    public Resetor? Spawn(Resetor? wanted, Vector3 position)
    {
        if (!wanted.Exists() || !TryGetEnemyType(wanted, out var type) || !enemyPooler!.HasEnemy(type, includeReserved: false)
            || !enemyPooler.GetPooler(type)!.Take(wanted))
            return null;
        wanted.ResetStates();
        PutDown(wanted, position);
        SetWalking(wanted, true);
        return wanted;
    }

    /// <summary>Somebody who is out already: whatever he does, he is somewhere else at once.</summary>
    public void CallAway(Resetor human, Vector3 position)
    {
        Mounts.Strip(human, enemyPooler);
        human.ResetStates();
        PutDown(human, position);
        SetWalking(human, true);
    }

    public void Despawn(SceneObject? human, bool despawnRelatedVehicle) =>
        Despawn(human.OrNull()?.Find<Resetor>(), despawnRelatedVehicle);

    public void Despawn(Resetor? human, bool despawnRelatedVehicle)
    {
        if (!human.Exists())
            return;
        if (despawnRelatedVehicle)
            Mounts.Strip(human, enemyPooler);
        enemyPooler.OrNull()?.Push(human);
    }

    /// <summary>Free ground near the origin, or near the player without one.</summary>
    /// <param name="layerMask">Kinds of ground.</param>
    public bool TryFindPosition(out Vector3 position, Transform? origin, int layerMask, float maxDistanceExtra,
        bool useMinimalDistance, bool skipCollisionTest)
    {
        Init();
        position = Vector3.Zero;
        var center = origin.OrNull() ?? player;
        if (!center.Exists())
            return false;
        var radius = maxDistance + maxDistanceExtra;
        for (var attempt = 0; attempt < MaxSamplingCount; attempt++)
        {
            var candidate = center.Position + Chance.InsideSphere() * radius;
            if (!NavigationMesh.SamplePosition(candidate, radius, layerMask, out var hit)
                || useMinimalDistance && Vector3.Distance(hit.Position, center.Position) < radius * NearestShare
                || !skipCollisionTest && IsCrowded(hit.Position, Elbowroom))
                continue;
            position = hit.Position;
            return true;
        }
        return false;
    }

    public bool TryGetEnemyType(Resetor human, out EnemyType type)
    {
        type = default;
        return enemyPooler.Exists() && enemyPooler.TryGetHumanType(human, out type);
    }

    /// <summary>By a quest, which would wait for him in vain.</summary>
    public static bool IsNeeded(Resetor human) =>
        human.FindBelow<AITransitions>(includeInactive: true).OrNull()?.Blackboard.AssignedObjective.Exists() == true;

    /// <summary>On his feet, there.</summary>
    public static void PutDown(Resetor human, Vector3 position)
    {
        human.Transform.SetPose(position, Quaternion.Identity);
        if (!human.TryFind(out NavigationAgent? agent))
            return;
        agent.Enabled = true;
        agent.Warp(position);
    }

    void Follow(int quality)
    {
        if (quality >= 0 && quality < caps.Length)
            (maxHumanCount, maxDistance) = caps[quality];
    }

    static void SetWalking(Resetor human, bool isWalking)
    {
        if (human.FindBelow<FreeWalkAIModule>(includeInactive: true).OrNull() is { } freeWalk)
            freeWalk.Enabled = isWalking;
    }

    /// <summary>The player is somewhere else now, and finds people there as well.</summary>
    void Arrive()
    {
        if (!IsActiveAndEnabled || passersBy is null)
            return;
        passersBy.LeaveBehind(maxDistance);
        for (var i = 0; i < TriesAtFirst; i++)
            TrySpawn(isUnseen: true);
    }

    /// <param name="isUnseen">The player sees nothing yet.</param>
    void TrySpawn(bool isUnseen)
    {
        this.isUnseen = isUnseen;
        // Since the last count somebody may have got out of a car or up from a bench.
        if (passersBy!.Count < maxHumanCount)
            passersBy.Recount();
        var isHelp = passersBy.LackOfficers;
        if (isHelp && passersBy.Count >= maxHumanCount)
            passersBy.Thin(maxHumanCount - 1);
        if (!isHelp && passersBy.Count < maxHumanCount && passersBy.Recall(isFit, out var lastPlace).OrNull() is { } passerBy
            && Spawn(passerBy, lastPlace).Exists())
        {
            passersBy.Recount();
            return;
        }
        var type = isHelp || Chance.Range(0f, 100) < PoliceChance ? EnemyType.Police : EnemyType.Civil;
        if (passersBy.Count >= maxHumanCount || !enemyPooler!.HasEnemy(type, includeReserved: false)
            || !TryFindPlace(out var position))
            return;
        Place(type, position, isHelp ? null : DrawRide());
        passersBy.Recount();
    }

    static VehicleCategory? DrawRide() => Chance.Range(0, 100) switch
    {
        < RiderChance => VehicleCategory.Bicycle,
        < RiderChance * 2 => VehicleCategory.Gyroboard,
        < RiderChance * 3 => VehicleCategory.Skateboard,
        _ => null,
    };

    /// <summary>Ahead of the player if possible, but not where he would see somebody appear.</summary>
    bool TryFindPlace(out Vector3 place)
    {
        (place, var isFound) = (default, false);
        var extra = journey.OrNull() is { IsFast: true } ? maxDistance * FastShare : 0;
        for (var i = 0; i < PlacesCompared && !(isFound && PlayerView.IsAhead(place)); i++)
            if (TryFindPosition(out var position, null, 1 << NavigationAreas.Walkable, extra,
                    useMinimalDistance: true, skipCollisionTest: false)
                && (isUnseen || PlayerView.Overlooks(position)))
                (place, isFound) = (position, true);
        return isFound;
    }

    /// <summary>The player comes back to somebody, and doesn't see him yet.</summary>
    bool IsFitForReturn(Vector3 place) => player.Exists() && Vector3.Distance(place, player.Position) is var away
        && away < maxDistance * ReturnsAt && away > (isUnseen ? Elbowroom : maxDistance * NearestShare)
        && (isUnseen || PlayerView.Overlooks(place)) && !IsCrowded(place, StandingRoom);

    bool IsCrowded(Vector3 position, float room)
    {
        var count = PhysicsQuery.OverlapSphere(position, room, near, crowdMask, Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (near[i].Object.Tag is Tags.Enemy or Tags.Vehicle || IsRidden(near[i]))
                return true;
        return false;
    }

    /// <summary>Riders can only be felt by what they ride.</summary>
    static bool IsRidden(Collider thing) => thing.TryFindAbove(out VehicleComponents? vehicle) && vehicle.Driver.Exists();

    Resetor? Place(EnemyType type, Vector3 position, VehicleCategory? rides)
    {
        if ((enemyPooler.OrNull()?.Pop(type)).OrNull() is not { } human)
            return null;
        PutDown(human, position);
        if (rides is { } category && (vehicles.OrNull()?.Draw(category)).OrNull() is { } template)
            Mounts.GetOn(human, vehicles!.Take(template, position, Quaternion.Identity), maxDistance * RidersLeaveAt);
        else
            SetWalking(human, true);
        return human;
    }

    /// <summary>Takes somebody whom no quest needs, and whose leaving nobody sees, if there is one.</summary>
    Resetor? Reuse(EnemyType type, Vector3 position, Func<List<Resetor>, Resetor?>? select)
    {
        humans.Clear();
        enemyPooler.OrNull()?.GetPooler(type).OrNull()?.GetSpawned(humans, includeHumansInOtherObjects: true);
        humans.RemoveAll(static human => IsNeeded(human));
        if (humans.Count == 0)
            return null;
        if (humans.Exists(IsOverlooked))
            humans.RemoveAll(static human => !IsOverlooked(human));
        var center = player.Exists() ? player.Position : position;
        humans.Sort((a, b) => Vector3.Distance(a.Transform.Position, center).CompareTo(Vector3.Distance(b.Transform.Position, center)));
        var chosen = select is null ? humans[^1] : select(humans);
        if (chosen.Exists())
            CallAway(chosen, position);
        return chosen;

        static bool IsOverlooked(Resetor human) => PlayerView.Overlooks(human.Object.Whereabouts);
    }
}
