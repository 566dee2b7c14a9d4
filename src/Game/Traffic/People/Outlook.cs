namespace App.Spawn;

/// <summary>What the player sees of the people around him if he turns round where he is, and where he will be in a while.</summary>
sealed class Outlook(Transform player, Journey? journey)
{
    /// <summary>Seconds by which a player on his way is ahead of himself, and metres at most.</summary>
    const float Foresight = 9, Farthest = 90;

    /// <summary>Metres from which on the places differ, and before a wall.</summary>
    const float Elsewhere = 12, Nose = 2;

    static readonly Vector3 eyes = new(0, 1.7f, 0);

    readonly Viewpoint here = new(), ahead = new();

    /// <summary>The player gets about, and there is more to fill than what he sees from where he is.</summary>
    public bool IsUnderWay { get; private set; }

    /// <summary>Metres around the player in which somebody may be missed.</summary>
    public float Reach { get; private set; } = Viewpoint.Far;

    /// <summary>Looks around anew.</summary>
    public void Begin()
    {
        var eye = player.Position + eyes;
        here.LookFrom(eye);
        var velocity = Maths.Flat(journey.OrNull()?.Velocity ?? default);
        var (course, lead) = (Maths.SafeNormalize(velocity), MathF.Min(velocity.Length() * Foresight, Farthest));
        IsUnderWay = lead > Elsewhere;
        if (IsUnderWay)
            lead = MathF.Max(0, PlayerView.FreeWay(eye, course * lead) - Nose);
        Reach = Viewpoint.Far + lead;
        ahead.LookFrom(eye + course * lead);
    }

    public void Add(Vector3 place)
    {
        here.Add(place);
        if (IsUnderWay)
            ahead.Add(place);
    }

    public bool IsOpen(Vector3 place) => here.IsOpen(place) || IsUnderWay && ahead.IsOpen(place);

    /// <inheritdoc cref="Viewpoint.Waste"/>
    public float Waste(Vector3 place) => IsUnderWay ? MathF.Min(here.Waste(place), ahead.Waste(place)) : here.Waste(place);

    /// <inheritdoc cref="Viewpoint.Crowd"/>
    public float Crowd(Vector3 place) => IsUnderWay ? MathF.Min(here.Crowd(place), ahead.Crowd(place)) : here.Crowd(place);
}
