using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>Draws what moves, bends or blends. Things with the same mesh and surface go to the graphics card together.</summary>
internal sealed class MoverPainter(SurfaceBrush brush, MeshStore meshes)
{
    readonly StrokeList solid = new(), blending = new();
    readonly List<Instance> instances = [];
    readonly GlObject stream = new(GlKind.Buffer);

    public int Picture { get; set; }

    public void Collect(ScenePass pass)
    {
        solid.Clear();
        blending.Clear();
        foreach (var renderer in RenderWorld.Movers)
        {
            if (pass.IsShadow && !renderer.castsShadow)
                continue;
            var mesh = renderer switch
            {
                MeshRenderer rigid => rigid.mesh,
                SkinnedMeshRenderer skinned => skinned.mesh,
                _ => null,
            };
            if (mesh is null)
                continue;
            var bounds = renderer.Bounds;
            if (pass.View.Shows(renderer, bounds) && pass.Shows(bounds))
                AddParts(pass, renderer, mesh.SeenFrom(DetailDistance(pass, bounds)), bounds);
        }
    }

    public void DrawSolid() => Draw(solid.Sorted());

    /// <summary>Far ones first.</summary>
    public void DrawBlending() => Draw(blending.Sorted());

    /// <summary>Shadows are too soft to show details.</summary>
    static float DetailDistance(ScenePass pass, in Bounds bounds)
    {
        var distance = bounds.Distance(pass.View.Eye) / QualitySettings.DetailReach;
        return pass.IsShadow ? MathF.Max(distance, DistantCopies.Nearest * 2) : distance;
    }

    void AddParts(ScenePass pass, Renderer renderer, Mesh mesh, in Bounds bounds)
    {
        var materials = renderer.materials;
        var parts = mesh.Submeshes.Length;
        var traits = brush.ShadowsOn(bounds) | (renderer is SkinnedMeshRenderer ? SurfaceTraits.Skinned : SurfaceTraits.Instanced);
        for (var i = 0; i < Math.Max(parts, materials.Length); i++)
        {
            var onTop = i >= parts;
            var look = Look.Of(materials[Math.Min(i, materials.Length - 1)], renderer.Overrides, onTop);
            var stroke = new Stroke(renderer, mesh, onTop ? new(0, mesh.Indices.Length) : mesh.Submeshes[i], look, traits);
            if (look.Blend == BlendMode.Opaque)
                solid.Add(SolidKey(stroke), stroke);
            else if (!pass.IsShadow)
                blending.Add(BlendingKey(stroke, bounds.Distance(pass.View.Eye)), stroke);
        }
    }

    /// <summary>Overlays last, then by surface, then by mesh. Equal hashes of different things only cost a draw call.</summary>
    static ulong SolidKey(in Stroke stroke) =>
        (stroke.Look.OnTop ? 1UL << 63 : 0)
        | (ulong)(uint)RuntimeHelpers.GetHashCode(stroke.Look.Surface) << 31
        | (uint)RuntimeHelpers.GetHashCode(stroke.Mesh) + (uint)stroke.Part.Start + (uint)stroke.Traits & 0x7FFFFFFF;

    static ulong BlendingKey(in Stroke stroke, float distance) =>
        (ulong)(stroke.Look.Surface!.queue + 32768) << 40
        | (ulong)(uint.MaxValue - BitConverter.SingleToUInt32Bits(distance)) << 1
        | (stroke.Look.OnTop ? 1UL : 0);

    void Draw(ReadOnlySpan<Stroke> strokes)
    {
        if (strokes.Length == 0)
            return;
        instances.Clear();
        foreach (ref readonly var stroke in strokes)
            instances.Add(new(stroke.Renderer.Transform.LocalToWorld, ((Color)stroke.Look.Tint).Packed, stroke.Look.Sheen));
        GpuMesh.Fill<Instance>(ArrayBuffer, stream, CollectionsMarshal.AsSpan(instances), StreamDraw);

        for (var first = 0; first < strokes.Length;)
        {
            ref readonly var stroke = ref strokes[first];
            var end = first + 1;
            while (end < strokes.Length && stroke.JoinsWith(strokes[end]))
                end++;
            var mesh = meshes.Of(stroke.Mesh);
            if (stroke.Renderer is SkinnedMeshRenderer skinned)
            {
                Dip(stroke, stroke.Look);
                brush.Program.Set("bones", skinned.Palette(Picture));
                mesh.Draw(stroke.Part.Start, stroke.Part.Count);
            }
            else
            {
                Dip(stroke, stroke.Look with { Tint = Vector4.One, Sheen = 0 });
                mesh.Draw(stroke.Part.Start, stroke.Part.Count, stream, first, end - first);
            }
            first = end;
        }
    }

    void Dip(in Stroke stroke, in Look look)
    {
        brush.Dip(stroke.Traits, look);
        if (look.Surface?.spot is { } spot)
            brush.Program.Set("toSpot", stroke.Renderer.Transform.WorldToLocal * spot);
    }
}
