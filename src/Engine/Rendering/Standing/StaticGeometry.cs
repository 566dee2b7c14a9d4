namespace Engine.Rendering;

/// <summary>
/// Sorts static renderers into blocks by neighbourhood and surface. New ones wait for the next picture, so that placing
/// thousands of objects costs little and their poses are settled when they are read.
/// </summary>
internal sealed class StaticGeometry
{
    /// <summary>
    /// Of a size class: the largest radius, how far such things are seen, and the edge of their squares, in metres.
    /// </summary>
    static readonly (float Radius, float SeenFrom, float Cell)[] details =
        [(0.3f, 60, 32), (0.8f, 160, 32), (2, 400, 64), (float.MaxValue, float.MaxValue, 128)];

    /// <summary>
    /// Models with levels of detail have squares of their own, so that all levels of a thing change at one distance. Those that
    /// change far away have wider ones: nobody sees by how much the distance is missed.
    /// </summary>
    const float LevelCell = 48, FarChange = 200, FarLevelCell = 128;

    /// <summary>One in so many is asked each picture whether it has moved after all.</summary>
    const int MoveChecks = 32;

    readonly Dictionary<StaticBlockKey, StaticBlock> byKey = [];
    readonly List<MeshRenderer> members = [];
    readonly List<MeshRenderer> arriving = [];
    int turn;

    public List<StaticBlock> Blocks { get; } = [];

    /// <summary>Blending, overlays and overrides need a renderer of its own.</summary>
    public static bool Takes(MeshRenderer renderer)
    {
        if (!renderer.isStatic || renderer.Overrides is not null || renderer.mesh is not { IsSkinned: false } mesh
            || renderer.materials.Length > mesh.Submeshes.Length)
            return false;
        foreach (var material in renderer.materials)
            if (material.blend != BlendMode.Opaque)
                return false;
        return true;
    }

    public void Add(MeshRenderer renderer) => arriving.Add(renderer);

    public void Remove(MeshRenderer renderer)
    {
        if (renderer.StaticIndex < 0)
        {
            arriving.Remove(renderer);
            return;
        }
        TakeOut(renderer);
        var last = members[^1];
        // It takes the place that becomes free.
        last.StaticIndex = renderer.StaticIndex;
        members[last.StaticIndex] = last;
        members.RemoveAt(members.Count - 1);
        renderer.StaticIndex = -1;
    }

    public void Update()
    {
        if (Material.BakedOneChanged)
            TakeOutChangedColors();
        for (var i = turn++ % MoveChecks; i < members.Count; i += MoveChecks)
            if (members[i].HasMoved)
                PutElsewhere(members[i]);
        foreach (var renderer in arriving)
        {
            renderer.StaticIndex = members.Count;
            members.Add(renderer);
            PutIn(renderer);
        }
        arriving.Clear();
    }

    void PutIn(MeshRenderer renderer)
    {
        var (mesh, bounds) = (renderer.mesh!, renderer.Bounds);
        var radius = bounds.Extents.Length();
        var (_, to, edge) = details[0];
        for (var i = 1; radius > details[i - 1].Radius; i++)
            (_, to, edge) = details[i];
        var from = 0f;
        var place = bounds.Center;
        if (renderer.HasLevels)
        {
            ((from, to, var change), place) = (renderer.DetailRange, renderer.Transform.Position);
            edge = change < FarChange ? LevelCell : FarLevelCell;
        }
        var square = new Vector4(MathF.Floor(place.X / edge) * edge, MathF.Floor(place.Z / edge) * edge, edge, edge);
        for (var part = 0; part < mesh.Submeshes.Length; part++)
        {
            var material = renderer.materials[Math.Min(part, renderer.materials.Length - 1)];
            var surface = material.IsPlain ? null : material;
            var key = new StaticBlockKey(
                square, renderer.Object.Layer, renderer.castsShadow, from, to, renderer.HasLevels, surface);
            if (!byKey.TryGetValue(key, out var block))
                Blocks.Add(byKey[key] = block = new(key));
            block.Add(renderer, mesh, mesh.Submeshes[part], material);
        }
    }

    void PutElsewhere(MeshRenderer renderer)
    {
        TakeOut(renderer);
        PutIn(renderer);
    }

    void TakeOut(MeshRenderer renderer)
    {
        var places = renderer.StaticPlaces;
        while (places.Count > 0)
        {
            // Taken off first, since another part of the same renderer may move into the gap.
            var (block, index) = places[^1];
            places.RemoveAt(places.Count - 1);
            block.RemoveAt(index);
            if (!block.IsEmpty)
                continue;
            byKey.Remove(block.Key);
            Blocks.Remove(block);
        }
    }

    /// <summary>A colour that changes once will change again: its surfaces move to blocks that read it at drawing.</summary>
    void TakeOutChangedColors()
    {
        Material.BakedOneChanged = false;
        foreach (var renderer in members)
            if (Array.Exists(renderer.materials, static material => material.IsLively)
                && renderer.StaticPlaces.Exists(static place => place.Block.Key.Surface is null))
                PutElsewhere(renderer);
    }
}
