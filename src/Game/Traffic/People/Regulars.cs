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

    /// <summary>Metres up to which the next place belongs to the same bench or table, and what company there is worth.</summary>
    const float Beside = 2, Company = 2;

    /// <summary>By how much another place has to be better for somebody to change to it, and by how much luck decides.</summary>
    const float WorthAChange = 3, Luck = 2;

    /// <summary>So many are left for those who drive.</summary>
    const int Spare = 8;

    /// <summary>How many are there already when the player opens his eyes.</summary>
    const int TriesAtFirst = 40, TriesAtOnce = 4;

    /// <summary>Metres around somebody who stands.</summary>
    const float Girth = 0.3f;

    /// <summary>Seconds for which nobody sits down near a place that somebody has just run from, and metres around it.</summary>
    const float Fright = 15, Scene = 12;

    static readonly int crowd = Layers.Mask(Layers.Enemy, Layers.Player, Layers.Impact);
    static readonly Collider[] inTheWay = new Collider[1];

    readonly DurationTimer timer = new();
    readonly List<Guest> guests = new(48);
    readonly List<RestingPlace> free = new(1024);
    readonly List<(Vector3 Place, float Until)> frights = new(256);
    readonly Absentees absentees = new();
    HumanSpawner? spawner;
    RestingPlaces? places;
    EnemyPooler? pools;
    Transform? player;
    Outlook? outlook;
    Predicate<RestingPlace> isWelcoming = null!;
    int triesAtFirst = TriesAtFirst;

    bool KnowsAll => spawner.Exists() && places.Exists() && pools.Exists() && player.Exists();

    public bool IsFilled => triesAtFirst == 0 || !KnowsAll || !Enabled;

    float Most => atLeast + spawner!.maxHumanCount * share;

    protected override void OnCreated()
    {
        spawner = ServiceLocator.Get<HumanSpawner>(showError: true);
        places = ServiceLocator.Get<RestingPlaces>(showError: true);
        pools = ServiceLocator.Get<EnemyPooler>(showError: true);
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        var journey = ServiceLocator.Get<Journey>();
        if (journey.Exists())
            journey.OnArrived += Arrive;
        outlook = player.Exists() ? new(player, journey) : null;
        isWelcoming = place => outlook!.IsOpen(place.Transform.Position) && IsCalm(place.Transform.Position) && IsUnseen(place);
    }

    protected override void OnFrame()
    {
        if (!KnowsAll || triesAtFirst == 0 && timer.InProgress())
            return;
        timer.Run(outlook!.IsUnderWay ? FastInterval : Interval);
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
        frights.RemoveAll(static fright => fright.Until < Time.Now);
        for (var i = guests.Count - 1; i >= 0; i--)
            if (!guests[i].IsThere)
            {
                // Somebody who was frightened away doesn't come back, and nobody takes his place at once.
                if (guests[i].IsAtHome)
                    absentees.Add(guests[i]);
                else if (guests[i].Place.OrNull() is { IsShowMissing: false })
                    frights.Add((guests[i].Place.Transform.Position, Time.Now + Fright));
                guests.RemoveAt(i);
            }
        outlook!.Begin();
        foreach (var guest in guests)
            outlook.Add(guest.Position);
        while (guests.Count > Most && TrySendHome(0)) { }
    }

    /// <summary>Whom the player misses least, if nobody sees it and his place is worse than that.</summary>
    bool TrySendHome(float waste)
    {
        var last = -1;
        for (var i = 0; i < guests.Count; i++)
            if (outlook!.Waste(guests[i].Position) is var his && his > waste
                && (triesAtFirst > 0 || PlayerView.Overlooks(guests[i].Position)))
                (last, waste) = (i, his);
        if (last < 0)
            return false;
        absentees.Add(guests[last]);
        spawner!.Despawn(guests[last].Person.ComponentsRoot.Object, despawnRelatedVehicle: false);
        guests.RemoveAt(last);
        return true;
    }

    bool HasRoom() => guests.Count < Most && pools!.civilPooler.OrNull()?.Count() > Spare;

    void Invite()
    {
        var place = absentees.Find(isWelcoming);
        if (!place.Exists())
            place = FindPlace();
        if (!place.Exists() || !HasRoom() && !TrySendHome(outlook!.Waste(place.Transform.Position) + WorthAChange))
            return;
        foreach (var member in place.Company)
            if (member.Exists() && member.IsFree && member.IsUsable && !IsOccupied(member.Transform.Position))
                Seat(member);
    }

    /// <summary>Where somebody is missed most: wherever the player looks there shall be
    /// people. Rather beside somebody than alone.</summary>
    RestingPlace? FindPlace()
    {
        places!.FindFree(player!.Position, outlook!.Reach, free);
        var (best, least) = (default(RestingPlace), float.MaxValue);
        foreach (var place in free)
        {
            var at = place.Transform.Position;
            var attraction = (IsBesideSomebody(at) ? Company : 0) - Chance.Range(0, Luck);
            // What is found out quickly comes first: most places need no look past the walls.
            if (outlook.Crowd(at) - attraction < least && outlook.Waste(at) - attraction is var waste && waste < least
                && IsCalm(at) && IsUnseen(place) && place.IsUsable && !IsOccupied(at))
                (best, least) = (place, waste);
        }
        return best;
    }

    bool IsCalm(Vector3 place)
    {
        foreach (var fright in frights)
            if (Vector3.Distance(fright.Place, place) < Scene)
                return false;
        return true;
    }

    bool IsBesideSomebody(Vector3 place)
    {
        foreach (var guest in guests)
            if (Vector3.Distance(guest.Position, place) < Beside)
                return true;
        return false;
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
        outlook!.Add(place.Transform.Position);
    }

    /// <summary>Nobody sees the company come.</summary>
    bool IsUnseen(RestingPlace place)
    {
        if (triesAtFirst > 0)
            return true;
        foreach (var member in place.Company)
            if (member.Exists() && !PlayerView.Overlooks(member.Transform.Position))
                return false;
        return true;
    }
}
