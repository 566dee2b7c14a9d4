namespace App.Weapons;

static class Plants
{
    /// <summary>The plant that a collider belongs to: on it or below, else above.</summary>
    public static DestroyableVegetation? At(Collider collider) =>
        collider.FindBelow<DestroyableVegetation>().OrNull() ?? collider.FindAbove<DestroyableVegetation>();
}
