namespace App.Spawn;

/// <summary>
/// Seats people on the benches and at the tables around the player, and lets some wait for the bus, before he comes there. They
/// are of the same pools as those who walk, and go back there when he has left.
/// </summary>
public sealed class Regulars : Component
{
    /// <summary>For each who walks.</summary>
    public float share = 0.8f;

    /// <summary>Seconds, and metres around the player.</summary>
    const float Interval = 0.8f, Farthest = 45;

    /// <summary>Metres up to which the next place belongs to the same bench or table.</summary>
    const float Beside = 2;

    /// <summary>So many are left for those who drive.</summary>
    const int Spare = 6;

    /// <summary>How many sit there already when the player opens his eyes.</summary>
    const int TriesAtFirst = 12;

    readonly DurationTimer timer = new();
    readonly List<PastimeAIModule> guests = new(16);
    HumanSpawner? spawner;
    RestingPlaces? places;
    EnemyPooler? pools;
    Transform? player;
    Func<RestingPlace, bool> suits = null!;
    Vector3 companion;
    int triesAtFirst = TriesAtFirst;

    protected override void OnCreated()
    {
        spawner = ServiceLocator.Get<HumanSpawner>(showError: true);
        places = ServiceLocator.Get<RestingPlaces>(showError: true);
        pools = ServiceLocator.Get<EnemyPooler>(showError: true);
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        suits = Suits;
    }

    protected override void OnFrame()
    {
        if (triesAtFirst > 0)
        {
            triesAtFirst--;
            Invite();
        }
        else if (timer.Done() || !timer.Running())
        {
            timer.Run(Interval);
            Invite();
        }
    }

    void Invite()
    {
        guests.RemoveAll(static guest => !guest.Exists() || !guest.IsActiveAndEnabled || !guest.IsSettled);
        if (!spawner.Exists() || !places.Exists() || !pools.Exists() || !player.Exists()
            || guests.Count >= spawner.maxHumanCount * share || !(pools.civilPooler.OrNull()?.Count() > Spare))
            return;
        // Rather beside somebody than alone.
        companion = guests.Count > 0 && Chance.OneIn(2) ? Chance.Of(guests).ComponentsRoot.Position : Vector3.Zero;
        if (places.PickFree(suits).OrNull() is not { } place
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
            && (triesAtFirst > 0 || !PlayerView.Sees(at));
    }
}
