namespace App.Scenery;

/// <summary>
/// A few pigeons on the pavement. They rise when somebody comes among them or makes a noise, and now and then for no reason; after
/// a round above the street, which is at -z, they are back. Far from the player there are none.
/// </summary>
public sealed class Pigeons : Component
{
    /// <summary>A template with a <see cref="Pigeon"/>.</summary>
    public SceneObject? bird;
    public int count = 7;

    /// <summary>Metres around the middle of the flock.</summary>
    public float spread = 1;

    /// <summary>Seconds between two looks at the surroundings, and for which they stay on the ground.</summary>
    const float Interval = 0.25f, ShortestRest = 20, LongestRest = 55;

    /// <summary>Metres to the player: up to the first there are birds, from the second on none.</summary>
    const float Comes = 60, Goes = 70;

    /// <summary>Metres around which nobody may walk, and in which a shot is heard.</summary>
    const float Shyness = 0.9f, Earshot = 60;

    static readonly int people = Layers.Mask(Layers.Player, Layers.Enemy, Layers.Impact);
    static readonly Collider[] near = new Collider[1];

    readonly List<Pigeon> birds = new(8);
    readonly DurationTimer lookTimer = new(), restTimer = new();
    SmartPooler? pooler;
    Transform? player;

    protected override void OnFirstFrame()
    {
        pooler = ServiceLocator.Get<SmartPooler>();
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        lookTimer.Run(Chance.Range(0, Interval));
        // The player may come among several flocks.
        for (var i = 0; i < count && bird.Exists(); i++)
            pooler.OrNull()?.AddSpare(bird);
        if (ServiceLocator.Get<Journey>().OrNull() is { } journey)
            journey.OnArrived += Arrive;
    }

    protected override void OnFrame()
    {
        if (lookTimer.InProgress() || !player.Exists() || !pooler.Exists() || !bird.Exists())
            return;
        lookTimer.Run(Interval);
        var distance = Vector3.Distance(player.Position, Transform.Position);
        if (birds.Count == 0 && distance < Comes)
            Come(pooler, bird);
        else if (birds.Count > 0 && distance > Goes)
            Go();
        else if (birds.Count > 0 && (restTimer.Done() || IsDisturbed()))
            Rise();
    }

    protected override void OnDisabled() => Go();

    /// <summary>Whoever opens his eyes in a place finds them before him there already.</summary>
    void Arrive()
    {
        lookTimer.Stop();
        if (IsActiveAndEnabled)
            OnFrame();
    }

    void Come(SmartPooler pooler, SceneObject bird)
    {
        for (var i = 0; i < count; i++)
        {
            var place = Transform.TransformPoint(Maths.Flat(Chance.InsideSphere()) * spread);
            birds.Add(pooler.Pop(bird, place, Maths.Euler(0, Chance.Range(0f, 360))).Find<Pigeon>()!);
            birds[^1].Settle(this);
        }
        restTimer.Run(Chance.Range(ShortestRest / 2, LongestRest));
    }

    void Go()
    {
        foreach (var pigeon in birds)
            if (pigeon.Exists())
                pigeon.Find<Poolable>().OrNull()?.Push();
        birds.Clear();
    }

    void Rise()
    {
        restTimer.Run(Chance.Range(ShortestRest, LongestRest));
        foreach (var pigeon in birds)
            if (pigeon.Exists())
                pigeon.Rise();
    }

    bool IsDisturbed() =>
        Time.Now - AIScanner.LastNoiseTime < Interval * 2 && Vector3.Distance(player!.Position, Transform.Position) < Earshot
        || PhysicsQuery.OverlapSphere(Transform.Position + Vector3.UnitY, Shyness, near, people, Triggers.Ignore) > 0;
}
