namespace Engine.Rendering;

/// <summary>Steps from a plain shape to a model. Each gives a new mesh and leaves the old one as it was.</summary>
public static class MeshEdits
{
    public static Mesh Moved(this Mesh mesh, float x, float y, float z) =>
        mesh.Transformed(Matrix4x4.CreateTranslation(x, y, z));

    /// <summary>Pitch, yaw and roll in degrees.</summary>
    public static Mesh Turned(this Mesh mesh, float pitch = 0, float yaw = 0, float roll = 0) =>
        mesh.Transformed(Matrix4x4.CreateFromQuaternion(Maths.Euler(new(pitch, yaw, roll))));

    public static Mesh Scaled(this Mesh mesh, float by) => mesh.Scaled(by, by, by);

    /// <summary>A negative factor mirrors: <c>Scaled(-1, 1, 1)</c> makes a left hand of a right one.</summary>
    public static Mesh Scaled(this Mesh mesh, float x, float y, float z) =>
        mesh.Transformed(Matrix4x4.CreateScale(x, y, z));

    /// <summary>Moves the lowest point to height 0.</summary>
    public static Mesh Standing(this Mesh mesh) => mesh.Moved(0, -mesh.Bounds.Min.Y, 0);

    public static Mesh Transformed(this Mesh mesh, Matrix4x4 pose) => mesh.Reshaped(
        position => Vector3.Transform(position, pose), normal => TurnNormal(normal, pose), pose.GetDeterminant() < 0);

    public static Mesh Tinted(this Mesh mesh, Color color) => mesh.Colored((_, own) => own * color);

    /// <summary>Multiplies a colour that runs from the lowest to the highest point: dirt at the foot, light at the top.</summary>
    public static Mesh Graded(this Mesh mesh, Color bottom, Color top)
    {
        var (low, height) = (mesh.Bounds.Min.Y, Math.Max(mesh.Bounds.Size.Y, 1e-6f));
        return mesh.Colored((position, own) => own * Color.Lerp(bottom, top, (position.Y - low) / height));
    }

    /// <summary>Opens wherever it hides what the camera follows (<see cref="Camera.Subject"/>), as leaves do.</summary>
    public static Mesh Yielding(this Mesh mesh) => mesh.Colored(static (_, own) => own with { A = Color.Yields });

    /// <summary>The leaves belong to a larger crown, with which they open.</summary>
    public static Mesh Within(this Mesh mesh, Bounds crown) => new(mesh) { Whole = crown };

    /// <summary>Opens as bridges do: also beside an eye that knows where its subject is going.</summary>
    public static Mesh Bridging(this Mesh mesh) => mesh.Colored(static (_, own) => own with { A = Color.Opens });

    /// <summary>
    /// Thins out right before the eye, so that nobody sees it from within, and before what the camera follows: for posts and small
    /// things that the camera does not go around.
    /// </summary>
    public static Mesh Vanishing(this Mesh mesh) =>
        mesh.Colored(static (_, own) => own.A < 1 ? own : own with { A = Color.Vanishes });

    /// <param name="corners">Tells of each whether it thins out; the others stay as they are.</param>
    public static Mesh Vanishing(this Mesh mesh, bool[] corners)
    {
        var colors = mesh.Vanishing().Colors;
        for (var i = 0; i < colors.Length; i++)
            if (!corners[i])
                colors[i] = i < mesh.Colors.Length ? mesh.Colors[i] : Color.White;
        return new(mesh) { Colors = colors };
    }

    /// <summary>Moves every vertex by a rule and works the normals out anew, for tapered, bent and dented forms.</summary>
    public static Mesh Bent(this Mesh mesh, Func<Vector3, Vector3> rule) =>
        mesh.Reshaped(rule, normal => normal, false).Smoothed(35);

    /// <summary>Adds a shape that it can take on: the rule tells where a vertex lies then.</summary>
    public static Mesh WithShape(this Mesh mesh, Func<Vector3, Vector3> rule) =>
        new(mesh) { BlendShapes = [.. mesh.BlendShapes, Array.ConvertAll(mesh.Positions, place => rule(place) - place)] };

    /// <summary>Takes its shapes on, each by so much: 0 not at all, 1 fully. Those without a weight don't show.</summary>
    public static Mesh Shaped(this Mesh mesh, params ReadOnlySpan<float> weights)
    {
        var shapes = Math.Min(weights.Length, mesh.BlendShapes.Length);
        if (shapes == 0)
            return mesh;
        var shaped = mesh.Copy();
        for (var shape = 0; shape < shapes; shape++)
            for (var i = 0; i < shaped.Positions.Length; i++)
                shaped.Positions[i] += mesh.BlendShapes[shape][i] * weights[shape];
        shaped.RenewNormals(shaped.Bounds);
        return shaped;
    }

    /// <summary>Gives every triangle its own flat normal.</summary>
    public static Mesh Faceted(this Mesh mesh) => mesh.Smoothed(0);

    /// <summary>Leaves out the corners without which the surface lies nowhere farther than so many metres from where it was.</summary>
    public static Mesh Thinned(this Mesh mesh, float error) => MeshThinning.Thin(mesh, error);

    /// <summary>Rounds the light over edges that bend by less than so many degrees and keeps sharper ones sharp.</summary>
    public static Mesh Smoothed(this Mesh mesh, float sharpest = 60) => NormalSmoothing.Apply(mesh, sharpest);

    internal static Vector3 TurnNormal(Vector3 normal, in Matrix4x4 pose)
    {
        // With cofactors instead of an inverse, uneven scales turn normals rightly and flat ones do no harm.
        var x = new Vector3(pose.M11, pose.M12, pose.M13);
        var y = new Vector3(pose.M21, pose.M22, pose.M23);
        var z = new Vector3(pose.M31, pose.M32, pose.M33);
        var turned = Vector3.Cross(y, z) * normal.X + Vector3.Cross(z, x) * normal.Y + Vector3.Cross(x, y) * normal.Z;
        var length = turned.Length() * MathF.Sign(pose.GetDeterminant());
        return length == 0 ? normal : turned / length;
    }

    static Mesh Reshaped(this Mesh mesh, Func<Vector3, Vector3> place, Func<Vector3, Vector3> turn, bool mirrored) => new(mesh)
    {
        Positions = Array.ConvertAll(mesh.Positions, p => place(p)),
        Normals = Array.ConvertAll(mesh.Normals, n => turn(n)),
        Indices = mirrored ? Reversed(mesh.Indices) : mesh.Indices,
    };

    /// <summary>Gives each corner a colour by its place and its present colour.</summary>
    public static Mesh Colored(this Mesh mesh, Func<Vector3, Color, Color> rule)
    {
        var colors = new Color[mesh.Positions.Length];
        for (var i = 0; i < colors.Length; i++)
            colors[i] = rule(mesh.Positions[i], i < mesh.Colors.Length ? mesh.Colors[i] : Color.White);
        return new(mesh) { Colors = colors };
    }

    static int[] Reversed(int[] indices)
    {
        var reversed = (int[])indices.Clone();
        for (var i = 0; i < reversed.Length; i += 3)
            (reversed[i + 1], reversed[i + 2]) = (reversed[i + 2], reversed[i + 1]);
        return reversed;
    }
}
