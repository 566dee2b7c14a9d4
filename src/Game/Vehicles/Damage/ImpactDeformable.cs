namespace App.Vehicles;

/// <summary>
/// A mesh that takes dents. The one on a vehicle's body hears of all its hits and hands each to the part that was hit.
/// </summary>
public sealed class ImpactDeformable : Component, IRepairable
{
    /// <summary>Metres a second; faster hits dent no more.</summary>
    const float IMPACT_MAX_VELOCITY = 50;

    /// <summary>Square of the speed over the hardness below which nothing is dented.</summary>
    const float SoftestHit = 0.25f;

    /// <summary>Metres of a dent for each metre a second.</summary>
    const float DentPerSpeed = 0.02f;

    /// <summary>Whoever weighs less than this share of the vehicle dents it less.</summary>
    const float FullWeight = 1 / 3f;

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
    readonly DentedMesh dents;
    bool updatePending;

    public ImpactDeformable() => dents = new(this);

    public delegate bool DeformationColor(ImpactDeformable sender, ref Color color);

    /// <summary>After the mesh has changed.</summary>
    public event Action<ImpactDeformable>? OnDeform;

    /// <summary>Point and force of a dent, in the mesh's own space.</summary>
    public event Action<ImpactDeformable, Vector3, Vector3>? OnDeformForce;

    /// <summary>Asked for each vertex that a dent tints: may change the colour, or answer false to leave the old one.</summary>
    public event DeformationColor? OnGetDeformationColor;

    /// <summary>Touches no longer dent it; calls still do.</summary>
    public bool IsDisabled { get; set; }

    public Collision LastContact { get; private set; }

    /// <summary>The dented form, or the shared one while there are no dents.</summary>
    public Vector3[] Vertices => (dents.Mesh ?? MeshFilter.OrNull()?.mesh)?.Positions ?? [];

    /// <summary>The places of all vertices, for another of its kind; null as long as it is whole.</summary>
    public Vector3[]? Dents
    {
        get => StructuralDamage > 0 ? [.. Vertices] : null;
        set
        {
            if (value?.Length != Vertices.Length || !Bind())
                return;
            dents.Take(value);
            updatePending = true;
        }
    }

    /// <summary>How much this mesh is bent, in metres.</summary>
    public float StructuralDamage => dents.Damage;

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
            : collision.RelativeVelocity * ShareOfBlow(collision);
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

    internal bool Tints(ref Color color) => OnGetDeformationColor?.Invoke(this, ref color) ?? true;

    /// <summary>0 to 1: people and bins leave no dents like those of walls and cars.</summary>
    internal static float ShareOfBlow(in Collision collision) => collision.OtherBody.Exists() && !collision.OtherBody.isKinematic
        ? ShareOfBlow(collision.OtherBody.mass, collision) : 1;

    internal static float ShareOfBlow(float mass, in Collision collision) =>
        MathF.Min(1, mass / (collision.Own.Body!.mass * FullWeight));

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
        if (radius < SmallestDent || !dents.Dent(localPoint, localForce, radius, space.Rotation))
            return;
        updatePending = true;
        OnDeformForce?.Invoke(this, localPoint, localForce);
    }

    /// <summary>Pushes in what holds against usual blows. All in the world.</summary>
    public void Crush(Vector3 point, Vector3 way, float radius)
    {
        if (!Bind())
            return;
        var (space, usual) = (MeshFilter!.Transform, (MaxVertexMov, RandomFactorDeformation));
        (MaxVertexMov, RandomFactorDeformation) = (way.Length(), 0);
        updatePending |= dents.Dent(space.InverseTransformPoint(point), space.InverseTransformDirection(way), radius, space.Rotation);
        (MaxVertexMov, RandomFactorDeformation) = usual;
    }

    /// <param name="percentual">The share of the way back, 0 to 1.</param>
    /// <param name="point">In the world; with a radius, only what lies closer is mended.</param>
    public void Repair(float percentual, Vector3? point = null, float? radius = null)
    {
        if (dents.Mesh is null || !MeshFilter.Exists())
            return;
        var center = MeshFilter.Transform.InverseTransformPoint(point ?? default);
        if (dents.Mend(percentual, center, point.HasValue ? radius ?? 0 : 0))
            Apply();
    }

    public void Repair()
    {
        Object.Active = true;
        Repair(1);
        if (!dents.IsPainted)
            ShareAgain();
    }

    /// <summary>Gives the whole mesh a colour that repairs bring back.</summary>
    public void Paint(Color color)
    {
        if (!Bind())
            return;
        dents.Paint(color);
        dents.KeepColors();
    }

    public void SetCurrentVertexColorsAsOriginal()
    {
        if (Bind())
            dents.KeepColors();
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

    /// <summary>How far a dent reaches, whether it ends with the mesh, and whether it is shaded anew stay the part's own.</summary>
    void TakeSettings(ImpactDeformable master)
    {
        (Hardness, MaxVertexMov, RandomFactorDeformation) = (master.Hardness, master.MaxVertexMov, master.RandomFactorDeformation);
        (DeformationsScale, DeformMeshCollider) = (master.DeformationsScale, master.DeformMeshCollider);
        (DeformedColor, ColorDeformationDistance) = (master.DeformedColor, master.ColorDeformationDistance);
    }

    ImpactDeformable PartOf(Collider collider) => collider.Find<ImpactDeformable>().OrNull() ?? this;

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
        if (dents.Mesh is not null)
            return true;
        if (!MeshFilter.Exists())
            return false;
        if (MeshFilter.mesh is not { } shared)
        {
            Log.Error($"Shared Mesh is null. [{MeshFilter.Object.Name}] parent [{Object.Root.Name}]");
            return false;
        }
        dents.Borrow(shared);
        MeshFilter.mesh = dents.Mesh;
        return true;
    }

    /// <summary>Without dents it needs no mesh of its own; the next one who is hit gets it.</summary>
    void ShareAgain()
    {
        if (dents.Mesh is null)
            return;
        var shared = dents.GiveBack();
        if (MeshFilter.Exists())
            MeshFilter.mesh = shared;
        if (DeformMeshCollider && TryFind(out MeshCollider? solid))
            solid.mesh = shared;
        updatePending = false;
    }

    /// <summary>All dents of a frame cost one update.</summary>
    protected override void OnEndOfFrame()
    {
        if (updatePending)
            Apply();
    }

    void Apply()
    {
        updatePending = false;
        dents.Show();
        if (DeformMeshCollider && TryFind(out MeshCollider? solid))
            solid.mesh = dents.Mesh;
        OnDeform?.Invoke(this);
    }
}
