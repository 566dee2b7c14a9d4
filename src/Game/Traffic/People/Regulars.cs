namespace App.Spawn;

/// <summary>
/// Fills the places around the player with people before he comes there: on benches and at tables, in front of windows, around a
/// musician. They are of the same pools as those who walk, and go back there when he has left. Soon after he finds them again.
/// </summary>
public sealed class Regulars : Component, IFirstFilling
{
    /// <summary>How many there are in any case, and for each who walks.</summary>
    public float atLeast = 6, share = 1.8f;

    /// <summary>Seconds from one to the next, and when the player gets about fast.</summary>
    const float Interval = 0.5f, FastInterval = 0.12f;

    /// <summary>Metres around the player: for those who come, for those whose place others may take, and for those whom one only flies past.</summary>
    const float Farthest = 44, LeftBehind = 56, Overflown = 95;

    /// <summary>Metres from which on nobody sees one of them go, and one come in whose direction he flies.</summary>
    const float Sight = 120, FastSight = 72;

    /// <summary>Metres up to which the next place belongs to the same bench or table.</summary>
    const float Beside = 2;

    /// <summary>Of those who come, for whom one would only have to turn one's head.</summary>
    const float OpenShare = 0.75f;

    /// <summary>So many are left for those who drive.</summary>
    const int Spare = 8;

    /// <summary>How many are there already when the player opens his eyes.</summary>
    const int TriesAtFirst = 40, TriesAtOnce = 4;

    /// <summary>Metres around somebody who stands.</summary>
    const float Girth = 0.3f;

    static readonly int crowd = Layers.Mask(Layers.Enemy, Layers.Player, Layers.Impact);
    static readonly Collider[] inTheWay = new Collider[1];

    static readonly Vector3 eyes = new(0, 1.7f, 0);

    readonly DurationTimer timer = new();
    readonly List<Guest> guests = new(32);
    readonly Absentees absentees = new();
    HumanSpawner? spawner;
    RestingPlaces? places;
    EnemyPooler? pools;
    Journey? journey;
    Transform? player;
    Func<RestingPlace, bool> suits = null!;
    Predicate<RestingPlace> isUnseen = null!;
    Vector3 companion;
    bool isOpen;
    int triesAtFirst = TriesAtFirst;

    bool IsFast => journey.OrNull() is { IsFast: true };

    bool KnowsAll => spawner.Exists() && places.Exists() && pools.Exists() && player.Exists();

    public bool IsFilled => triesAtFirst == 0 || !KnowsAll || !Enabled;

    float Most => atLeast + spawner!.maxHumanCount * share;

    protected override void OnCreated()
    {
        spawner = ServiceLocator.Get<HumanSpawner>(showError: true);
        places = ServiceLocator.Get<RestingPlaces>(showError: true);
        pools = ServiceLocator.Get<EnemyPooler>(showError: true);
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        journey = ServiceLocator.Get<Journey>();
        if (journey.Exists())
            journey.OnArrived += Arrive;
        (suits, isUnseen) = (Suits, IsUnseen);
    }

    protected override void OnFrame()
    {
        if (!KnowsAll || triesAtFirst == 0 && timer.InProgress())
            return;
        timer.Run(IsFast ? FastInterval : Interval);
        Welcome(TriesAtOnce);
    }

    /// <summary>The player is somewhere else now, and finds them there as well.</summary>
    void Arrive()
    {
        if (!IsActiveAndEnabled || !KnowsAll)
            return;
        triesAtFirst = TriesAtFirst;
        Welcome(TriesAtFirst);
    }

    void Welcome(int most)
    {
        CheckGuests();
        for (var tries = Math.Clamp(triesAtFirst, 1, most); tries > 0; tries--)
            Invite();
        triesAtFirst = Math.Max(0, triesAtFirst - most);
    }

    void CheckGuests()
    {
        for (var i = guests.Count - 1; i >= 0; i--)
            if (!guests[i].IsThere)
            {
                // Somebody who was frightened away doesn't come back.
                if (guests[i].IsAtHome)
                    absentees.Add(guests[i]);
                guests.RemoveAt(i);
            }
        while (guests.Count > Most && TrySendHome(0)) { }
    }

    /// <summary>The farthest whom nobody sees, and no one nearer than that.</summary>
    bool TrySendHome(float distance)
    {
        var farthest = -1;
        for (var i = 0; i < guests.Count; i++)
            if (Vector3.Distance(guests[i].Position, player!.Position) is var away && away > distance
                && (triesAtFirst > 0 || !PlayerView.Sees(guests[i].Position, Sight)))
                (farthest, distance) = (i, away);
        if (farthest < 0)
            return false;
        absentees.Add(guests[farthest]);
        spawner!.Despawn(guests[farthest].Person.ComponentsRoot.Object, despawnRelatedVehicle: false);
        guests.RemoveAt(farthest);
        return true;
    }

    bool HasRoom() => guests.Count < Most && pools!.civilPooler.OrNull()?.Count() > Spare;

    void Invite()
    {
        if (!HasRoom() && !TrySendHome(IsFast ? Overflown : LeftBehind))
            return;
        // Rather beside somebody than alone.
        companion = guests.Count > 0 && Chance.OneIn(3) ? Chance.Of(guests).Position : Vector3.Zero;
        isOpen = Chance.Value < OpenShare;
        var place = absentees.Find(isUnseen);
        if (!place.Exists())
            place = places!.PickFree(suits);
        if (!place.Exists())
            return;
        foreach (var member in place.Company)
            if (member.Exists() && member.IsFree && member.IsUsable && !IsOccupied(member.Transform.Position))
                Seat(member);
    }

    /// <summary>Whoever has just got up still stands there, or the hero does.</summary>
    static bool IsOccupied(Vector3 place) =>
        PhysicsQuery.OverlapSphere(place + Vector3.UnitY, Girth, inTheWay, crowd, Triggers.Ignore) > 0;

    void Seat(RestingPlace place)
    {
        if (!(pools!.civilPooler.OrNull()?.Count() > Spare))
            return;
        var human = spawner!.Spawn(absentees.Take(place), place.Transform.Position);
        if (!human.Exists())
            human = spawner.Spawn(EnemyType.Civil, place.Transform.Position, isWalking: true, force: false);
        if (!human.Exists() || human.FindBelow<PastimeAIModule>().OrNull() is not { } person)
            return;
        person.Settle(place);
        guests.Add(new(person, place));
    }

    bool Suits(RestingPlace place)
    {
        var at = place.Transform.Position;
        return (companion == Vector3.Zero || Vector3.Distance(at, companion) < Beside) && IsUnseen(place)
            && !(isOpen && !IsFast && PlayerView.IsHidden(player!.Position + eyes, at));
    }

    /// <summary>Near enough, and nobody sees the company come.</summary>
    bool IsUnseen(RestingPlace place)
    {
        if (Vector3.Distance(place.Transform.Position, player!.Position) > (IsFast ? Overflown : Farthest))
            return false;
        if (triesAtFirst == 0)
            foreach (var member in place.Company)
                if (member.Exists() && PlayerView.Sees(member.Transform.Position, IsFast ? FastSight : Sight))
                    return false;
        return true;
    }
}
