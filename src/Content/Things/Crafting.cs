using static Content.Things.Placing;

namespace Content.Things;

/// <summary>Short words for the parts that props are made of. Everything stands on the given point.</summary>
static class Crafting
{
    /// <summary>In metres. One distance for all, so that neighbours are drawn together.</summary>
    const float DetailUntil = 115;

    /// <summary>In metres. From here on posts and wires are thinner than a pixel, and crowns are mere spots.</summary>
    const float OutlineUntil = 280;

    /// <summary>Half the diagonal of the largest thing that vanishes, in metres.</summary>
    const float SmallRadius = 2.9f;

    public static Mesh Box(Color color, float width, float height, float depth, float x = 0, float y = 0, float z = 0) =>
        Shapes.Box(width, height, depth).Moved(x, y + height / 2, z).Tinted(color);

    /// <summary>An upright post, cone or disc; nobody sees it from below.</summary>
    public static Mesh Post(
        Color color, float radius, float height, float x = 0, float y = 0, float z = 0, int sides = 6, float? top = null)
    {
        Vector2 head = new(0, height), foot = new(radius, 0);
        return Shapes.Lathe(top == 0 ? [head, foot] : [head, new(top ?? radius, height), foot], sides).Moved(x, y, z)
            .Tinted(color);
    }

    /// <summary>A post whose top is hidden in something else.</summary>
    public static Mesh Trunk(Color color, float radius, float height, float top, int sides = 4) =>
        Shapes.Lathe([new(top, height), new(radius, 0)], sides).Tinted(color);

    /// <summary>A straight bar from one point to another.</summary>
    public static Mesh Beam(Color color, Vector3 from, Vector3 to, float thickness)
    {
        var pose = Matrix4x4.CreateFromQuaternion(Maths.LookRotation(to - from)) * Matrix4x4.CreateTranslation((from + to) / 2);
        return Shapes.Box(thickness, thickness, Vector3.Distance(from, to)).Transformed(pose).Tinted(color);
    }

    /// <summary>The struts inside a girder, to and fro between height 0 and the given one.</summary>
    public static Mesh Zigzag(Color color, float length, float height, int parts, float thickness)
    {
        var bars = new Mesh[parts];
        for (var i = 0; i < parts; i++)
            bars[i] = Beam(color, new(length * i / parts - length / 2, i % 2 * height, 0),
                new(length * (i + 1) / parts - length / 2, (i + 1) % 2 * height, 0), thickness);
        return Shapes.Combine(bars);
    }

    /// <summary>The same thing several times, each moved on by a step.</summary>
    public static Mesh Row(this Mesh mesh, int count, float x, float y = 0, float z = 0)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < count; i++)
            builder.Add(mesh, Matrix4x4.CreateTranslation(x * i, y * i, z * i));
        return builder.Build(mesh.Name);
    }

    /// <summary>The same thing several times around the upright axis.</summary>
    public static Mesh Ring(this Mesh mesh, int count)
    {
        var builder = new MeshBuilder();
        for (var i = 0; i < count; i++)
            builder.Add(mesh, Matrix4x4.CreateRotationY(i * MathF.Tau / count));
        return builder.Build(mesh.Name);
    }

    /// <summary>Adds what is only seen from nearby.</summary>
    /// <param name="until">In metres.</param>
    public static SceneObject Detailed(this SceneObject thing, Mesh detail, float until = DetailUntil)
    {
        var renderer = new MeshRenderer { mesh = detail, isStatic = true, castsShadow = false };
        return thing.With(renderer).SeenUntil(until, renderer);
    }

    /// <summary>A plain model takes its place where nobody can tell the two apart.</summary>
    public static SceneObject Simplified(this SceneObject thing, Mesh distant)
    {
        var (near, far) = (thing.Find<MeshRenderer>()!, new MeshRenderer { mesh = distant, isStatic = true });
        return thing.With(far).With(new LodGroup
        {
            levels = { new() { until = OutlineUntil, renderers = [near] }, new() { renderers = [far] } },
        });
    }

    /// <summary>All of it is made of posts, bars or wires.</summary>
    public static SceneObject Slender(this SceneObject thing) =>
        thing.SeenUntil(OutlineUntil, [.. thing.Components.OfType<MeshRenderer>()]);

    /// <summary>
    /// Leaves out what is small as soon as it is far away. All small things of a neighbourhood are drawn at once, so this saves
    /// more than it would for each alone.
    /// </summary>
    public static SceneObject Trimmed(this SceneObject thing)
    {
        var small = thing.Components.OfType<MeshRenderer>()
            .Where(renderer => renderer.mesh!.Bounds.Extents.Length() < SmallRadius).ToArray();
        return small.Length > 0 && !thing.Components.OfType<LodGroup>().Any() ? thing.SeenUntil(DetailUntil, small) : thing;
    }

    /// <param name="distance">In metres.</param>
    public static SceneObject SeenUntil(this SceneObject thing, float distance, params Renderer[] renderers) =>
        thing.With(new LodGroup { levels = { new() { until = distance, renderers = renderers } } });

    /// <summary>As solid as an upright post.</summary>
    public static SceneObject Upright(string name, Mesh mesh, float radius, float height) => Scenery(name, mesh.Vanishing())
        .With(new CapsuleCollider { center = new(0, height / 2, 0), radius = radius, height = height });

    public static SceneObject Climbable(this SceneObject thing)
    {
        thing.Layer = Layers.Climbable;
        return thing;
    }

    /// <summary>Ground for whatever comes down on it: a mech could never leave a thing that it only bumps against.</summary>
    public static SceneObject AsGround(this SceneObject thing)
    {
        thing.Layer = Layers.Ground;
        return thing;
    }

    public static SceneObject Sized(this SceneObject thing, float by)
    {
        thing.Transform.LocalScale = new(by);
        return thing;
    }
}
