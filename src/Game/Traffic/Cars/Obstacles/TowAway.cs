namespace App.Traffic;

/// <summary>
/// Takes a car of the traffic away that has stood in the street for too long, as soon as the player looks elsewhere: no jam lasts.
/// </summary>
public sealed class TowAway : AbstractAIScript
{
    /// <summary>Seconds for which a car may stand, and one whose driver has left it.</summary>
    const float Longest = 35, LongestEmpty = 70;

    /// <summary>Metres up to which the player would miss it.</summary>
    const float Noticed = 90;

    /// <summary>Seconds between two looks, and metres a second of a car that stands.</summary>
    const float Interval = 2, Standing = 0.5f;

    /// <summary>Seconds for which the player has to look elsewhere: whoever turns back at once finds it where it was.</summary>
    const float Glance = 6;

    readonly DurationTimer lookTimer = new();
    VehicleComponents? hub;
    Body? body;
    float movedAt, seenAt;
    bool isPlayers;

    bool IsSeen => PlayerView.Sees(ComponentsRoot.Position, Noticed, PlayerView.Car);

    /// <summary>What the player has taken is his.</summary>
    bool IsTraffic => hub.Exists() && hub.Object.BelongsToTraffic && !isPlayers;

    protected override void OnCreated()
    {
        hub = ComponentsRoot.Find<VehicleComponents>();
        body = ComponentsRoot.Find<Body>();
        lookTimer.Run(Chance.Range(0, Interval));
    }

    /// <summary>The rest between two drives doesn't count.</summary>
    protected override void OnEnabled() => (movedAt, isPlayers) = (Time.Now, false);

    protected override void OnFrame()
    {
        if (!lookTimer.Done())
            return;
        lookTimer.Run(Interval);
        isPlayers |= hub.Exists() && hub.Driver.Exists() && hub.Driver.Object.Tag == Tags.Player;
        if (!IsTraffic || body.OrNull()?.Velocity.Length() > Standing)
            movedAt = Time.Now;
        else if (IsSeen)
            seenAt = Time.Now;
        else if (Time.Now - seenAt > Glance && Time.Now - movedAt > (hub!.Driver.Exists() ? Longest : LongestEmpty))
            TryRemove();
    }

    /// <summary>False when it isn't the traffic's, or before the player's eyes.</summary>
    public bool TryRemove()
    {
        if (!IsTraffic || IsSeen)
            return false;
        hub!.Find<DestroyGameObject>()!.Remove();
        return true;
    }
}
