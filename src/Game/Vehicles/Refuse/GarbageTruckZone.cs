namespace App.Vehicles;

/// <summary>Feels garbage trucks: each enters with its first part and has left with its last.</summary>
public abstract class GarbageTruckZone : Component
{
    readonly List<Collider> inside = new(8);

    protected override void OnDisabled() => Forget();

    protected override void OnTriggerEnter(Contact contact)
    {
        if (TruckOf(contact.Other).OrNull() is not { } truck)
            return;
        var isNew = !Holds(truck);
        inside.Add(contact.Other);
        if (isNew)
            OnTruckEntered(truck);
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (inside.Remove(contact.Other) && TruckOf(contact.Other).OrNull() is { } truck && !Holds(truck))
            OnTruckLeft(truck);
    }

    protected abstract void OnTruckEntered(GarbageTruckManager truck);

    protected abstract void OnTruckLeft(GarbageTruckManager truck);

    /// <summary>All who are inside: once it is switched off, it feels nobody leave.</summary>
    protected void Forget() => inside.Clear();

    bool Holds(GarbageTruckManager truck)
    {
        foreach (var part in inside)
            if (part.Exists() && part.Object == truck.Object)
                return true;
        return false;
    }

    static GarbageTruckManager? TruckOf(Collider other) => other.Object.Tag == Tags.Vehicle ? other.Find<GarbageTruckManager>() : null;
}
