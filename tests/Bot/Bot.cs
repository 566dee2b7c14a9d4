namespace Bots;

/// <summary>
/// Somebody who plays the city with mouse and keys: one pastime after the other, each once before any comes again. A seed
/// decides on all that he does.
/// </summary>
public sealed class Bot
{
    const float DegreesPerPixel = 0.16f, FarthestTurn = 8;

    readonly ScriptedInput hands = new();
    readonly HashSet<Key> held = [], wanted = [];
    readonly Queue<Pastime> plans = new();
    readonly Func<Pastime[]> pastimes;
    readonly List<SceneObject> found = new(128);
    Pastime pastime;
    float begin;
    bool wasDead;

    /// <param name="pastimes">All that he ever does; else a bit of everything.</param>
    public Bot(int seed, Func<Pastime[]>? pastimes = null)
    {
        Random = new(seed);
        this.pastimes = pastimes ?? Everything;
        Input.Source = hands;
        pastime = Plan();
        begin = Time.Now;
    }

    public Random Random { get; }

    /// <summary>All that he was seen doing.</summary>
    public CharacterMode Done { get; private set; }

    public int Deaths { get; private set; }

    /// <summary>Deaths and arrests after which he was up again.</summary>
    public int Returns { get; private set; }

    public string Doing => pastime.GetType().Name;

    public PlayerModel Hero => ServiceLocator.GetPlayerModel();

    public Vector3 Position => Hero.Transform!.Position;

    public CharacterMode Mode => Hero.CharacterModesHandler!.GetRunningMode();

    public bool IsDead => Hero.Health!.Dead();

    /// <summary>E would open a door that leads out of the city.</summary>
    public bool IsAtDoor => Hero.PlayerMonitor!.InteractiveObjectSensor.InteractiveObject.Exists();

    public bool IsRiding => Hero.CharacterModesHandler!.IsRunningAnyVehicleDrivers();

    /// <summary>Of the pastime, in seconds.</summary>
    public float Elapsed => Time.Now - begin;

    /// <summary>Moves his hands for the next frame.</summary>
    public void Play()
    {
        Observe();
        wanted.Clear();
        // Some key has opened a screen: out again.
        if (InputUtils.GetIsGamePaused() && Time.FrameCount % 20 == 0)
            hands.Tap(Key.Escape);
        if (IsDead ? pastime is not Ruin : pastime.IsOver(this) || Elapsed > pastime.Longest)
            (pastime, begin) = (Plan(), Time.Now);
        if (!IsDead)
            Act();
        foreach (var key in held)
            if (!wanted.Contains(key))
                hands.Release(key);
        foreach (var key in wanted)
            hands.Hold(key);
        held.Clear();
        held.UnionWith(wanted);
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

    public void GoTo(Vector3 goal)
    {
        Look(YawTo(goal));
        Hold(Key.W);
    }

    /// <summary>Is somewhere else at once, at rest.</summary>
    public void Travel(Vector3 goal)
    {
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

    /// <summary>On his feet, and not in a car.</summary>
    public SceneObject? NearestPerson() => Nearest(Tags.Enemy, static person =>
        !person.Parent.Exists() && person.TryFind(out Health? health) && !health.Dead());

    void Act()
    {
        if (Mode == CharacterMode.Swim && pastime is not Swim)
            GoTo(Position + Vector3.UnitZ);
        else if (IsRiding && !pastime.IsOnWheels)
            Press(Key.E, every: 2);
        else
            pastime.Play(this);
    }

    void Observe()
    {
        Done |= Mode;
        if (IsDead && !wasDead)
            Deaths++;
        else if (!IsDead && wasDead)
            Returns++;
        wasDead = IsDead;
    }

    static Pastime[] Everything() =>
        [new Stroll(), new Brawl(), new Shootout(), new Ride(), new Flight(), new Swim(), new Whims(), new Ruin()];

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
