namespace App.Vehicles;

/// <summary>
/// A mesh that takes dents. The one on a vehicle's body hears of all its hits and hands each to the part that was hit. The
/// mesh is copied with its first dent, so that whole vehicles share theirs.
/// </summary>
public sealed class ImpactDeformable : Component, IRepairable
{
    /// <summary>Metres a second; faster hits dent no more.</summary>
    const float IMPACT_MAX_VELOCITY = 50;

    /// <summary>Square of the speed over the hardness below which nothing is dented.</summary>
    const float SoftestHit = 0.25f;

    /// <summary>Metres of a dent for each metre a second.</summary>
    const float DentPerSpeed = 0.02f;

    const float SmallestDent = 0.025f, LeastHardness = 0.01f;

    public float Hardness = 1;

    /// <summary>Metres; 0 for any.</summary>
    public float MaxDeformationRadius;

    /// <summary>Metres that a vertex can be moved altogether; 0 for any way.</summary>
    public float MaxVertexMov;

    /// <summary>0 to 1: how crumpled a dent looks.</summary>
    public float RandomFactorDeformation;

    /// <summary>Along the world's axes.</summary>
    public Vector3 DeformationsScale = Vector3.One;
    public bool DeformMeshCollider;
    public bool LimitDeformationToMeshBounds = true;
    public bool RecalculateNormals = true;

    /// <summary>Its alpha says how much of it is seen.</summary>
    public Color DeformedColor = new(0, 0, 0, 1);

    /// <summary>Metres of movement after which the colour is complete; 0 for no colouring.</summary>
    public float ColorDeformationDistance;

    /// <summary>Keeps its own settings instead of those of the body it hangs on.</summary>
    public bool OverrideMaster;

    /// <summary>What is dented; the own object's when there is none.</summary>
    public MeshRenderer? MeshFilter;

    readonly List<ImpactDeformable> allDeformables = new(4);
    readonly Dictionary<Collider, ImpactDeformable> byCollider = [];
    MeshCache? rest;
    Mesh? mesh;
    Color[] originalColors = [];
    Bounds moved = Bounds.Empty;
    float? structuralDamage;
    bool updatePending;

    /// <summary>After the mesh has changed.</summary>
    public event Action<ImpactDeformable>? OnDeform;

    /// <summary>Point and force of a dent, in the mesh's own space.</summary>
    public event Action<ImpactDeformable, Vector3, Vector3>? OnDeformForce;

    /// <summary>Touches no longer dent it; calls still do.</summary>
    public bool IsDisabled { get; set; }

    public Collision LastContact { get; private set; }

    /// <summary>The dented form, or the shared one while there are no dents.</summary>
    public Vector3[] Vertices => (mesh ?? MeshFilter.OrNull()?.mesh)?.Positions ?? [];

    /// <summary>How much this mesh is bent: the mean way of its vertices, in metres, more along its thin axes.</summary>
    public float StructuralDamage => mesh is null ? 0 : structuralDamage ??= Measure();

    /// <summary>Of this mesh and all below it.</summary>
    public float AverageStructuralDamage
    {
        get
        {
            var (sum, count) = (0f, 0);
            foreach (var part in allDeformables)
                if (part.Exists() && part.MeshFilter.Exists())
                    (sum, count) = (sum + part.StructuralDamage, count + 1);
            return count == 0 ? 0 : sum / count;
        }
    }

    protected override void OnCreated()
    {
        if (!OverrideMaster && FindMaster().OrNull() is { } master)
            TakeSettings(master);
        MeshFilter = MeshFilter.OrNull() ?? Find<MeshRenderer>();
        FindAllBelow(allDeformables, includeInactive: true);
        if (MeshFilter.OrNull()?.mesh is { } shared)
            MeshCache.Of(shared).HaveCopyReady();
    }

    protected override void OnDestroyed() => ShareAgain();

    protected override void OnCollisionEnter(Collision collision)
    {
        // The body's own one tells the others.
        if (IsDisabled || collision.Own.Body.OrNull()?.Object != Object || collision.OtherObject.Tag == Tags.FragmentableObject)
            return;
        var velocity = collision.OtherObject.Tag == Tags.Impactor && collision.OtherObject.TryFind(out IImpactor? impactor)
            ? impactor.Force
            : collision.RelativeVelocity * WeightOf(collision);
        if (velocity.Length() > IMPACT_MAX_VELOCITY)
            velocity = Vector3.Normalize(velocity) * IMPACT_MAX_VELOCITY;
        PartOf(collision.Own).Touch(collision, velocity);
    }

