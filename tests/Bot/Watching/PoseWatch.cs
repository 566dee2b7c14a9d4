namespace Bots;

/// <summary>Finds people who walk on the spot against something, and drivers who stay in a car that lies on its side.</summary>
sealed class PoseWatch(Findings findings)
{
    const string Fault = "walks on the spot";

    /// <summary>Seconds and metres of somebody who gets nowhere, and the stride that counts as walking.</summary>
    const float Vain = 10, Spot = 0.7f, Stride = 0.3f;

    /// <summary>Seconds for which anybody stays in a car that lies on its side, and the share of upright below which it does.</summary>
    const float Lying = 30, Tilted = 0.4f;

    static readonly NameHash usual = "Base Layer.Grounded";

    readonly Dictionary<SceneObject, Vector3> spots = [];
    readonly HashSet<SceneObject> present = [];
    readonly Lasting lasting = new();

    public void Forget()
    {
        spots.Clear();
        lasting.Forget();
    }

    public void Look(List<SceneObject> people, List<SceneObject> vehicles)
    {
        ForgetAbsent(people);
        foreach (var person in people)
            if (lasting.IsTooLong(person, Fault, IsTreading(person), Vain))
                findings.Add(Fault, $"{Account.Of(person)}, {Account.Doing(person)}");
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
                lasting.IsTooLong(person, Fault, isSo: false, Vain);
            }
    }

    bool IsTreading(SceneObject person)
    {
        var place = person.Transform.Position;
        if (spots.TryGetValue(person, out var spot) && Vector3.Distance(spot, place) < Spot)
            return !person.Parent.Exists() && person.Find<Health>().OrNull()?.Dead() == false
                && person.Find<Animator>().OrNull() is { } animator && animator.GetState().PathHash == usual.Value
                && animator.GetFloat("Forward") > Stride;
        spots[person] = place;
        return false;
    }

    static bool IsLying(SceneObject vehicle) => vehicle.Transform.Up.Y < Tilted
        && vehicle.TryFind(out VehicleComponents? hub) && hub.type == VehicleType.Car && hub.Driver.Exists()
        && vehicle.Find<Health>().OrNull()?.Dead() == false;
}
