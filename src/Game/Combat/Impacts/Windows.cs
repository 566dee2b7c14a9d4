namespace App.Weapons;

static class Windows
{
    /// <summary>The pane that a collider is: one of its own, or a part of a vehicle's body.</summary>
    public static FragmentablePart? At(Collider collider) =>
        FragmentablePart.TryGetFragmentablePart(collider).OrNull()
        ?? (collider.Object.Tag == Tags.VehicleCollider ? collider.Find<FragmentablePart>() : null);
}
