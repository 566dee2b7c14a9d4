namespace App.Vehicles;

/// <summary>Sees to it that one person at a time uses a door.</summary>
public sealed class DoorReservator : Component
{
    Transform? reservator;

    public Transform? Reservator => reservator.OrNull();

    public bool Reserved => reservator.Exists();

    /// <summary>Somebody is on his way to it, for whom the driver waits. Whoever uses the door meanwhile goes first.</summary>
    public Transform? Expected { get; set; }

    public bool IsExpecting => Expected.Exists();

    /// <summary>False when somebody has it already, also when it is the same person.</summary>
    public bool Reserve(Transform person)
    {
        if (Reserved)
            return false;
        reservator = person;
        return true;
    }

    /// <summary>Only who has it can give it back.</summary>
    public bool ReleaseReservation(Transform person)
    {
        if (!Reserved || reservator != person)
            return false;
        reservator = null;
        return true;
    }
}
