/*
 * Takes limbs off a person by shrinking the bone almost to nothing and spawning a loose part from
 * the pool where it was. Each way in, be it a direct cut, an explosion, swelling or the timed
 * actions, ends in the longest CutBonePart, which records the cut in cutBones and lets Suffer deal
 * with what it means for the living. OnFrame runs the swelling and the three timers and switches
 * the component off once none is pending, so whatever starts one must set Enabled. ResetStates
 * undoes the cuts, the hiding and the timers from these same records.
 */
namespace App.AI;

/// <summary>Lets a person lose limbs, and gives them back in the next life.</summary>
public sealed class LimbController : Component, IResetable
{
    public SceneObject? bloodPrefab;
    public SceneObject? headPrefab;
    public SceneObject? leftHandPrefab;
    public SceneObject? rightHandPrefab;
    public SceneObject? leftLegPrefab;
    public SceneObject? rightLegPrefab;
    public AudioClip[] groundHitClips = [];

    /// <summary>Scale of the chest at which a swelling body bursts, and what it loses of it a second.</summary>
    const float InflateMax = 2, Deflation = 0.1f;

    /// <summary>Seconds from a burst until the body leaves the world.</summary>
    const float ResetDelay = 20;

    const float BurstForce = 20;

    /// <summary>Too small to be seen, and yet with a surface that catches the light where the skin closes over it.</summary>
    static readonly Vector3 gone = new(0.001f);

    /// <summary>Seconds from one lost limb to the next.</summary>
    static readonly FloatRange actionInterval = new(0.5f, 4);

    /// <summary>
    /// Paired by index with boneAlternativeTypes, so both need the same order and length:
    /// RightUpperLeg at index 3 becomes RightLowerLeg. The head stands last, so in Burst the other
    /// limbs go while he may still be alive.
    /// </summary>
    static readonly HumanBone[] boneTypes =
        [HumanBone.LeftLowerArm, HumanBone.RightLowerArm, HumanBone.LeftLowerLeg, HumanBone.RightLowerLeg, HumanBone.Head];

    /// <summary>A cut through one of these takes the bone at the same place above.</summary>
    static readonly HumanBone[] boneAlternativeTypes =
        [HumanBone.LeftUpperArm, HumanBone.RightUpperArm, HumanBone.LeftUpperLeg, HumanBone.RightUpperLeg, HumanBone.Neck];

    /// <summary>
    /// Parts and blood alike, each with the lease it had when spawned, which ResetStates hands back
    /// with it.
    /// </summary>
    readonly List<(Poolable Thing, int Lease)> poolContainer = [];
    readonly List<CutBone> cutBones = [];
    readonly List<SceneObject> hiddenParts = [];
    readonly DurationTimer resetTimer = new(), deathTimer = new(), actionTimer = new();
    Animator animator = null!;
    Health health = null!;
    AudioSource? audioSource;
    SceneObject? aggresor;
    ActionType actionType;
    float inflateValue = 1;

    Transform Chest => animator.GetBone(HumanBone.Chest).OrNull() ?? animator.GetBone(HumanBone.Spine)!;

    /// <summary>
    /// What still needs OnFrame. A new timer has to be added here too, or the component may switch
    /// itself off before it finishes.
    /// </summary>
    bool IsPending => inflateValue > 1 || resetTimer.Running() || deathTimer.Running() || actionTimer.Running();

    protected override void OnCreated()
    {
        animator = this.GetComponentInChildrenSafe<Animator>()!;
        health = this.GetComponentSafe<Health>()!;
        audioSource = Find<AudioSource>();
    }

    protected override void OnFrame()
    {
        if (inflateValue > 1)
        {
            // A chest at 1.5 takes five seconds to shrink back to 1, and never goes below.
            inflateValue = MathF.Max(1, inflateValue - Deflation * Time.Delta);
            ScaleChest();
        }
        if (resetTimer.TryFinish())
            Find<DestroyGameObject>().OrNull()?.Remove();
        if (deathTimer.TryFinish())
            Die();
        if (actionTimer.TryFinish())
            DoAction(actionType);
        // Asked last, because DoAction may just have started actionTimer again.
        if (!IsPending)
            Enabled = false;
    }

