using static App.Vehicles.GarbageSettings;

namespace App.Vehicles;

/// <summary>Puts a dumpster back that was destroyed, knocked loose or carried off, when the player is far away.</summary>
public sealed class DumpsterController : Component
{
    public SceneObject FreshDumpster = null!;
    public SceneObject? Wreck;

    readonly DurationTimer TrackDestroyTimer = new();
    ContainerParameters containerParameters = null!;

    bool IsPlayerFar => ServiceLocator.GetPlayerModel().Transform.OrNull() is not { } player
        || Vector3.Distance(player.Position, Transform.Position) > ClearDistance;

    protected override void OnCreated()
    {
        containerParameters = FreshDumpster.Find<ContainerParameters>()!;
        Wreck.SetActiveSafe(false);
    }

    protected override void OnFrame()
    {
        if (TrackDestroyTimer.Running())
        {
            if (!TrackDestroyTimer.Done() || !IsPlayerFar)
                return;
            TrackDestroyTimer.Stop();
            OnReviveDumpster(useDefaultPosition: true);
        }
        else if ((containerParameters.PhysicActivated || containerParameters.IsAway) && IsPlayerFar)
        {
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
        if (!Wreck.Exists())
            return;
        Wreck.Transform.SetPose(FreshDumpster.Transform.Position, FreshDumpster.Transform.Rotation);
        FreshDumpster.Active = false;
        Wreck.Active = true;
        Wreck.Find<Body>().OrNull()?.AddExplosionForce(ExplosionForce, Transform.Position, ExplosionRadius, 0, ForceMode.Force);
        TrackDestroyTimer.Run(TimeToDestroyWrack);
    }
}