    /// <summary>What marks without pushing presses in the way it looks.</summary>
    protected override void OnTriggerEnter(Contact contact)
    {
        if (IsDisabled || contact.Other.Object.Tag != Tags.Impactor || contact.Own.Body.OrNull()?.Object != Object
            || !contact.Other.TryFind(out IImpactor? impactor))
            return;
        var fist = contact.Other.Transform;
        PartOf(contact.Own).Deform(fist.Position, fist.Forward * (impactor.Force.Length() * DentPerSpeed));
    }

    /// <summary>People and bins leave no dents like those of walls and cars.</summary>
    internal static float WeightOf(in Collision collision) => collision.OtherBody.Exists() && !collision.OtherBody.isKinematic
        ? MathF.Min(1, 3 * collision.OtherBody.mass / collision.Own.Body!.mass) : 1;

    /// <summary>Both in the world; the force's length is the strength of the blow.</summary>
    public void Deform(Vector3 point, Vector3 force)
    {
        if (!Bind())
            return;
        Hardness = MathF.Max(Hardness, LeastHardness);
        RandomFactorDeformation = Math.Clamp(RandomFactorDeformation, 0, 1);
        var space = MeshFilter!.Transform;
        var localPoint = space.InverseTransformPoint(point);
        var localForce = Maths.SafeDivide(space.InverseTransformDirection(force) / Hardness, space.LocalScale);
        var radius = localForce.Length();
        if (MaxDeformationRadius > 0)
            radius = MathF.Min(radius, MaxDeformationRadius);
        if (radius < SmallestDent || !Dent(localPoint, localForce, radius))
            return;
        ApplyLater();
        OnDeformForce?.Invoke(this, localPoint, localForce);
    }

    /// <param name="percentual">The share of the way back, 0 to 1.</param>
    /// <param name="point">In the world; with a radius, only what lies closer is mended.</param>
    public void Repair(float percentual, Vector3? point = null, float? radius = null)
    {
        if (mesh is null || !MeshFilter.Exists())
            return;
        var center = MeshFilter.Transform.InverseTransformPoint(point ?? default);
        var limit = point.HasValue && radius.HasValue ? radius.Value * radius.Value : 0;
        var changed = false;
        for (var i = 0; i < mesh.Positions.Length; i++)
        {
            ref var vertex = ref mesh.Positions[i];
            if (vertex == rest!.Vertices[i] || limit > 0 && Vector3.DistanceSquared(vertex, center) >= limit)
                continue;
            vertex = percentual >= 1 ? rest.Vertices[i] : Vector3.Lerp(vertex, rest.Vertices[i], percentual);
            if (ColorDeformationDistance > 0)
                mesh.Colors[i] = Color.Lerp(mesh.Colors[i], ColorAtRest(i), percentual);
            moved = moved.With(vertex);
            changed = true;
        }
        if (changed)
            Apply();
    }

    public void Repair()
    {
        Object.Active = true;
        Repair(1);
        if (originalColors.Length == 0)
            ShareAgain();
    }

    /// <summary>Gives the whole mesh a colour that repairs bring back.</summary>
    public void Paint(Color color)
    {
        if (!Bind())
            return;
        mesh!.Colors.AsSpan().Fill(color);
        mesh.Changed();
        SetCurrentVertexColorsAsOriginal();
    }

    public void SetCurrentVertexColorsAsOriginal()
    {
        if (Bind())
            originalColors = [.. mesh!.Colors];
    }

    /// <summary>The part above that has the body.</summary>
    ImpactDeformable? FindMaster()
    {
        if (Find<Body>().Exists())
            return null;
        for (var above = Object.Parent; above.Exists(); above = above.Parent)
            if (above.TryFind(out ImpactDeformable? master) && above.Find<Body>().Exists())
                return master;
        return null;
    }

    void TakeSettings(ImpactDeformable master)
    {
        (Hardness, MaxVertexMov, RandomFactorDeformation) = (master.Hardness, master.MaxVertexMov, master.RandomFactorDeformation);
        (DeformationsScale, DeformMeshCollider) = (master.DeformationsScale, master.DeformMeshCollider);
        (DeformedColor, ColorDeformationDistance) = (master.DeformedColor, master.ColorDeformationDistance);
    }

    ImpactDeformable PartOf(Collider collider)
    {
        if (!byCollider.TryGetValue(collider, out var part) || !part.Exists())
            byCollider[collider] = part = collider.Find<ImpactDeformable>().OrNull() ?? this;
        return part;
    }

