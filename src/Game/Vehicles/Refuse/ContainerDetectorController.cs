namespace App.Vehicles;

/// <summary>
/// Feels which dumpster the fork can take: only one that stands square to it. One that the player pushes rolls into his fork.
/// </summary>
public sealed class ContainerDetectorController : Component
{
    /// <summary>Metres from the fork to one that it can't hold any more, whatever has moved it away from there.</summary>
    const float Lost = 5;

    /// <summary>Looked at again while the truck straightens up before it.</summary>
    ContainerParameters? touched;

    GarbageTruckManager? garbagetruckManager;

    public ContainerParameters? ActualContainer { get; set; }

    protected override void OnCreated() => garbagetruckManager = FindAbove<GarbageTruckManager>();

    protected override void OnDisabled() => ActualContainer = touched = null;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (IsDumpster(contact.Other))
            touched = contact.Other.FindAbove<ContainerParameters>();
    }

    protected override void OnTriggerExit(Contact contact)
    {
        if (!IsDumpster(contact.Other) || contact.Other.FindAbove<ContainerParameters>().OrNull() is not { } left)
            return;
        if (left == touched)
            touched = null;
        if (left == ActualContainer)
            ActualContainer = null;
    }

    protected override void OnPhysicsStep()
    {
        if (!garbagetruckManager.Exists())
            return;
        // The fork would lift that one again and again, and none at which it stands.
        if (garbagetruckManager.IsDrivenByPlayer && ActualContainer.Exists()
            && Vector3.Distance(ActualContainer.Transform.Position, Transform.Position) > Lost)
            ActualContainer = null;
        if (!touched.Exists())
            return;
        if (garbagetruckManager.IsDrivenByPlayer && garbagetruckManager.PitchforkIsDown && garbagetruckManager.ComesFor(touched))
            touched.RollInto(garbagetruckManager.Transform);
        if (!ActualContainer.Exists() && IsSquare(garbagetruckManager.Transform, touched.Transform))
            ActualContainer = touched;
    }

    static bool IsDumpster(Collider other) => other.Object.Tag == Tags.Dumpster && other.Object.Name == GarbageSettings.ContactColliderName;

    static bool IsSquare(Transform truck, Transform dumpster) =>
        MathF.Abs(Maths.Angle(truck.Forward, dumpster.Forward)
            - GarbageSettings.DumpsterCorrectAngle) <= GarbageSettings.DumpsterAngleTolerance;
}
