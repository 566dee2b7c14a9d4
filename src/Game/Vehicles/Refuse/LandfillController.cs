namespace App.Vehicles;

/// <summary>Where garbage trucks tip their load. Only the one that a job leads to is lit and feels them.</summary>
public sealed class LandfillController : GarbageTruckZone
{
    public SceneObject? Effect;

    Collider sphereCollider = null!;

    protected override void OnCreated()
    {
        sphereCollider = this.GetComponentSafe<Collider>()!;
        DeactivateEffect();
    }

    public void ActivateEffect() => Show(true);

    public void DeactivateEffect() => Show(false);

    /// <summary>The end that is nearer came in first.</summary>
    protected override void OnTruckEntered(GarbageTruckManager truck) =>
        (truck.InLandfill, truck.InFront) = (true, DistanceTo(truck.Front) < DistanceTo(truck.Back));

    protected override void OnTruckLeft(GarbageTruckManager truck) => truck.InLandfill = false;

    void Show(bool isShown)
    {
        Effect.SetActiveSafe(isShown);
        sphereCollider.Enabled = isShown;
        // The truck that has tipped its load stands there yet, and nobody will tell when it leaves.
        Forget();
    }

    float DistanceTo(Transform end) => Vector3.Distance(end.Position, Transform.Position);
}