    void Touch(in Collision collision, Vector3 velocity)
    {
        var speed = velocity.Length();
        if (speed * speed / MathF.Max(Hardness, LeastHardness) < SoftestHit)
            return;
        var closing = Vector3.Dot(velocity, collision.Normal);
        if (closing <= 0)
            return;
        LastContact = collision;
        for (var i = 0; i < collision.Points.Count; i++)
            Deform(collision.Points[i], collision.Normal * (closing * DentPerSpeed));
    }

    /// <summary>Prepares the own copy of the mesh.</summary>
    bool Bind()
    {
        if (mesh is not null)
            return true;
        if (!MeshFilter.Exists())
            return false;
        if (MeshFilter.mesh is not { } shared)
        {
            Log.Error($"Shared Mesh is null. [{MeshFilter.Object.Name}] parent [{Object.Root.Name}]");
            return false;
        }
        rest = MeshCache.Of(shared);
        MeshFilter.mesh = mesh = rest.LendCopy();
        return true;
    }

    /// <summary>Without dents it needs no mesh of its own; the next one who is hit gets it.</summary>
    void ShareAgain()
    {
        if (mesh is null)
            return;
        if (MeshFilter.Exists())
            MeshFilter.mesh = rest!.Shared;
        if (DeformMeshCollider && TryFind(out MeshCollider? solid))
            solid.mesh = rest!.Shared;
        rest!.TakeBack(mesh);
        mesh = null;
        (structuralDamage, updatePending) = (null, false);
    }

    bool Dent(Vector3 point, Vector3 force, float radius)
    {
        var changed = false;
        var crumple = Chance.Value;
        var space = MeshFilter!.Transform.Rotation;
        var isScaled = DeformationsScale != Vector3.One;
        for (var i = 0; i < mesh!.Positions.Length; i++)
        {
            ref var vertex = ref mesh.Positions[i];
            var distance = Vector3.DistanceSquared(vertex, point);
            if (distance > radius * radius)
                continue;
            var move = force * (1 - distance / (radius * radius));
            if (RandomFactorDeformation > 0)
                move *= 1 - RandomFactorDeformation + RandomFactorDeformation * Luck(rest!.Vertices[i], crumple);
            if (isScaled)
                move = Vector3.Transform(Vector3.Transform(move, space) * DeformationsScale, Quaternion.Conjugate(space));
            vertex = Limited(vertex + move, i);
            moved = moved.With(vertex);
            changed = true;
        }
        return changed;
    }

    /// <summary>0 to 1, the same for all vertices at one place, or the mesh would tear at its edges.</summary>
    static float Luck(Vector3 place, float seed)
    {
        var noise = MathF.Sin(Vector3.Dot(place, new(127.1f, 311.7f, 74.7f)) + seed * 61) * 43758.55f;
        return noise - MathF.Floor(noise);
    }

    Vector3 Limited(Vector3 vertex, int index)
    {
        if (LimitDeformationToMeshBounds)
            vertex = rest!.Bounds.ClosestPoint(vertex);
        var offset = vertex - rest!.Vertices[index];
        var way = offset.Length();
        if (ColorDeformationDistance > 0)
            mesh!.Colors[index] = Color.Lerp(ColorAtRest(index), DeformedColor with { A = ColorAtRest(index).A },
                Math.Clamp(way * way / (ColorDeformationDistance * ColorDeformationDistance), 0, 1) * DeformedColor.A);
        return MaxVertexMov > 0 && way > MaxVertexMov ? rest.Vertices[index] + offset * (MaxVertexMov / way) : vertex;
    }

    Color ColorAtRest(int vertex) => originalColors.Length > 0 ? originalColors[vertex] : rest!.ColorOf(vertex);

    /// <summary>All dents of a frame cost one update.</summary>
    void ApplyLater()
    {
        structuralDamage = null;
        updatePending = true;
    }

    protected override void OnEndOfFrame()
    {
        if (updatePending)
            Apply();
    }

    void Apply()
    {
        updatePending = false;
        structuralDamage = null;
        if (RecalculateNormals)
            mesh!.RenewNormals(moved);
        moved = Bounds.Empty;
        mesh!.Changed();
        if (DeformMeshCollider && TryFind(out MeshCollider? solid))
            solid.mesh = mesh;
        OnDeform?.Invoke(this);
    }

    float Measure()
    {
        var sum = Vector3.Zero;
        for (var i = 0; i < mesh!.Positions.Length; i++)
            sum += Vector3.Abs(mesh.Positions[i] - rest!.Vertices[i]);
        return (sum / Math.Max(1, mesh.Positions.Length) * rest!.SizeFactor).Length();
    }
}
