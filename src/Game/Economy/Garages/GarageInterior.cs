namespace App.Garages;

/// <summary>
/// The room in which vehicles are kept. It looks when it is asked, for what explodes, is towed away or brought back to life
/// elsewhere leaves no room by its door.
/// </summary>
public class GarageInterior : Component
{
    readonly List<Collider> colliders = new(64);
    PlayerModel player = null!;
    BoxCollider room = null!;

    /// <summary>On foot or at the wheel.</summary>
    public bool IsPlayerInside
    {
        get
        {
            if (!player.Transform.Exists())
                return false;
            var way = Vector3.Abs(Vector3.Transform(player.Transform.Position - Middle, Quaternion.Conjugate(Transform.Rotation)));
            return way.X < room.size.X / 2 && way.Y < room.size.Y / 2 && way.Z < room.size.Z / 2;
        }
    }

    /// <summary>Also those that still stand in the door.</summary>
    public List<VehicleComponents> Vehicles { get; } = new(4);

    Vector3 Middle => Transform.Position + Vector3.Transform(room.center, Transform.Rotation);

    /// <summary>Of a kind that garages keep.</summary>
    public static VehicleComponents? VehicleOf(Collider collider) =>
        WhoIs.Resolve(collider, WhoIs.Masks.GarageInterior).GameObject.OrNull()?.Find<VehicleComponents>();

    /// <summary>Fills <see cref="Vehicles"/> anew.</summary>
    public List<VehicleComponents> FindVehicles()
    {
        Vehicles.Clear();
        colliders.Clear();
        PhysicsQuery.OverlapBox(Middle, room.size / 2, Transform.Rotation, colliders, triggers: Triggers.Ignore);
        foreach (var collider in colliders)
            if (VehicleOf(collider).OrNull() is { } vehicle && !Vehicles.Contains(vehicle))
                Vehicles.Add(vehicle);
        return Vehicles;
    }

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        room = this.GetComponentSafe<BoxCollider>()!;
    }
}
