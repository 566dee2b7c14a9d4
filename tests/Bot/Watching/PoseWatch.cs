namespace Bots;

/// <summary>Finds people who walk on the spot against something, and drivers who stay in a car that lies on its side.</summary>
sealed class PoseWatch(Findings findings)
{
    /// <summary>Seconds and metres of somebody who gets nowhere, and the stride that counts as walking.</summary>
    const float Vain = 10, Spot = 0.7f, Stride = 0.3f;

    /// <summary>Seconds for which anybody stays in a car that lies on its side, and the share of upright below which it does.</summary>
    const float Lying = 30, Tilted = 0.4f;

    static readonly NameHash usual = "Base Layer.Grounded";

    readonly Dictionary<SceneObject, Vector3> spots = [];
    readonly Lasting lasting = new();

    public void Forget()
    {
        spots.Clear();
        lasting.Forget();
    }

    public void Look(List<SceneObject> people, List<SceneObject> vehicles)
    {
        foreach (var person in people)
            if (lasting.IsTooLong(person, "walks on the spot", IsTreading(person), Vain))
                findings.Add("walks on the spot", $"{Account.Of(person)}, {Account.Doing(person)}");
        foreach (var vehicle in vehicles)
            if (lasting.IsTooLong(vehicle, "lies about", IsLying(vehicle), Lying))
                findings.Add("sits in a toppled car", Account.Of(vehicle));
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