    public void CutBonePart(HumanBone boneToCut, SceneObject? aggresor, bool playFleshGroundHitSounds, bool displayBoneBlood) =>
        CutBonePart(boneToCut, aggresor, Vector3.Zero, playFleshGroundHitSounds, displayBoneBlood);

    /// <summary>A transform that belongs to no limb cuts nothing.</summary>
    public void CutBonePart(Transform boneCutTransform, SceneObject? aggresor, bool playFleshGroundHitSounds)
    {
        // An upper bone is passed on as it is; the longest overload turns it into the lower one.
        foreach (var types in (ReadOnlySpan<HumanBone[]>)[boneTypes, boneAlternativeTypes])
            foreach (var bone in types)
                if (GetBoneTransform(bone) == boneCutTransform)
                {
                    CutBonePart(bone, aggresor, playFleshGroundHitSounds, displayBoneBlood: true);
                    return;
                }
    }

    public void CutBonePart(HumanBone boneToCut, SceneObject? aggresor, Vector3 forceVector, bool playFleshGroundHitSounds,
        bool displayBoneBlood)
    {
        // LeftUpperArm is found at 0 and becomes LeftLowerArm, Neck becomes Head; a bone not found
        // gives -1 and stays what it is.
        var alternative = Array.IndexOf(boneAlternativeTypes, boneToCut);
        var type = alternative >= 0 ? boneTypes[alternative] : boneToCut;
        // A limb already cut must be refused: a second record would hold the shrunken scale, and
        // ResetStates would leave the limb tiny.
        if (GetBoneTransform(type).OrNull() is not { } bone || !IsPossibleCutBone(type))
            return;
        // Set before Suffer, since a lost head leads to Die, which blames whoever stands here.
        this.aggresor = aggresor;
        var part = Spawn(PartOf(type), bone.Position, bone.Rotation);
        part.OrNull()?.Find<LostLimb>().OrNull()?.TakeAfter(Object);
        // Recorded before the bone shrinks, as this is the only copy of its own scale. The part
        // may be null, and the limb is lost all the same.
        cutBones.Add(new(bone, bone.LocalScale, type, part));
        bone.LocalScale = gone;
        if (forceVector != Vector3.Zero)
            part.OrNull()?.Find<Body>().OrNull()?.AddForce(forceVector, ForceMode.Impulse);
        if (!health.Dead())
            Suffer(type);
        // Hung on the parent, because the cut bone is now scaled to a thousandth and would pass
        // that on to its children.
        if (displayBoneBlood && Spawn(bloodPrefab, bone.Position, bone.Rotation * Maths.Euler(0, 0, 180)).OrNull() is { } blood)
            blood.Object.SetParent(bone.Parent.OrNull()?.Object);
        if (playFleshGroundHitSounds && part.Exists())
            ListenTo(part.Object.AddUniqueComponent<FleshTrigger>());
    }

    /// <summary>All limbs fly off at once.</summary>
    public void ExplosionDead(SceneObject? aggresor)
    {
        Burst(aggresor);
        health.ApplyDamage(health.MaxHealth, DamageTypes.Punch, aggresor);
    }

    /// <summary>Swells the chest a little more; true when the body bursts, which it does once.</summary>
    public bool InflateToDead(float strenght, SceneObject? aggresor)
    {
        // A running resetTimer means that he has burst already.
        if (resetTimer.Running())
            return false;
        // Pushes of 0.3 in quick succession give 1.3, 1.6 and 1.9, and the fourth bursts him; with
        // pauses between them Deflation takes some back.
        inflateValue += strenght;
        ScaleChest();
        Enabled = true;
        if (inflateValue < InflateMax)
            return false;
        // No damage is dealt here: for the living it comes from the cut of the head, through
        // Suffer and Die.
        Burst(aggresor);
        return true;
    }

