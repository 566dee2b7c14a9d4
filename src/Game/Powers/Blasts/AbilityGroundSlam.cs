namespace App.Powers;

/// <summary>A blow on the ground that throws everybody around over.</summary>
public sealed class AbilityGroundSlam : AbilityBlast
{
    protected override void OnActivated(Vector3 position)
    {
        Transform.Position = Owner.Transform.Position;
        ShowEffect();
        Explode(Owner.Transform.Position);
        Rest();
    }
}
