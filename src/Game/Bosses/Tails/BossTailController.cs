namespace App.Bosses;

/// <summary>
/// A tail that grabs what is within its reach. People are carried to the mouth, eaten and spat out; animals and vehicles are swung
/// and thrown at whom the boss is after.
/// </summary>
public sealed partial class BossTailController : Component
{
    /// <summary>How quickly the tail goes over from the clip to its target, and back.</summary>
    const float BlendRate = 4;

    /// <summary>Seconds.</summary>
    public float SnapTargetDuration = 0.2f, MoveToMouthDuration = 0.5f, EatingDuration = 0.5f;

    /// <summary>What the boss gains from a meal, and what it costs the player; others die.</summary>
    public float HealAmount = 200, DamageAmount = 100;

    /// <summary>Metres a second.</summary>
    public float SpitOutForce = 10;

    /// <summary>The push for each kilogram, and for each metre to the target.</summary>
    public float VehicleThrowForce = 20, DistanceThrowMultiplier = 2;

    /// <summary>The layer of the boss's animator that poses him while this tail holds somebody.</summary>
    public int AnimatorLayerIndex;
    public AudioClip? SnapAudio;

    /// <summary>What the tip follows; carries a <see cref="BossAreaDamage"/>.</summary>
    public SceneObject IkTarget = null!;
    public SceneObject MouthPosition = null!;

    /// <summary>Where the tip holds a body.</summary>
    public Transform SnappedBonePosition = null!;
    public BoxCollider ReachZone = null!;

    readonly DurationTimer preSnappingAnimationTimer = new(), snapTargetTimer = new(), moveToMouthTimer = new(), eatingTimer = new();
    Boss owner = null!;
    BossAIController aiController = null!;
    ClipPlayer clips = null!;
    TailChain chain = null!;
    AudioSource? voice;
    Animator? animator;
    TailReach reach = null!;
    Health? targetHealth;
    bool isHolding, targetIsHuman;
    Vector3 ikTargetInitPos, ikTargetInitSnapPosition;

    public event Action<BossTailController, SceneObject>? OnStart;

    public event Action<BossTailController>? OnEnd;

    public event Action<BossTailController>? OnEating;

    public event Action<BossTailController>? OnSpitting;

    public bool CanBeUsed => !reach.IsEmpty;

    public bool IsUsed => targetHealth.Exists();

    public BossAreaDamage IKTargetAreaDamage { get; private set; } = null!;

    protected override void OnCreated()
    {
        owner = FindAbove<Boss>()!;
        aiController = FindAbove<BossAIController>()!;
        animator = Object.Parent.OrNull()?.FindAbove<Animator>();
        clips = this.GetComponentSafe<ClipPlayer>()!;
        chain = this.GetComponentSafe<TailChain>()!;
        voice = Find<AudioSource>();
        IKTargetAreaDamage = IkTarget.GetComponentSafe<BossAreaDamage>()!;
        ikTargetInitPos = IkTarget.Transform.LocalPosition;
        reach = new(this, ReachZone, owner.Find<Health>()!);
    }

    /// <summary>False when it holds somebody already, or nobody is there.</summary>
    public bool TryUse()
    {
        reach.RevalidateTargets();
        if (reach.IsEmpty || IsUsed)
            return false;
        targetHealth = reach.Choose();
        isHolding = true;
        (chain.ikWeight, chain.animatorWeight) = (1, 0);
        targetIsHuman = targetHealth.Object.Tag is Tags.Enemy or Tags.Player;
        ikTargetInitSnapPosition = IkTarget.Transform.Position;
        if (targetIsHuman)
            Swing();
        else
            StartSnap();
        if (IsUsed)
            OnStart?.Invoke(this, targetHealth.Object);
        return IsUsed;
    }

    public void ForceRemovePossibleTarget(Health health) => reach.Remove(health);

    /// <summary>Lets go whomever it holds.</summary>
    public void Drop()
    {
        if (isHolding)
            ResetTarget();
    }

    protected override void OnTriggerEnter(Contact contact) => reach.Enter(contact.Other);

    protected override void OnTriggerExit(Contact contact) => reach.Leave(contact.Other);

    protected override void OnFrame()
    {
        if (targetHealth.Exists() && owner.IsAlive)
        {
            if (targetIsHuman)
                HandlePerson(targetHealth);
            else
                HandleThing(targetHealth);
        }
        else if (isHolding)
            ResetTarget();
        LerpIKBlends();
    }

    /// <summary>Everybody sees it coming.</summary>
    void Swing()
    {
        clips.Play();
        preSnappingAnimationTimer.Run(clips.clip?.Length ?? 0);
    }

    void StartSnap()
    {
        reach.RevalidateTargets();
        if (!targetHealth.Exists() || !reach.Contains(targetHealth))
        {
            ResetTarget();
            return;
        }
        snapTargetTimer.Run(SnapTargetDuration);
        voice.OrNull()?.PlayOneShot(SnapAudio);
    }

    void ResetTarget()
    {
        if (isHolding)
        {
            reach.Remove(targetHealth!);
            LetGo(targetHealth);
            targetHealth = null;
            isHolding = false;
            (chain.ikWeight, chain.animatorWeight) = (0, 1);
            IkTarget.Transform.LocalPosition = ikTargetInitPos;
            preSnappingAnimationTimer.Stop();
            snapTargetTimer.Stop();
            moveToMouthTimer.Stop();
            eatingTimer.Stop();
        }
        OnEnd?.Invoke(this);
    }

    void LerpIKBlends()
    {
        var part = BlendRate * Time.Delta;
        chain.ikWeight = Maths.Lerp(chain.ikWeight, isHolding ? 1 : 0, part);
        chain.animatorWeight = Maths.Lerp(chain.animatorWeight, isHolding ? 0 : 1, part);
        if (AnimatorLayerIndex > 0 && animator.OrNull() is { } body && AnimatorLayerIndex < body.LayerCount)
            body.SetLayerWeight(AnimatorLayerIndex, Maths.Lerp(body.GetLayerWeight(AnimatorLayerIndex), isHolding ? 1 : 0, part));
    }
}
