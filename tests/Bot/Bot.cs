using Content.City.Plan;

namespace Bots;

/// <summary>
/// Somebody who plays the city with mouse and keys: one pastime after the other, each once before any comes again. A seed
/// decides on all that he does.
/// </summary>
public sealed class Bot
{
    /// <summary>Metres that count as getting somewhere.</summary>
    public const float Somewhere = 1.5f;

    const float DegreesPerPixel = 0.16f, FarthestTurn = 8;

    /// <summary>Seconds of walking on without getting anywhere, after which he tries every way out.</summary>
    const float Patience = 12;

    static readonly Vector3 home = CityLayout.Place(PlaceKind.HeroStart).Position + Vector3.UnitY;

    static readonly Key[] wheel = [Key.W, Key.A, Key.S, Key.D];

    readonly ScriptedInput hands = new();
    readonly HashSet<Key> held = [], wanted = [];
    readonly Queue<Pastime> plans = new();
    readonly Func<Pastime[]> pastimes;
    readonly List<SceneObject> found = new(128);
    readonly Findings complaints = new();
    Pastime pastime;
    int frame, begin, nextLook;
    bool wasDead, wasArrested, isOnErrand;
    Vector3 here;
    int vainFrames;

    /// <param name="pastimes">All that he ever does; else a bit of everything.</param>
    public Bot(int seed, Func<Pastime[]>? pastimes = null)
    {
        Random = new(seed);
        this.pastimes = pastimes ?? Everything;
        Input.Source = hands;
        pastime = Plan();
    }

    public Random Random { get; }

    /// <summary>
    /// Seconds for which he goes on holding what he holds at a wheel, until he looks again whether that was right. Newcomers take a while.
    /// </summary>
    public float Slowness { get; init; }

    /// <summary>All that he was seen doing.</summary>
    public CharacterMode Done { get; private set; }

    public int Deaths { get; private set; }

    public int Arrests { get; private set; }

    /// <summary>Deaths and arrests after which he was up again.</summary>
    public int Returns { get; private set; }

    public string Doing => pastime.GetType().Name;

    public PlayerModel Hero => ServiceLocator.GetPlayerModel();

    public Vector3 Position => Hero.Transform!.Position;

    public CharacterMode Mode => Hero.CharacterModesHandler!.GetRunningMode();

    public bool IsDead => Hero.Health!.Dead();

    /// <summary>E would open a door that leads out of the city.</summary>
    public bool IsAtDoor =>
        Hero.PlayerMonitor!.InteractiveObjectSensor.InteractiveObject.Exists() && !Hero.PlayerMonitor!.PrefersVehicle;

    public bool IsRiding => Hero.CharacterModesHandler!.IsRunningAnyVehicleDrivers();

    /// <summary>Somebody has him in a grip, or has just thrown him.</summary>
    bool IsHeld => Hero.HeroObject!.Find<Animator>()!.GetState().Path.EndsWith("Victim");

    /// <summary>
    /// On the way from one scene to the next, or in one without a hero who can be steered. Nobody must ask for the hero meanwhile.
    /// </summary>
    public bool IsAway => LoadingScreen.Instance.OrNull()?.IsShown == true
        || !(World.FindByTag(Tags.Player).OrNull()?.Find<CharacterModesHandler>()).Exists();

    /// <summary>Of the pastime, in seconds. Counted in frames, for the game's own clock rests while a screen is open.</summary>
    public float Elapsed => (frame - begin) * Time.PhysicsStep;

    /// <summary>What he could not do and everybody should be able to.</summary>
    public IEnumerable<string> Complaints => complaints.All;

    public void Complain(string about) => complaints.Add("the player", $"{about} after {Time.Now:0.0} s ({Doing})");

    /// <summary>Moves his hands for the next frame.</summary>
    public void Play()
    {
        frame++;
        HasTravelled = false;
        wanted.Clear();
        if (!IsAway)
            Observe();
        isOnErrand &= !pastime.IsOver(this);
        if (isOnErrand)
            pastime.Play(this);
        else if (!IsAway)
            Live();
        if (Slowness > 0 && !IsAway && IsRiding)
            HoldOn();
        foreach (var key in held)
            if (!wanted.Contains(key))
                hands.Release(key);
        foreach (var key in wanted)
            hands.Hold(key);
        held.Clear();
        held.UnionWith(wanted);
    }

    void HoldOn()
    {
        if (frame >= nextLook)
            nextLook = frame + (int)(Slowness / Time.PhysicsStep);
        else
            foreach (var key in wheel)
                if (held.Contains(key))
                    wanted.Add(key);
                else
                    wanted.Remove(key);
    }

    /// <summary>Passes the time of an errand with something else.</summary>
    public void PlayMeanwhile(Pastime other)
    {
        LeaveScreens();
        if (!IsAway && !IsDead)
            other.Play(this);
    }

    /// <summary>Presses a key once and lets it go.</summary>
    public void Tap(Key key) => hands.Tap(key);

    /// <summary>With the free cursor, somewhere on the screen.</summary>
    public void Click(Vector2 at)
    {
        hands.MoveMouse(at);
        Hold(Key.MouseLeft);
    }

