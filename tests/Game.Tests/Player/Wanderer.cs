namespace Game.Tests.Player;

/// <summary>
/// Somebody who plays without a plan: runs, jumps, climbs, flies, shoots his rope and swims wherever it takes him, and notes
/// where that ends in a place from which he does not get away.
/// </summary>
public sealed class Wanderer(ScriptedInput hands, Random luck)
{
    /// <summary>Seconds in which one has to get somewhere.</summary>
    const float Patience = 10;

    /// <summary>Metres that count as getting somewhere.</summary>
    const float Somewhere = 1.5f;

    /// <summary>Deeper than the sea.</summary>
    const float Bottom = -25;

    static readonly Key[] ways = [Key.W, Key.S, Key.A, Key.D, Key.LeftShift, Key.R, Key.C];

    readonly Collider[] around = new Collider[8];
    Vector3 place;
    float here;

    /// <summary>When he was last above the ground, for whoever has to find the hole.</summary>
    string above = "";

    public List<string> Complaints { get; } = [];

    public HashSet<string> Seen { get; } = [];

    public void Play(SceneObject hero, float seconds, Func<Vector3, bool> isInside)
    {
        place = hero.Transform.Position;
        var change = 0f;
        for (var time = 0f; time < seconds; time += Time.PhysicsStep, change -= Time.PhysicsStep)
        {
            if (change <= 0)
            {
                change = 0.4f + luck.NextSingle() * 2.5f;
                Choose();
            }
            Loop.Frame(Time.PhysicsStep);
            Seen.Add(hero.Find<CharacterModesHandler>()!.GetRunningMode().ToString());
            Watch(hero, time, isInside);
            WatchCamera(hero, time);
        }
    }

    /// <summary>Nobody wants to see a wall from within. Posts open before the picture, and the wall at his back is left out.</summary>
    void WatchCamera(SceneObject hero, float time)
    {
        if (Camera.Main!.Cut is not null)
            return;
        const int Walls = Layers.Seen & ~(1 << Layers.Player | 1 << Layers.Enemy | 1 << Layers.Impact);
        var eye = Camera.Main.Transform.Position;
        var count = PhysicsQuery.OverlapSphere(eye, 0.02f, around, Walls, Triggers.Ignore);
        if (around.Take(count).FirstOrDefault(static thing => !CameraObstacles.IsPost(thing)).OrNull() is { } wall)
            Complaints.Add($"The camera was inside '{wall.Object.Name}' at {eye} after {time:0.0} s; "
                + $"he was at {hero.Transform.Position}, doing {hero.Find<CharacterModesHandler>()!.GetRunningMode()}.");
    }

    void Choose()
    {
        foreach (var key in ways)
            hands.Release(key);
        // Reads no message for long, such as that of the hospital.
        hands.Tap(Key.Enter);
        // Mostly ahead; whoever stands still does not get anywhere.
        hands.Hold(luck.Next(6) == 0 ? ways[luck.Next(4)] : Key.W);
        if (luck.Next(3) == 0)
            hands.Hold(ways[luck.Next(2, ways.Length)]);
        hands.MoveMouse(Input.MousePosition + new Vector2(luck.Next(-700, 700), luck.Next(-120, 130)));
        if (luck.Next(3) == 0)
            hands.Tap(new[] { Key.Space, Key.Space, Key.F, Key.Q, Key.Q }[luck.Next(5)]);
    }

    void Watch(SceneObject hero, float time, Func<Vector3, bool> isInside)
    {
        var now = hero.Transform.Position;
        here += Time.PhysicsStep;
        if (now.Y > -0.3f)
            above = $"above the ground at {now} after {time:0.00} s, {hero.Find<Animator>()!.GetState().Path}, moving by {hero.Find<Body>()!.Velocity}";
        if (Vector3.Distance(now, place) > Somewhere)
            (place, here) = (now, 0);
        var complaint = here > Patience ? "stuck" : now.Y < Bottom ? "below the ground" : !isInside(now) ? "outside" : null;
        if (complaint is null)
            return;
        Complaints.Add($"{complaint} at {now} after {time:0} s, doing {hero.Find<CharacterModesHandler>()!.GetRunningMode()}, "
            + $"{hero.Find<Animator>()!.GetState().Path}; last {above}");
        // Goes on from somewhere else.
        hero.Find<Body>()!.Velocity = Vector3.Zero;
        hero.Transform.SetPose(new(630, 1, 685), Quaternion.Identity);
        (place, here) = (hero.Transform.Position, 0);
    }
}
