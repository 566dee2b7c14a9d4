namespace App.Vehicles;

/// <summary>How much of a vehicle one of its parts is.</summary>
/// <param name="ColliderVolume">In cubic metres of the box around its collider; 0 without one.</param>
readonly record struct DeformationData(ImpactDeformable Part, float ColliderVolume)
{
    public static DeformationData Of(ImpactDeformable part) =>
        new(part, part.Find<Collider>().OrNull() is { } collider ? VolumeOf(collider.Bounds) : 0);

    public static float VolumeOf(Bounds bounds) => bounds.Size.X * bounds.Size.Y * bounds.Size.Z;
}
