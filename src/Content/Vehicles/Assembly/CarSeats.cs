using Content.Vehicles.Bodywork;

namespace Content.Vehicles.Assembly;

/// <summary>Where people sit in a car, and where they stand to get in.</summary>
sealed class CarSeats
{
    /// <summary>From the seat down to where the feet of somebody would be who sits there as the movements have it.</summary>
    const float SoleBelowSeat = 0.3f;

    /// <summary>Metres beside the car.</summary>
    const float BesideDoor = 0.5f;

    /// <summary>Metres beyond the car's end, where one stands who doesn't fit between the car and what is beside it.</summary>
    const float Corner = 0.75f;

    readonly SceneObject driver, passenger, leftHandle, rightHandle;

    public CarSeats(CarShape shape)
    {
        (driver, passenger) = (Seat("Sit Point", shape, -1), Seat("Passenger Sit Point", shape, 1));
        (leftHandle, rightHandle) = (Handle("Handle Trigger", shape, -1), Handle("Passenger Handle Trigger", shape, 1));
    }

    public SceneObject[] All => [driver, passenger, leftHandle, rightHandle];

    public void Fit(VehicleComponents hub, CarLoosePanels panels)
    {
        (hub.sitPoint, hub.passengerSitPoint) = (driver.Transform, passenger.Transform);
        (hub.handleTrigger, hub.passengerHandleTrigger) = (leftHandle.Transform, rightHandle.Transform);
        (hub.door, hub.passengerDoor) = (panels.LeftDoor.Transform, panels.RightDoor.Transform);
        (hub.doorReservator, hub.passengerDoorReservator) = (leftHandle.Find<DoorReservator>(), rightHandle.Find<DoorReservator>());
    }

    static SceneObject Seat(string name, CarShape shape, int side) => new(name)
    {
        Transform = { LocalPosition = new(side * shape.SeatAside, shape.SeatHeight - SoleBelowSeat, shape.SeatAhead + 0.16f) },
    };

    static SceneObject Handle(string name, CarShape shape, int side)
    {
        var along = (shape.DoorFront + shape.DoorRear) / 2 - 0.1f;
        var middle = (shape.Nose + shape.Tail) / 2;
        var handle = new SceneObject(name)
        {
            Tag = side < 0 ? Tags.HandleTrigger : Tags.PassengerHandleTrigger, Layer = Layers.IgnoreRaycast,
            Components =
            {
                new SphereCollider { isTrigger = true, radius = 0.9f, center = new(0, 0.9f, 0) },
                // Down to the ground, because it speaks for the whole car: above shallow water, that would count as dry.
                new BoxCollider
                {
                    isTrigger = true, center = new(side * (middle - along), 0.7f, BesideDoor / 2),
                    size = new(shape.Nose - shape.Tail + Corner * 2, 1.4f, BesideDoor),
                },
                new DoorReservator(),
            },
        };
        handle.Transform.SetLocalPose(new(side * (shape.Side.At(0) + BesideDoor), 0, along), Maths.Euler(0, -side * 90));
        return handle;
    }
}
