namespace App.Powers;

public sealed class VehicleTornadoItem : TornadoItemBase
{
    const float ParalysisSeconds = 3, CaughtDrag = 1;

    readonly List<IParalyzable> paralyzables = new(4);
    float drag, angularDrag;
    FrozenAxes constraints;

    protected override float TornadoLift => Tornado.VehicleTornadoLift;

    protected override Vector3 RotateAxis => Tornado.VehicleRotationAxis;

    protected override void OnInitialized()
    {
        FindAllBelow(paralyzables);
        Paralyze(ParalysisSeconds);
        if (!TryFind(out Body? body))
            return;
        (HolderRigidBody, Mass) = (body, body.mass);
        (drag, angularDrag, constraints) = (body.drag, body.angularDrag, body.frozen);
        (body.drag, body.angularDrag, body.useGravity, body.frozen) = (CaughtDrag, 0, true, FrozenAxes.None);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Paralyze(ParalysisSeconds);
    }

    protected override void OnReleased()
    {
        if (HolderRigidBody.OrNull() is { } body)
            (body.drag, body.angularDrag, body.frozen) = (drag, angularDrag, constraints);
    }

    void Paralyze(float duration)
    {
        foreach (var part in paralyzables)
            if (part.Exists())
                part.Paralyze(duration);
    }
}