    /// <summary>
    /// Ends the loss of limbs and kills after this time. Die then blames the aggresor recorded
    /// last, as none is given here.
    /// </summary>
    public void StartDeathTimer(float time)
    {
        Enabled = true;
        deathTimer.Run(time);
        actionTimer.Stop();
    }

    /// <summary>
    /// The pause counts only for the first action; DoAction sets the later intervals itself.
    /// </summary>
    public void StartActions(ActionType actionType, float actionTimerPause, SceneObject? aggresor)
    {
        Enabled = true;
        actionTimer.Run(actionTimerPause);
        (this.actionType, this.aggresor) = (actionType, aggresor);
    }

    public void TryDoLongScream(bool bOnlyIfNotPlaying)
    {
        if (audioSource.Exists() && !(bOnlyIfNotPlaying && audioSource.IsPlaying))
            audioSource.PlayOneShot(Find<HumanFireManager>().OrNull()?.GetYellClips().GetRandomElement());
    }

    public bool DoesExistBone(HumanBone bone) => GetBoneTransform(bone).Exists();

    public bool IsCorrectBone(HumanBone bone) => boneTypes.Contains(bone);

    /// <summary>
    /// False for upper bones, although CutBonePart accepts them, because it converts them before it
    /// asks.
    /// </summary>
    public bool IsPossibleCutBone(HumanBone bone) => IsCorrectBone(bone) && !IsCut(bone);

    /// <summary>
    /// Only the bones themselves count, not what hangs below them, such as a finger.
    /// </summary>
    public bool IsTransformHand(Transform transform) => IsAny(
        transform, HumanBone.LeftUpperArm, HumanBone.RightUpperArm, HumanBone.LeftLowerArm, HumanBone.RightLowerArm);

    public bool IsTransformLeg(Transform transform) => IsAny(
        transform, HumanBone.LeftUpperLeg, HumanBone.RightUpperLeg, HumanBone.LeftLowerLeg, HumanBone.RightLowerLeg);

    public bool IsTransformHead(Transform transform) => IsAny(transform, HumanBone.Neck, HumanBone.Head);

    public Transform? GetBoneTransform(HumanBone bone) => animator.GetBone(bone);

    /// <summary>Not without the right hand.</summary>
    public bool CanShot() => !IsCut(HumanBone.RightLowerArm);

    public void PlayFleshHitGroundSound(Collider other)
    {
        if (other.Object.Layer == Layers.Ground)
            audioSource.OrNull()?.PlayOneShot(groundHitClips.GetRandomElement());
    }

    public void ResetStates()
    {
        // Before ScaleChest, which would otherwise keep the chest swollen.
        inflateValue = 1;
        foreach (var cut in cutBones)
            cut.Bone.LocalScale = cut.Scale;
        cutBones.Clear();
        ScaleChest();
        foreach (var (thing, lease) in poolContainer)
            thing.OrNull()?.Push(lease);
        poolContainer.Clear();
        // A timer left running would kill, maim or remove him in his next life.
        resetTimer.Stop();
        deathTimer.Stop();
        actionTimer.Stop();
        actionType = ActionType.LeperJab;
        foreach (var part in hiddenParts)
            part.SetActiveSafe(true);
        hiddenParts.Clear();
        Enabled = false;
    }

    /// <summary>Nobody sits on without a limb, walks without a leg, or lives without a head.</summary>
    void Suffer(HumanBone lost)
    {
        // Holds for every limb, so an arm costs him his seat too, but nothing more.
        FindAbove<VehicleComponents>().OrNull()?.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        if (lost is HumanBone.LeftLowerLeg or HumanBone.RightLowerLeg)
        {
            // The second leg finds the same controller still running and leaves it alone.
            var crawl = Object.AddUniqueComponent<CrawlController>();
            if (!crawl.Running())
                crawl.Run();
        }
        else if (lost == HumanBone.Head)
        {
            Die();
        }
    }

