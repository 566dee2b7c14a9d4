/*
 * Turns the movers that a pass shows into strokes, one for each part or overlay, sorts them and
 * draws neighbours that join in one call. Collect comes first, as DrawSolid and DrawBlending only
 * read the two lists that it refills for its pass. Draw then works in two rounds: it writes poses
 * and bones into the picture's memory and sends them, and after that makes the draw calls that
 * point there.
 */
using System.Runtime.CompilerServices;
using Platform.Graphics;
using static Platform.Graphics.GlDriver;

namespace Platform.Drawing;

/// <summary>Draws what moves, bends or blends. Things with the same mesh and surface go to the graphics card together.</summary>
internal sealed unsafe class MoverPainter(SurfaceBrush brush, MeshStore meshes, PictureMemory memory)
{
    readonly StrokeList solid = new(), blending = new();

    public void Collect(ScenePass pass)
    {
        solid.Clear();
        blending.Clear();
        foreach (var renderer in RenderWorld.Movers)
        {
            if (pass.IsShadow && !renderer.castsShadow)
                continue;
            if (MeshStore.MeshOf(renderer) is not { } mesh)
                continue;
            var bounds = renderer.Bounds;
            if (pass.View.Shows(renderer, bounds) && pass.Shows(bounds))
                AddParts(pass, renderer, mesh.SeenFrom(DetailDistance(pass, bounds)), bounds);
        }
    }

    public void DrawSolid() => Draw(solid.Sorted());

    /// <summary>Far ones first.</summary>
    public void DrawBlending() => Draw(blending.Sorted());

    /// <summary>
    /// As far away as it seems: a scope brings it nearer. Shadows are too soft to show details, but coarser copies lack whole legs.
    /// </summary>
    static float DetailDistance(ScenePass pass, in Bounds bounds)
    {
        // With a Zoom of 0.25 and a DetailReach of 1, something 100 metres away gets the mesh for
        // 25.
        var distance = bounds.Distance(pass.View.Eye) * pass.View.Zoom / QualitySettings.DetailReach;
        return pass.IsShadow ? MathF.Max(distance, DistantCopies.Nearest) : distance;
    }

    void AddParts(ScenePass pass, Renderer renderer, Mesh mesh, in Bounds bounds)
    {
        var materials = renderer.materials;
        var parts = mesh.Submeshes.Length;
        var traits = brush.ShadowsOn(bounds) | brush.LampsOn(bounds)
            | (renderer is SkinnedMeshRenderer ? SurfaceTraits.Skinned : SurfaceTraits.Instanced);
        // What has fallen over opens as it did when it stood.
        var opens = mesh.Yields && bounds.Distance(pass.View.Eye) < pass.OpensWithin ? SurfaceTraits.Yielding : SurfaceTraits.None;
        // Holds for all parts of the thing, while opens is added below only where the surface is
        // plain or its material yields.
        if (pass.Hides(renderer))
            traits |= SurfaceTraits.Yielding;
        // Parts and materials need not match in number. With 2 parts and 3 materials the third is
        // laid over the whole mesh; with 3 parts and 1 material all share that one. A mesh with
        // parts needs at least one material.
        for (var i = 0; i < Math.Max(parts, materials.Length); i++)
        {
            var onTop = i >= parts;
            var look = Look.Of(materials[Math.Min(i, materials.Length - 1)], renderer.Overrides, onTop);
            var stroke = new Stroke(renderer, mesh, onTop ? new(0, mesh.Indices.Length) : mesh.Submeshes[i], look,
                look.Surface is null or { yields: true } ? traits | opens : traits);
            // What blends has kept its material, since Look.Of drops it only from opaque looks,
            // and BlendingKey relies on that to read the queue. In a shadow pass it is left out.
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

    /// <summary>By queue, then from far to near, then what lies on top.</summary>
    static ulong BlendingKey(in Stroke stroke, float distance) =>
        (ulong)(stroke.Look.Surface!.queue + 32768) << 40
        | (ulong)(uint.MaxValue - BitConverter.SingleToUInt32Bits(distance)) << 1
        | (stroke.Look.OnTop ? 1UL : 0);

    /// <summary>
    /// Expects sorted strokes, because only neighbours are joined: if the first three of five join,
    /// they go out in one call and the next group starts at 3.
    /// </summary>
    void Draw(ReadOnlySpan<Stroke> strokes)
    {
        if (strokes.Length == 0)
            return;
        // One slot for each stroke, even for skinned ones that leave theirs unwritten, so that a
        // stroke's index is also the place of its pose. WriteBones takes more of this memory while
        // the slots are still being filled, so what was handed out must not move before it is
        // sent.
        var instances = memory.Take<Instance>(strokes.Length, out var poses);
        for (var i = 0; i < strokes.Length; i++)
            if (strokes[i].Renderer is SkinnedMeshRenderer skinned)
                WriteBones(skinned);
            else
                instances[i] = new(strokes[i].Renderer.Transform.LocalToWorld, ((Color)strokes[i].Look.Tint).Packed, strokes[i].Look.Sheen);
        // Has to come before the draw calls, which only name places in this memory.
        memory.Send();

        for (var first = 0; first < strokes.Length;)
        {
            ref readonly var stroke = ref strokes[first];
            var end = first + 1;
            while (end < strokes.Length && stroke.JoinsWith(strokes[end]))
                end++;
            var mesh = meshes.Of(stroke.Mesh);
            if (stroke.Renderer is SkinnedMeshRenderer skinned)
            {
                // Draws just this one stroke with its own bones, although first moves on to end.
                // Were skinned strokes ever to join, all but the first of a group would be
                // missing.
                Dip(stroke, stroke.Look);
                GL.BindBufferRange(UniformBuffer, 0, skinned.Drawn.Buffer, skinned.Drawn.At, PictureMemory.Skeleton);
                mesh.Draw(stroke.Part.Start, stroke.Part.Count);
            }
            else
            {
                // Tint and sheen may differ within a group, as each instance carries its own. The
                // brush therefore gets white and 0, not the values of the first stroke.
                Dip(stroke, stroke.Look with { Tint = Vector4.One, Sheen = 0 });
                mesh.Draw(stroke.Part.Start, stroke.Part.Count, poses, first, end - first);
            }
            first = end;
        }
    }

    /// <summary>Once a picture, however often it is drawn: in several materials, and as a shadow.</summary>
    void WriteBones(SkinnedMeshRenderer skinned)
    {
        if (skinned.Drawn.Picture == memory.Picture)
            return;
        // Three vectors for each bone, so 20 bones take 60. The place is valid only for the
        // picture noted with it, which is why they are stored together.
        skinned.WriteBones(memory.Take<Vector4>(skinned.BoneCount * 3, out var place));
        skinned.Drawn = (memory.Picture, place.Buffer, place.At);
    }

    void Dip(in Stroke stroke, in Look look)
    {
        brush.Dip(stroke.Traits, look);
        // Asks for both flags at once, so skinned things that yield don't get this value. A mesh
        // without a Whole counts as whole by its own bounds.
        if (stroke.Traits.HasFlag(SurfaceTraits.Yielding | SurfaceTraits.Instanced))
        {
            var bounds = stroke.Mesh.Whole ?? stroke.Mesh.Bounds;
            brush.Program.Set("whole", [new(bounds.Center, 1), new(WholeThings.Reach(bounds), 0)]);
        }
        // Leads from the world into the thing's own space and from there through the spot's
        // matrix, so the spot moves along with the thing.
        if (look.Surface?.spot is { } spot)
            brush.Program.Set("toSpot", stroke.Renderer.Transform.WorldToLocal * spot);
    }
}
