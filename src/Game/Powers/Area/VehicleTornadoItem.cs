/*
 * Keeps a vehicle in the whirl and whatever can be paralysed below it, with lift and axis read
 * from the tornado. Without a Body, mass and holder stay unset and nothing is held, so the release
 * has nothing to let go.
 */
namespace App.Powers;

/// <summary>A vehicle in the tornado: nobody drives it until it is let go.</summary>
public sealed class VehicleTornadoItem : TornadoItemBase
{
    const float ParalysisSeconds = 3;

    readonly List<IParalyzable> paralyzables = new(4);
    HeldVehicle? held;

    protected override float TornadoLift => Tornado.VehicleTornadoLift;

    protected override Vector3 RotateAxis => Tornado.VehicleRotationAxis;

    protected override void OnInitialized()
    {
        FindAllBelow(paralyzables);
        Paralyze(ParalysisSeconds);
        if (!TryFind(out Body? body))
            return;
        (HolderRigidBody, Mass) = (body, body.mass);
        held = HeldVehicle.Take(body);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        Paralyze(ParalysisSeconds);
    }

    protected override void OnReleased() => held.OrNull()?.LetGo();

    /// <summary>Whoever has got out meanwhile is free.</summary>
    void Paralyze(float duration)
    {
        // The list is filled once at the start, so only this check notices who has left; whoever
        // gets in later is not on it.
        foreach (var part in paralyzables)
            if (part.Exists() && part.Object.IsBelow(Object))
                part.Paralyze(duration);
    }
}
