namespace App.Powers;

/// <summary>A burning mountain falls onto the aim, which must not be too far away.</summary>
public class AbilityLargeMeteor : AbilityFallingBody
{
    /// <summary>Metres.</summary>
    public float maxRange = 40;

    VirtualTarget? virtualTarget;

    public override float GetFinalRange() => maxRange + maxRange * PlayerOwner.GetAttributeValuePercentual(AttributeType.GolemRange);

    protected override void OnInitialized() => virtualTarget = ServiceLocator.Get<VirtualTarget>();

    protected override bool CanActivate() => base.CanActivate() && IsInReach();

    protected virtual bool IsInReach() => virtualTarget.Exists() && virtualTarget.Hitting
        && Vector3.Distance(virtualTarget.Hit.Point, OwnersPlace) <= GetFinalRange();

    /// <summary>It comes out of the sky that the player looks at.</summary>
    protected override void Place(Vector3 position)
    {
        var view = ServiceLocator.GetCamera();
        Transform.SetPose(position, Maths.Euler(0, view.Exists() ? view.Transform.EulerAngles.Y : 0));
    }

    protected override Vector3 WayOut(Vector3 away) => away * Chance.Range(1, 1.5f) + Vector3.UnitY * Chance.Range(0.01f, 0.1f);
}