    /// <summary>Keeps a key down during this frame.</summary>
    public void Hold(Key key) => wanted.Add(key);

    /// <summary>Presses a key again and again.</summary>
    public void Press(Key key, float every)
    {
        if (Elapsed % every < Time.PhysicsStep * 3)
            Hold(key);
    }

    /// <summary>Turns his eyes with the mouse, as fast as a hand does.</summary>
    /// <param name="pitch">Positive looks down.</param>
    public void Look(float yaw, float pitch = 10)
    {
        var eye = World.FindByTag(Tags.MainCamera)!.Transform.EulerAngles;
        var turn = new Vector2(Maths.DeltaAngle(eye.Y, yaw), Maths.DeltaAngle(pitch, eye.X)) * 0.3f;
        hands.MoveMouse(Input.MousePosition + Vector2.Clamp(turn, new(-FarthestTurn), new(FarthestTurn)) / DegreesPerPixel);
    }

    /// <summary>Has found every weapon that there is, with all that it fires.</summary>
    public void Arm()
    {
        var save = World.Find<SaveEntities>()!.PlayerSave;
        foreach (var weapon in SettingsManager.WeaponSettings.Items)
            if (save.GetGunSave(weapon.GunType) is { } gun)
                (gun.buyed, gun.ammo) = (true, Math.Max(gun.ammo, 50));
    }

    /// <summary>Has earned so much at least.</summary>
    public static void SaveUp(int cash)
    {
        var save = World.Find<SaveEntities>()!.PlayerSave;
        save.Earn(Math.Max(0, cash - save.score), autoSave: true);
    }

    /// <summary>Has learned powers by the dice, one for each key.</summary>
    public void Learn()
    {
        var powers = SettingsManager.SkillSettings.Items.Where(static skill => skill.isAbility).ToArray();
        Random.Shuffle(powers);
        for (var key = 0; key < AbilitySettings.MaxAbilities; key++)
            Hero.Agent!.AbilityManager!.SetAbility(powers[key].abilityID, key);
    }

    public void GoTo(Vector3 goal)
    {
        Look(YawTo(goal));
        Hold(Key.W);
    }

    /// <summary>In this frame, even if somebody in his grip pulls him back: the streets empty
    /// and fill as on no way of a player's.</summary>
    public bool HasTravelled { get; private set; }

    /// <summary>Is somewhere else at once, at rest.</summary>
    public void Travel(Vector3 goal)
    {
        HasTravelled = true;
        Hero.Rigidbody!.Velocity = Vector3.Zero;
        Hero.Transform!.Position = goal;
    }

    /// <summary>Takes off, rises to a height and goes on ahead from there.</summary>
    public void Fly(float height)
    {
        if (Mode != CharacterMode.Fly)
            Press(Key.F, every: 1);
        else if (Position.Y < height)
            Hold(Key.Space);
        if (Position.Y > height / 2)
            Hold(Key.W);
    }

    public float YawTo(Vector3 goal) => MathF.Atan2(goal.X - Position.X, goal.Z - Position.Z) * Maths.RadiansToDegrees;

    public float Away(SceneObject thing) => Vector3.Distance(thing.Transform.Position, Position);

    public void Fight(SceneObject? victim)
    {
        if (!victim.Exists())
        {
            Hold(Key.W);
            return;
        }
        GoTo(victim.Transform.Position);
        if (Away(victim) > 6)
            Hold(Key.LeftShift);
        if (Away(victim) < 2.5f)
            Press(Key.MouseLeft, every: 0.4f);
    }

    /// <summary>Those of a tag who are out on the streets.</summary>
    public SceneObject? Nearest(string tag, Func<SceneObject, bool> suits)
    {
        World.FindAllByTag(tag, found);
        SceneObject? nearest = null;
        foreach (var thing in found)
            if (suits(thing) && (!nearest.Exists() || Away(thing) < Away(nearest)))
                nearest = thing;
        return nearest;
    }

    /// <summary>By the dice.</summary>
    public SceneObject? Any(string tag, Func<SceneObject, bool> suits)
    {
        World.FindAllByTag(tag, found);
        found.RemoveAll(thing => !suits(thing));
        return found.Count > 0 ? found[Random.Next(found.Count)] : null;
    }

    /// <summary>By the dice, of those that a player can have.</summary>
    public VehicleSettingsItem AnyKind(Func<VehicleSettingsItem, bool> suits)
    {
        var kinds = Enum.GetValues<VehicleCategory>()
            .Where(static category => category is not (VehicleCategory.TankAI or VehicleCategory.MechAI or VehicleCategory.AirplaneAI))
            .SelectMany(static category => SettingsManager.VehicleSettings[category] ?? []).Where(suits).ToArray();
        return kinds[Random.Next(kinds.Length)];
    }

    /// <summary>One sits on it or stands on it.</summary>
    public static bool IsOpen(VehicleSettingsItem kind) =>
        kind.type is VehicleType.Bike or VehicleType.Bicycle or VehicleType.Gyroboard or VehicleType.Skateboard;

