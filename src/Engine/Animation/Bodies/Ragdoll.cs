namespace Engine.Animation;

/// <summary>
/// Lets an animated person fall limp and get up again. Sits beside the animator; the skeleton has its bodies from
/// <see cref="RagdollParts"/>.
/// </summary>
public sealed class Ragdoll : Component
{
    /// <summary>Clips that begin flat on the ground: on the back with the feet ahead, on the belly with the head ahead.</summary>
    public string standUpFromBack = "Base Layer.StandUpFromBack";
    public string standUpFromBelly = "Base Layer.StandUpFromBelly";

    /// <summary>From lying as the body fell to lying as the clip begins.</summary>
    public float blendSeconds = 0.5f;

    /// <summary>Off when somebody else takes the person's own body out of the simulation, and its collider.</summary>
    public bool switchesBody = true;

    static readonly List<RayHit> below = new(32);
    static readonly List<Collider> colliders = new(8);

    readonly List<Body> parts = [];
    readonly Quaternion[] lyingTurns = new Quaternion[HumanSkeleton.BoneCount];
    readonly Vector3[] joints = new Vector3[HumanSkeleton.BoneCount];
    Animator animator = null!;
    Vector3 lyingHips;
    Quaternion lyingTurn;
    float blend;

    public bool IsLimp { get; private set; }

    /// <summary>On the way from lying limp into the movement.</summary>
    public bool IsBlending => blend > 0;

    /// <summary>Got up from the back the last time.</summary>
    public bool WasOnBack { get; private set; }

    /// <summary>The height of the highest thing under the hips that is not the person; null while he falls from far above.</summary>
    public float? GroundBelow
    {
        get
        {
            below.Clear();
            PhysicsQuery.RayAll(Bone(HumanBone.Hips).Position + Vector3.UnitY * 0.3f, -Vector3.UnitY, below, 5, triggers: Triggers.Ignore);
            foreach (var hit in below)
                if (!hit.Collider.Object.IsBelow(Object))
                    return hit.Point.Y;
            return null;
        }
    }

    protected override void OnCreated()
    {
        animator = Find<Animator>().OrNull()
            ?? throw new InvalidOperationException($"The ragdoll on '{Object.Name}' needs an animator beside it.");
        foreach (var body in FindAllBelow<Body>(includeInactive: true))
            if (body.Object.Tag == RagdollParts.Tag)
                parts.Add(body);
    }

    /// <summary>Goes on with the speed that the person has, plus a push.</summary>
    public void Fall(Vector3 push = default)
    {
        if (IsLimp)
            return;
        IsLimp = true;
        blend = 0;
        foreach (var bone in HumanSkeleton.ParentsFirst)
            joints[(int)bone] = Bone(bone).LocalPosition;
        animator.Enabled = false;
        var velocity = TryFind(out Body? body) ? body.Velocity : default;
        SetLimp(true);
        Throw(velocity + push);
    }

    /// <summary>A limp body never flies as a statue: it tips over the way it goes, and forearms and shins are late.</summary>
    public void Throw(Vector3 velocity)
    {
        const float tipping = 0.35f, lateness = 0.25f, fastest = 8;
        var way = Maths.MoveTowards(Vector3.Zero, Maths.Flat(velocity), fastest);
        var (middle, spin) = (Bone(HumanBone.Hips).Position, Vector3.Cross(Vector3.UnitY, way) * tipping);
        foreach (var part in parts)
        {
            part.Velocity = velocity + Vector3.Cross(spin, part.Transform.Position - middle);
            if (part.TryFind(out HingeJoint? _))
                part.Velocity -= way * lateness;
            part.AngularVelocity = spin;
        }
    }

    /// <summary>The person stands up where the body lies, from back or belly.</summary>
    public void StandUp()
    {
        if (!IsLimp)
            return;
        var ground = GroundBelow;
        WakeUp();
        animator.Play(WasOnBack ? standUpFromBack : standUpFromBelly);
        animator.PoseNow();
        var shift = Maths.Flat(lyingHips - Bone(HumanBone.Hips).Position);
        Transform.Position = (Transform.Position + shift) with { Y = ground ?? lyingHips.Y };
        Blend();
    }

    /// <summary>Goes on with whatever the animator plays, where the body floats.</summary>
    public void Float()
    {
        if (!IsLimp)
            return;
        WakeUp();
        animator.PoseNow();
        Transform.Position += lyingHips - Bone(HumanBone.Hips).Position;
        Blend();
    }

    /// <summary>Lies and rises no more, as if nothing had happened: for somebody who begins anew elsewhere.</summary>
    public void Reset()
    {
        if (IsLimp)
        {
            SetLimp(false);
            PutTogether();
        }
        if (IsLimp || IsBlending)
            (animator.Enabled, animator.alwaysPosed) = (true, false);
        (IsLimp, blend) = (false, 0);
    }

    /// <summary>Takes the body back and turns the person the way it lies.</summary>
    void WakeUp()
    {
        IsLimp = false;
        Remember();
        SetLimp(false);
        WasOnBack = Bone(HumanBone.Hips).Forward.Y > 0;
        var ahead = Bone(HumanBone.Head).Position - (Bone(HumanBone.LeftFoot).Position + Bone(HumanBone.RightFoot).Position) / 2;
        PutTogether();
        Transform.Rotation = Maths.LookRotation(Maths.Flat(WasOnBack ? -ahead : ahead));
        animator.Enabled = animator.alwaysPosed = true;
        blend = 1;
    }

    protected override void OnLateFrame()
    {
        if (blend <= 0)
            return;
        blend -= Time.Delta / blendSeconds;
        if (blend > 0)
            Blend();
        else
            animator.alwaysPosed = false;
    }

    void SetLimp(bool limp)
    {
        foreach (var part in parts)
        {
            part.isKinematic = !limp;
            SwitchColliders(part, limp);
        }
        if (!switchesBody)
            return;
        if (TryFind(out Body? body))
            body.isKinematic = limp;
        SwitchColliders(this, !limp);

        static void SwitchColliders(Component owner, bool on)
        {
            // Triggers on a bone are there to be hit in any pose.
            colliders.Clear();
            owner.FindAll(colliders);
            foreach (var collider in colliders)
                if (!collider.isTrigger)
                    collider.Enabled = on;
        }
    }

    /// <summary>
    /// A blow pulls the joints apart a little, and whoever fell while he had no size has lost them. Only the hips are placed by clips.
    /// </summary>
    void PutTogether()
    {
        foreach (var bone in HumanSkeleton.ParentsFirst)
            if (bone != HumanBone.Hips)
                Bone(bone).LocalPosition = joints[(int)bone];
    }

    void Remember()
    {
        var hips = Bone(HumanBone.Hips);
        (lyingHips, lyingTurn) = (hips.Position, hips.Rotation);
        foreach (var bone in HumanSkeleton.ParentsFirst)
            lyingTurns[(int)bone] = Bone(bone).LocalRotation;
    }

    void Blend()
    {
        var share = Maths.SmoothStep(blend);
        foreach (var bone in HumanSkeleton.ParentsFirst)
            Bone(bone).LocalRotation = Quaternion.Slerp(Bone(bone).LocalRotation, lyingTurns[(int)bone], share);
        var hips = Bone(HumanBone.Hips);
        hips.SetPose(Vector3.Lerp(hips.Position, lyingHips, share), Quaternion.Slerp(hips.Rotation, lyingTurn, share));
    }

    Transform Bone(HumanBone bone) => animator.GetBone(bone)!;
}
