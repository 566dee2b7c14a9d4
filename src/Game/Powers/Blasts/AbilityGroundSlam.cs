namespace App.Powers;

/// <summary>A blow on the ground that throws everybody around over.</summary>
public sealed class AbilityGroundSlam : AbilityBlast
{
    protected override void OnActivated(Vector3 position)
    {
        Transform.Position = GroundBelow(OwnersPlace);
        ShowEffect();
        Explode(Transform.Position);
    }

    /// <summary>Out of a jump, too, but not high in the air.</summary>
    protected override bool CanActivate() =>
        base.CanActivate() && Vector3.Distance(OwnersPlace, GroundBelow(OwnersPlace)) <= GetFinalRadius();
}
