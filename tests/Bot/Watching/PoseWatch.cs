namespace Bots;

/// <summary>
/// Finds people who walk on the spot against something, the dead who stand, statues that move, and drivers who stay in a car that lies on
/// its side.
/// </summary>
sealed class PoseWatch(Findings findings)
{
    const string Fault = "walks on the spot";

    /// <summary>Seconds and metres of somebody who gets nowhere, and the stride that counts as walking.</summary>
    const float Vain = 6, Spot = 0.7f, Stride = 0.3f;

    /// <summary>Metres and seconds of somebody who walks about before something, and the share of the time in which he walks.</summary>
    const float Cage = 2.5f, Captivity = 20, Restlessness = 0.7f;

    /// <summary>Seconds for which anybody stays in a car that lies on its side, and the share of upright below which it does.</summary>
    const float Lying = 30, Tilted = 0.4f;

    /// <summary>Seconds until somebody dead has fallen, and metres that a statue may slip.</summary>
    const float Falling = 4, Slip = 0.3f;

    static readonly NameHash usual = "Base Layer.Grounded";

    readonly Dictionary<SceneObject, Vector3> spots = [];
    readonly HashSet<SceneObject> present = [];
    readonly Dictionary<SceneObject, (Vector3 Place, float Since, int Looks, int Strides)> cages = [];
    readonly Dictionary<SceneObject, Vector3> statues = [];
    readonly Lasting lasting = new();

    public void Forget()
    {
        spots.Clear();
        cages.Clear();
        statues.Clear();
        lasting.Forget();
    }

    public void Look(List<SceneObject> people, List<SceneObject> vehicles)
    {
        ForgetAbsent(people);
        foreach (var person in people)
        {
            if (lasting.IsTooLong(person, Fault, IsTreading(person), Vain))
                findings.Add(Fault, $"{Account.Of(person)}, {Account.Doing(person)}");
            if (lasting.IsTooLong(person, "dead", IsStandingDead(person), Falling))
                findings.Add("stands there dead", $"{Account.Of(person)}, {Account.Doing(person)}");
            if (HasSlipped(person))
                findings.Add("moves as a statue", $"{Account.Of(person)}, {Account.Doing(person)}");
            if (IsCaged(person))
                findings.Add("walks about in vain", $"{Account.Of(person)}, {Account.Doing(person)}");
        }
        foreach (var vehicle in vehicles)
            if (lasting.IsTooLong(vehicle, "lies about", IsLying(vehicle), Lying))
                findings.Add("sits in a toppled car", Account.Of(vehicle));
    }

    /// <summary>Whoever comes back to where he left the streets has not been there meanwhile.</summary>
    void ForgetAbsent(List<SceneObject> people)
    {
        present.Clear();
        present.UnionWith(people);
        foreach (var (person, _) in spots)
            if (!present.Contains(person))
            {
                spots.Remove(person);
                cages.Remove(person);
                lasting.Forget(person, Fault);
            }
    }

    bool IsTreading(SceneObject person)
    {
        var place = person.Transform.Position;
        if (spots.TryGetValue(person, out var spot) && Vector3.Distance(spot, place) < Spot)
            return IsStriding(person);
        spots[person] = place;
        return false;
    }

    /// <summary>He tries one way after the other and never gets out.</summary>
    bool IsCaged(SceneObject person)
    {
        var place = person.Transform.Position;
        if (!cages.TryGetValue(person, out var cage) || Vector3.Distance(cage.Place, place) > Cage)
            cage = (place, Time.Now, 0, 0);
        cage = cage with { Looks = cage.Looks + 1, Strides = cage.Strides + (IsStriding(person) ? 1 : 0) };
        var isOver = Time.Now - cage.Since > Captivity;
        cages[person] = isOver ? (place, Time.Now, 0, 0) : cage;
        return isOver && cage.Strides > cage.Looks * Restlessness;
    }

    static bool IsStandingDead(SceneObject person) => !person.Parent.Exists() && person.Find<Health>().OrNull()?.Dead() == true
        && person.Find<RagdollHelper>().OrNull()?.Ragdolled == false;

    bool HasSlipped(SceneObject person)
    {
        var place = person.Transform.Position;
        if (person.Parent.Exists() || person.Find<RagdollHelper>().OrNull()?.Ragdolled != false || !Statue.Is(person))
            statues.Remove(person);
        else if (!statues.TryAdd(person, place) && Vector3.Distance(statues[person], place) > Slip)
        {
            statues[person] = place;
            return true;
        }
        return false;
    }

    /// <summary>Whoever is frozen, or has fallen, stopped in the middle of a step.</summary>
    static bool IsStriding(SceneObject person) => !person.Parent.Exists() && person.Find<Health>().OrNull()?.Dead() == false
        && person.Find<RagdollHelper>().OrNull()?.Ragdolled != true
        && person.Find<Animator>().OrNull() is { speed: > 0 } animator && animator.GetState().PathHash == usual.Value
        && animator.GetFloat("Forward") > Stride;

    static bool IsLying(SceneObject vehicle) => vehicle.Transform.Up.Y < Tilted
        && vehicle.TryFind(out VehicleComponents? hub) && hub.type == VehicleType.Car && hub.Driver.Exists()
        && vehicle.Find<Health>().OrNull()?.Dead() == false;
}
