/*
 * Polls each frame and brings one dumpster home once the player is over 50 metres off, or absent,
 * and no vehicle stands there. A dumpster blown up with its truck is swapped for its wreck, and a
 * 45 second timer starts. While that timer runs, only its branch can revive the dumpster;
 * otherwise being loose, away or inactive is enough.
 */
using static App.Vehicles.GarbageSettings;

namespace App.Vehicles;

/// <summary>Puts a dumpster back that was destroyed, knocked loose or carried off, when the player is far away.</summary>
public sealed class DumpsterController : Component
{
    public SceneObject FreshDumpster = null!;
    public SceneObject? Wreck;

    static readonly Collider[] inTheWay = new Collider[8];

    readonly DurationTimer TrackDestroyTimer = new();
    ContainerParameters containerParameters = null!;

    bool IsPlayerFar => ServiceLocator.GetPlayerModel().Transform.OrNull() is not { } player
        || Vector3.Distance(player.Position, Transform.Position) > ClearDistance;

    /// <summary>Neither before his eyes nor into the car that he has parked there.</summary>
    bool CanComeBack => IsPlayerFar && !IsPlaceTaken();

    protected override void OnCreated()
    {
        containerParameters = FreshDumpster.Find<ContainerParameters>()!;
        Wreck.SetActiveSafe(false);
    }

    protected override void OnFrame()
    {
        if (TrackDestroyTimer.Running())
        {
            // A finished timer is stopped only once the place is clear, so this is tried again
            // each frame until then.
            if (!TrackDestroyTimer.Done() || !CanComeBack)
                return;
            TrackDestroyTimer.Stop();
            OnReviveDumpster(useDefaultPosition: true);
        }
        else if ((containerParameters.PhysicActivated || containerParameters.IsAway || !FreshDumpster.Active) && CanComeBack)
        {
            // The body goes first, so physics no longer moves the dumpster when it is put home.
            containerParameters.DeactivatePhysic();
            OnReviveDumpster(useDefaultPosition: true);
        }
    }

    public void OnReviveDumpster(bool useDefaultPosition)
    {
        FreshDumpster.Active = true;
        Wreck.SetActiveSafe(false);
        if (useDefaultPosition)
            containerParameters.ReturnHome();
    }

    public void OnDestroyDumpster()
    {
        // Without a wreck the dumpster stays active and no timer starts.
        if (!Wreck.Exists())
            return;
        Wreck.Transform.SetPose(FreshDumpster.Transform.Position, FreshDumpster.Transform.Rotation);
        FreshDumpster.Active = false;
        Wreck.Active = true;
        Wreck.Find<Body>().OrNull()?.AddExplosionForce(ExplosionForce, Transform.Position, ExplosionRadius, 0, ForceMode.Force);
        TrackDestroyTimer.Run(TimeToDestroyWrack);
    }

    bool IsPlaceTaken()
    {
        // Measured from this object, not from the dumpster, which may lie elsewhere; the query
        // takes half sizes.
        var room = containerParameters.MainCollider;
        var count = PhysicsQuery.OverlapBox(Transform.TransformPoint(room.center), room.size / 2, Transform.Rotation, inTheWay,
            Layers.Mask(Layers.Impact), Triggers.Ignore);
        for (var i = 0; i < count; i++)
            if (inTheWay[i].Body.OrNull()?.Object.Tag == Tags.Vehicle)
                return true;
        return false;
    }
}
