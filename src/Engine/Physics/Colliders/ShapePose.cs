namespace Engine.Physics;

/// <summary>Where a collider's shape lies in its body, or in the world for a static one.</summary>
internal readonly record struct ShapePose(Vector3 Position, Quaternion Rotation, Vector3 Scale)
{
    public static ShapePose InWorld(Transform transform, Vector3 center) =>
        new(transform.TransformPoint(center), transform.Rotation, ScaleOf(transform.LocalToWorld));

    /// <summary>Worked out from the local poses in between, so that it does not change by a bit while the body moves.</summary>
    public static ShapePose InBody(Transform transform, Body body, Vector3 center)
    {
        var toBody = Matrix4x4.Identity;
        var rotation = Quaternion.Identity;
        for (var at = transform; at != body.Transform; at = at.Parent!)
        {
            toBody *= Matrix4x4.CreateScale(at.LocalScale) * Matrix4x4.CreateFromQuaternion(at.LocalRotation)
                * Matrix4x4.CreateTranslation(at.LocalPosition);
            rotation = at.LocalRotation * rotation;
        }
        toBody *= Matrix4x4.CreateScale(body.Transform.WorldScale);
        return new(Vector3.Transform(center, toBody), Quaternion.Normalize(rotation), ScaleOf(toBody));
    }

    static Vector3 ScaleOf(in Matrix4x4 matrix) => new(
        new Vector3(matrix.M11, matrix.M12, matrix.M13).Length(),
        new Vector3(matrix.M21, matrix.M22, matrix.M23).Length(),
        new Vector3(matrix.M31, matrix.M32, matrix.M33).Length());
}
