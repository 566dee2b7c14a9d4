namespace App.AI;

/// <summary>Swells somebody's head until it bursts. Sits on his neck meanwhile, and goes with him.</summary>
public sealed class HeadExplosion : Component
{
    const float DespawnDelay = 20;

    /// <summary>From the neck to where the effect sits, in metres.</summary>
    const float Aside = -0.09f;

    public SceneObject? extraBlood, audioHeadPumping;

    /// <summary>By how much the head is larger, over one second.</summary>
    public Curve headPulse = [];

    /// <summary>What is left of the head.</summary>
    public Renderer? meshRenderer;
    public AudioSource? audioSource;

    /// <summary>Seconds until it bursts.</summary>
    public float explosionTime = 5.99f;

    Animator animator = null!;
    PlayerAnimatorHandler? animatorHandler;
    Transform? headTransform, neckTransform;
    Vector3 iniHeadScale;
    DestroyGameObject? dgo;
    SceneObject? target, aggresor;
    bool inProgress;
    float time;

    /// <param name="explosionTime">0 keeps the last one.</param>
    public void SetTarget(SceneObject target, SceneObject? aggressor, float explosionTime, bool pumping)
    {
        if (inProgress)
            return;
        if (explosionTime > 0)
            this.explosionTime = explosionTime;
        animatorHandler = target.Find<PlayerAnimatorHandler>();
        dgo = target.Find<DestroyGameObject>();
        if (!animatorHandler.Exists())
            return;
        headTransform = animatorHandler.Animator.GetBone(HumanBone.Head)!;
        neckTransform = animatorHandler.Animator.GetBone(HumanBone.Neck)!;
        // A head that swells or has burst belongs to the effect that sits there already.
        if (neckTransform.FindBelow<HeadExplosion>().OrNull() is { } other && other != this)
        {
            Leave();
            return;
        }
        (inProgress, this.target, aggresor, time) = (true, target, aggressor, 0);
        dgo.OrNull()?.Enabled = false;
        Object.SetParent(null);
        Transform.LocalScale = Vector3.One;
        Object.SetParent(neckTransform.Object);
        iniHeadScale = headTransform.LocalScale;
        if (target.TryFind(out Health? health))
            aggressor.OrNull()?.Find<MeleeWeaponController>().OrNull()?.TryDoLongScream(health, health.Find<AudioSource>());
        audioHeadPumping.SetActiveSafe(pumping);
        // Hides only what hangs on it; the skin swells all the same.
        headTransform.Object.Active = false;
        Object.Active = true;
        extraBlood.SetActiveSafe(false);
        meshRenderer.OrNull()?.Enabled = false;
        Invoke(Explosion, this.explosionTime);
    }

    public void Explosion()
    {
        inProgress = false;
        animator.SetTrigger("Explosion");
        extraBlood.SetActiveSafe(true);
        audioHeadPumping.SetActiveSafe(false);
        meshRenderer.OrNull()?.Enabled = true;
        headTransform.OrNull()?.LocalScale = Vector3.Zero;
        if (target.Exists() && target.TryFind(out Health? health))
            health.ApplyDamage(health.MaxHealth, DamageTypes.Punch, aggresor);
        audioSource.OrNull()?.Play();
        Invoke(Despawn, DespawnDelay);
    }

    public void Despawn()
    {
        var victim = target;
        // It leaves him before he leaves the world.
        Undo();
        victim.OrNull()?.Find<DestroyGameObject>().OrNull()?.Remove();
    }

    /// <summary>He lives on, as if nothing had happened to his head.</summary>
    public void Undo()
    {
        CancelInvokes();
        GiveHeadBack();
        Leave();
    }

    public void Initialization()
    {
        animator = this.GetComponentSafe<Animator>()!;
        audioSource = Find<AudioSource>();
        Transform.LocalScale = Vector3.Zero;
        animator.SetTrigger("Prepare");
        Object.Active = false;
        inProgress = false;
    }

    protected override void OnCreated() => Initialization();

    /// <summary>Whoever goes back to his pool before has a head again in his next life.</summary>
    protected override void OnDisabled()
    {
        if (!target.Exists() || target.ActiveInHierarchy)
            return;
        CancelInvokes();
        GiveHeadBack();
        Object.Destroy();
    }

    protected override void OnFrame()
    {
        time += Time.Delta;
        if (time > 1)
            time = 0;
        Transform.SetLocalPose(new(Aside * Transform.LocalScale.X, 0, 0), Quaternion.Identity);
        if (inProgress)
            headTransform.OrNull()?.LocalScale = iniHeadScale + iniHeadScale * headPulse.At(time);
    }

    void Leave()
    {
        if (TryFind(out Poolable? poolable))
            poolable.Push();
        else
            Object.Destroy();
    }

    void GiveHeadBack()
    {
        dgo.OrNull()?.Enabled = true;
        headTransform.OrNull()?.LocalScale = iniHeadScale;
        headTransform.OrNull()?.Object.Active = true;
        meshRenderer.OrNull()?.Enabled = false;
        (target, inProgress) = (null, false);
    }
}