    void Die() => health.ApplyDamage(health.MaxHealth, aggresor.Exists() ? DamageTypes.Punch : 0, aggresor);

    void Burst(SceneObject? aggresor)
    {
        ScaleChest();
        // Limbs already lost are skipped by CutBonePart. The upward share of the force lies
        // between 8 and 20, so it is never zero and the parts always get their push.
        foreach (var bone in boneTypes)
            CutBonePart(bone, aggresor, BurstForce * new Vector3(Chance.Range(-1f, 1), Chance.Range(0.4f, 1), Chance.Range(-1f, 1)),
                playFleshGroundHitSounds: false, displayBoneBlood: false);
        // Object itself stays active even if it has a renderer: without it OnFrame would stop, and
        // resetTimer would never take the body away.
        foreach (var renderer in FindAllBelow<Renderer>())
            if (renderer is MeshRenderer or SkinnedMeshRenderer && renderer.Object != Object && hiddenParts.AddUnique(renderer.Object))
                renderer.Object.Active = false;
        Enabled = true;
        resetTimer.Run(ResetDelay);
    }

    void DoAction(ActionType actionType)
    {
        if (actionType != ActionType.LeperJab || health.Dead())
            return;
        // May draw a limb that is already gone; then nothing is cut, but he screams and the next
        // interval starts all the same.
        var bone = Chance.Of(boneTypes);
        CutBonePart(bone, aggresor, playFleshGroundHitSounds: true, displayBoneBlood: true);
        // He crawls from now on, which nobody can do who chokes.
        if (bone is HumanBone.LeftLowerLeg or HumanBone.RightLowerLeg && TryFind(out PlayerAnimatorHandler? handler))
            handler.Choke = 0;
        TryDoLongScream(bOnlyIfNotPlaying: false);
        FindBelow<AggressionTracker>().OrNull()?.SetAggresion();
        // Keeps the actions going until a call finds him dead and returns above without a new
        // interval.
        actionTimer.Run(actionInterval.GetRandomValue());
    }

    /// <summary>
    /// Asked only after CutBonePart has let the bone through, so the last case can only be the
    /// head.
    /// </summary>
    SceneObject? PartOf(HumanBone bone) => bone switch
    {
        HumanBone.LeftLowerLeg => leftLegPrefab,
        HumanBone.RightLowerLeg => rightLegPrefab,
        HumanBone.LeftLowerArm => leftHandPrefab,
        HumanBone.RightLowerArm => rightHandPrefab,
        _ => headPrefab,
    };

    /// <summary>
    /// Null without a template or a pooler; callers go on without the thing.
    /// </summary>
    Poolable? Spawn(SceneObject? template, Vector3 position, Quaternion rotation)
    {
        if (!template.Exists() || ServiceLocator.Get<SmartPooler>(showError: true).OrNull() is not { } pooler)
            return null;
        pooler.Pop(template, position, rotation, out var spawned);
        poolContainer.Add((spawned, spawned.Lease));
        return spawned;
    }

    void ListenTo(FleshTrigger trigger)
    {
        // Taken off first, since a part from the pool may still carry this handler and would sound
        // twice.
        trigger._OnTriggerEnter -= PlayFleshHitGroundSound;
        trigger._OnTriggerEnter += PlayFleshHitGroundSound;
        trigger.bPlayed = false;
    }

    /// <summary>
    /// Overwrites the scale, so 1 counts as the chest's normal size.
    /// </summary>
    void ScaleChest() => Chest.LocalScale = new(inflateValue);

    /// <summary>
    /// Records hold only converted types: asked for an upper arm, this says false even when the
    /// lower one is gone.
    /// </summary>
    bool IsCut(HumanBone bone)
    {
        foreach (var cut in cutBones)
            if (cut.Type == bone)
                return true;
        return false;
    }

    bool IsAny(Transform transform, params ReadOnlySpan<HumanBone> bones)
    {
        foreach (var bone in bones)
            if (GetBoneTransform(bone) == transform)
                return true;
        return false;
    }
}
