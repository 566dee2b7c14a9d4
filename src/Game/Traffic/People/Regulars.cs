namespace App.Spawn;

/// <summary>
/// Fills the places around the player with people before he comes there: on benches and at tables, in front of windows, around a
/// musician. They are of the same pools as those who walk, and go back there when he has left.
/// </summary>
public sealed class Regulars : Component
{
    /// <summary>How many there are in any case, and for each who walks.</summary>
    public float atLeast = 6, share = 1.8f;

    /// <summary>Seconds, and metres around the player: for those who come, and for those who go.</summary>
    const float Interval = 0.5f, Farthest = 44, LeftBehind = 56;

    /// <summary>Metres from which on nobody sees one of them go.</summary>
    const float Sight = 120;

    /// <summary>Metres up to which the next place belongs to the same bench or table.</summary>
    const float Beside = 2;

    /// <summary>Of those who come, for whom one would only have to turn one's head.</summary>
    const float OpenShare = 0.75f;

    /// <summary>So many are left for those who drive.</summary>
    const int Spare = 8;

    /// <summary>How many are there already when the player opens his eyes, and metres of one step after which he does so anew.</summary>
    const int TriesAtFirst = 40, TriesAtOnce = 4;
    const float Journey = 60;

    static readonly Predicate<RestingPlace> isUnseen = static place => !place.Exists() || !PlayerView.Sees(place.Transform.Position);

    static readonly Vector3 eyes = new(0, 1.7f, 0);

    readonly DurationTimer timer = new();
    readonly List<PastimeAIModule> guests = new(32);
    HumanSpawner? spawner;
    RestingPlaces? places;
    EnemyPooler? pools;
    Transform? player;
    Func<RestingPlace, bool> suits = null!;
    Vector3 companion, lastPlace;
    bool isOpen;
    int triesAtFirst;

    protected override void OnCreated()
    {
        spawner = ServiceLocator.Get<HumanSpawner>(showError: true);
        places = ServiceLocator.Get<RestingPlaces>(showError: true);
        pools = ServiceLocator.Get<EnemyPooler>(showError: true);
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        suits = Suits;
        lastPlace = new(float.MaxValue);
    }

    protected override void OnFrame()
    {
        if (!spawner.Exists() || !places.Exists() || !pools.Exists() || !player.Exists())
            return;
        if (Vector3.Distance(player.Position, lastPlace) > Journey)
            triesAtFirst = TriesAtFirst;
        lastPlace = player.Position;
        if (triesAtFirst == 0 && timer.InProgress())
            return;
        timer.Run(Interval);
        SendHome();
        for (var tries = Math.Clamp(triesAtFirst, 1, TriesAtOnce); tries > 0; tries--)
            Invite(spawner, places);
        triesAtFirst = Math.Max(0, triesAtFirst - TriesAtOnce);
    }

    void SendHome()
    {
        for (var i = guests.Count - 1; i >= 0; i--)
            if (!guests[i].Exists() || !guests[i].IsActiveAndEnabled || !guests[i].IsSettled)
                guests.RemoveAt(i);
            else if (guests[i].ComponentsRoot is var guest && Vector3.Distance(guest.Position, player!.Position) > LeftBehind
                && (triesAtFirst > 0 || !PlayerView.Sees(guest.Position, Sight)))
            {
                spawner!.Despawn(guest.Object, despawnRelatedVehicle: false);
                guests.RemoveAt(i);
            }
    }

    void Invite(HumanSpawner spawner, RestingPlaces places)
    {
        if (guests.Count >= atLeast + spawner.maxHumanCount * share)
            return;
        // Rather beside somebody than alone.
        companion = guests.Count > 0 && Chance.OneIn(3) ? Chance.Of(guests).ComponentsRoot.Position : Vector3.Zero;
        isOpen = Chance.Value < OpenShare;
        if (places.PickFree(suits).OrNull() is not { } place)
            return;
        foreach (var member in place.Company)
            if (member.Exists() && member.IsFree && member.IsUsable)
                Seat(spawner, member);
    }

    void Seat(HumanSpawner spawner, RestingPlace place)
    {
        if (!(pools!.civilPooler.OrNull()?.Count() > Spare)
            || spawner.Spawn(EnemyType.Civil, place.Transform.Position, isWalking: true, force: false).OrNull() is not { } human
            || human.FindBelow<PastimeAIModule>().OrNull() is not { } guest)
            return;
        guest.Settle(place);
        guests.Add(guest);
    }

    bool Suits(RestingPlace place)
    {
        var at = place.Transform.Position;
        return Vector3.Distance(at, player!.Position) < Farthest
            && (companion == Vector3.Zero || Vector3.Distance(at, companion) < Beside)
            && !(isOpen && PlayerView.IsHidden(player.Position + eyes, at))
            && (triesAtFirst > 0 || Array.TrueForAll(place.Company, isUnseen));
    }
}