    /// <summary>It comes out of nowhere.</summary>
    public SceneObject Bring(VehicleSettingsItem kind, Vector3 place, float yaw)
    {
        var vehicle = World.Find<VehicleSpawner>()!.SpawnVehicle(
            place + Vector3.UnitY * 0.3f, World.Find<PrefabsManager>()!.GetVehicle(kind))!;
        vehicle.Transform.Rotation = Maths.Euler(0, yaw);
        Travel(Position);
        return vehicle;
    }

    /// <summary>Sits in it at once.</summary>
    public void Mount(SceneObject vehicle)
    {
        var hub = vehicle.Find<VehicleComponents>()!;
        VehicleDrivers.Of(Hero.Transform!, hub.type)!.RunDirectlySitting(hub);
    }

    /// <summary>On his feet, and not in a car.</summary>
    public SceneObject? NearestPerson() => Nearest(Tags.Enemy, static person =>
        !person.Parent.Exists() && person.TryFind(out Health? health) && !health.Dead());

    void Live()
    {
        LeaveScreens();
        var gaveUp = Elapsed > pastime.Longest;
        if (gaveUp && pastime is LastResort && !IsDead)
        {
            Complain($"stuck at {Position:0.0}, {Mode}, riding: {IsRiding}, {Hero.HeroObject!.Find<Animator>()!.GetState().Path}");
            Travel(home);
        }
        if (IsDead)
        {
            // A short one, which is over by the time he is back. Another ruin would begin only then.
            if (pastime is not (Ruin or Stroll))
                Begin(new Stroll());
            return;
        }
        if (pastime.IsOver(this) || gaveUp)
        {
            // Whoever holds him would take him along, even into a wall, if he were set down elsewhere now.
            if (!IsHeld)
                Begin(Plan());
        }
        else if (vainFrames * Time.PhysicsStep > Patience && pastime is not LastResort)
            Begin(new LastResort());
        Act();
    }

    void Begin(Pastime next) => (pastime, begin, vainFrames) = (next, frame, 0);

    /// <summary>He stands before a counter, and the city goes on meanwhile.</summary>
    public static bool IsInShop => World.Find<ViewsManager>().OrNull()?.GetActiveView().OrNull()?.GetViewType()
        is PanelType.GunShop or PanelType.SkateShop or PanelType.LootShop or PanelType.ClothesShop;

    /// <summary>The picture shows what there is to choose from, and he stands aside.</summary>
    public static bool IsChoosing => IsInShop || World.Find<ViewsManager>().OrNull()?.GetActiveView().OrNull()?.GetViewType()
        is PanelType.AirTracksSelection or PanelType.HairDressingShop;

    /// <summary>Some key has opened a screen: out again.</summary>
    public void LeaveScreens()
    {
        if ((InputUtils.GetIsGamePaused() || IsInShop) && frame % 20 == 0)
            hands.Tap(Key.Escape);
    }

    void Act()
    {
        if (Mode == CharacterMode.Swim && pastime is not (Swim or LastResort))
            GoTo(Position + Vector3.UnitZ);
        else if (IsRiding && !pastime.IsOnWheels)
        {
            // A car brakes, and a helicopter has to land.
            Hold(Mode == CharacterMode.Helicopter ? Key.C : Key.Space);
            Press(Key.E, every: 2);
        }
        else
        {
            isOnErrand = pastime.IsErrand;
            pastime.Play(this);
        }
    }

    void Observe()
    {
        Done |= Mode;
        if (IsDead && !wasDead)
            Deaths++;
        else if (!IsDead && wasDead)
            Returns++;
        wasDead = IsDead;
        var isArrested = ServiceLocator.Get<CrimeManager>().OrNull()?.Busted == true;
        if (isArrested && !wasArrested)
            Arrests++;
        wasArrested = isArrested;
        if (Vector3.Distance(Position, here) > Somewhere || IsDead || InputUtils.GetIsGamePaused())
            (here, vainFrames) = (Position, 0);
        else if (held.Contains(Key.W))
            vainFrames++;
    }

    /// <summary>What takes two minutes.</summary>
    public static Pastime[] TheBest() =>
        [new Stroll(), new Brawl(), new Arsenal(), new Sorcery(), new Ride(), new Flight(), new Swim(), new Whims(), new Ruin()];

    public static Pastime[] Everything() =>
    [
        .. TheBest(), new Shootout(), new Boards(), new Heights(), new Jaywalk(), new Outlaw(), new Promenade(), new Visit(), new Options(),
        new Intermission(), new Joyride(), new Lasso(), new Scavenge(), new Rampage(), new Fiddle(), new Unpack(), new Bank(),
        new Shopping(), new Consolation(), new Favour(), new Celebrate(), new Parking(), new Valet(), new Arena(),
        new Sorcery { IsStudied = true },
        new Machinery(),
        new Shift(),
        new Looping(),
        new Derailment(),
    ];

    Pastime Plan()
    {
        if (plans.Count == 0)
        {
            var all = pastimes();
            Random.Shuffle(all);
            foreach (var next in all)
                plans.Enqueue(next);
        }
        return plans.Dequeue();
    }
}
