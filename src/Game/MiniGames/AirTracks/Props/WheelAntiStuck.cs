namespace App.AirTracks;

/// <summary>Lets a wheel grow where it has sunk into an edge, so that it rolls over it.</summary>
public sealed class WheelAntiStuck : Component
{
    /// <summary>How soon it has its new size: the higher, the sooner.</summary>
    const float Rate = 10;

    /// <summary>The cosine between axle and surface from which on the wheel only scrapes along it, as on a rail.</summary>
    const float Scraping = 0.5f;

    public bool useWheelAntiStuck = true;

    /// <summary>They fan out over the underside, across so many degrees.</summary>
    public int raysNumber = 36;
    public float raysMaxAngle = 180;

    /// <summary>Metres.</summary>
    public float wheelWidth = 0.25f;

    /// <summary>What one sees of the wheel.</summary>
    public Transform? wheelModel;

    Wheel _wheelCollider = null!;
    CarController carController = null!;
    Body body = null!;
    float orgRadius;

    protected override void OnCreated()
    {
        _wheelCollider = this.GetComponentSafe<Wheel>()!;
        carController = FindAbove<CarController>()!;
        body = carController.Find<Body>()!;
        orgRadius = _wheelCollider.radius;
    }

    protected override void OnFrame()
    {
        // Parked cars need no help.
        if (body.isKinematic || body.IsSleeping || useWheelAntiStuck && !wheelModel.Exists())
            return;
        var wanted = orgRadius + (useWheelAntiStuck ? Depth(wheelModel!) : 0);
        _wheelCollider.radius = Maths.LerpUnclamped(_wheelCollider.radius, wanted, Time.Delta * Rate);
    }

    /// <summary>Metres by which something reaches into the wheel.</summary>
    float Depth(Transform model)
    {
        var (deepest, radius) = (0f, _wheelCollider.radius);
        var aside = model.Right * (wheelWidth / 2);
        for (var i = 0; i <= raysNumber; i++)
        {
            var pitch = (180 - raysMaxAngle) / 2 + raysMaxAngle / raysNumber * i;
            var direction = Transform.TransformDirection(
                Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, _wheelCollider.steerAngle) * Maths.Euler(pitch, 0)));
            for (var side = -1; side <= 1; side++)
                if (PhysicsQuery.Ray(model.Position + aside * side, direction, out var hit, radius, triggers: Triggers.Ignore)
                    && MathF.Abs(Vector3.Dot(hit.Normal, model.Right)) < Scraping && !hit.Collider.Object.IsBelow(carController.Object))
                    deepest = MathF.Max(deepest, radius - hit.Distance);
        }
        return deepest;
    }
}
