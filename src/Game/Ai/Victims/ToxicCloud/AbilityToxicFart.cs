/*
 * Holds a cloud in place while the ability runs and works on whoever is in it through two
 * repeating calls that share the list of targets. CheckTargets adds people in reach, drops those
 * who left and starts the choking; DecreaseHealth begins one interval later and wounds whoever is
 * listed. A victim with an animator handler doesn't get the bite that would exceed his remaining
 * health: Poison gives him a dying choke value instead, which leaving the cloud or its end doesn't
 * take back. Activation must set the multipliers before the effects start, and deactivation must
 * end the chokes before it empties the list.
 */
using System.Collections;

namespace App.Powers;

/// <summary>
/// A cloud at the hero's feet in which nobody can breathe: people stop, choke, throw up, grow angry, and lose their life bit by bit.
/// </summary>
public sealed class AbilityToxicFart : Ability
{
    /// <summary>Seconds between two looks around, and two bites.</summary>
    const float Interval = 1;

    /// <summary>Seconds for which people can still throw up, and the share of their health at which they no longer do.</summary>
    const float SickFor = 7.5f, TooWeak = 0.2f;

    /// <summary>Bites that a full health lasts for.</summary>
    const float Bites = 25;

    /// <summary>Values of the animator: a choke can end, a dying one can't.</summary>
    const int Choking = 1, FirstDying = 101, LastDying = 107;

    /// <summary>
    /// Added along the world's axes, however the head is turned.
    /// </summary>
    static readonly Vector3 mouth = new(0, 0.075f, 0);

    public AudioClip[] commentMale = [], commentFemale = [], painMale = [], painFemale = [];

    /// <summary>Goes along with the hero.</summary>
    public SceneObject particleEffectFart = null!;

    /// <summary>Stays where it began: the middle of the cloud.</summary>
    public SceneObject particleEffectGround = null!;
    /// <summary>
    /// A pool: an inactive one is free to be lent, and with none free only the sound is left.
    /// </summary>
    public SceneObject[] particleEffectVomit = [];
    public int layerMaskAll = Layers.Seen;

    /// <summary>Metres.</summary>
    public float radius = 3;

    readonly List<Collider> collidersSphere = new(64);
    /// <summary>
    /// Holds nobody twice and never the owner. Somebody destroyed stays listed until the next scan,
    /// so whoever walks the list must check that he exists.
    /// </summary>
    readonly List<SceneObject> targets = [];
    float activationTime;

    /// <summary>
    /// Fixed at activation as 1 plus the attribute, so an attribute of 0.5 gives 1.5 until the next
    /// activation.
    /// </summary>
    public float DamageMultiplier { get; private set; } = 1;

    public float DistanceMultiplier { get; private set; } = 1;

    /// <summary>
    /// A radius of 3 with a multiplier of 1.5 reaches 4.5 metres.
    /// </summary>
    float Reach => radius * DistanceMultiplier;

    Vector3 Center => particleEffectGround.Transform.Position;

    public float GetDamageMultiplier() => PlayerOwner.GetAttributeValuePercentual(AttributeType.ToxicFartPower);

    public float GetDistanceMultiplier() => PlayerOwner.GetAttributeValuePercentual(AttributeType.ToxicFartDistance);

    public void ReportMeleeAttack(Health health) => ServiceLocator.SendMessage(MessageID.Player.MeeleAttackDone, this, health);

    /// <summary>
    /// The multipliers come first, because ActivateEffect scales the cloud by one and its scans
    /// measure with it.
    /// </summary>
    protected override void OnActivated(Vector3 position)
    {
        activationTime = Time.PhysicsNow;
        DamageMultiplier = 1 + GetDamageMultiplier();
        DistanceMultiplier = 1 + GetDistanceMultiplier();
        ActivateEffect();
    }

    protected override void OnDeactivated() => DeactivateEffect();

    protected override void OnOwnerDied() => Deactivate();

    void ActivateEffect()
    {
        targets.Clear();
        var (owner, hips) = (Owner.Transform, Owner.Find<Animator>()!.GetBone(HumanBone.Hips)!);
        // Freed from its parent before it is placed, or it would move along with the hero and take
        // Center with it.
        particleEffectGround.SetParent(null);
        particleEffectGround.Transform.Position = OwnersPlace;
        particleEffectGround.Transform.LocalScale = new(DistanceMultiplier);
        particleEffectGround.Active = true;
        particleEffectFart.Transform.SetPose(hips.Position - 0.2f * owner.Forward, owner.Rotation);
        particleEffectFart.SetParent(hips.Object);
        particleEffectFart.Active = true;
        // The first scan has no delay and the first bite waits one interval, so the list is filled
        // before anybody is bitten.
        Invoke(CheckTargets, 0, Interval);
        Invoke(DecreaseHealth, Interval, Interval);
    }

    void DeactivateEffect()
    {
        particleEffectGround.Active = particleEffectFart.Active = false;
        particleEffectGround.SetParent(Object);
        particleEffectFart.SetParent(Object);
        // Has to run before the list is cleared, since it finds the people to release there.
        SetChokeToEnemyAnimators(false);
        CancelInvoke(CheckTargets);
        CancelInvoke(DecreaseHealth);
        targets.Clear();
    }

    void CheckTargets()
    {
        FillTargetsInRadius();
        RemoveTargetsOutOfRadius();
        SetChokeToEnemyAnimators(true);
    }

    void FillTargetsInRadius()
    {
        PhysicsQuery.OverlapSphere(Center, Reach, collidersSphere, layerMaskAll, Triggers.Ignore);
        foreach (var collider in collidersSphere)
        {
            // A vehicle is asked for first: a collider that belongs to one never counts as a
            // walker, even if its rider can't be taken.
            var vehicle = WhoIs.Resolve(collider, WhoIs.Masks.AllVehicles).GameObject;
            // Both methods return true only after adding somebody, so the last entry is the
            // newcomer. He is commented on once, however many of his colliders were hit.
            if (vehicle.Exists() ? TakeRider(vehicle) : TakeWalker(WhoIs.Resolve(collider, WhoIs.Masks.AllHumans).GameObject))
                PlayRandomSound(targets[^1], IsEnemyFemale(targets[^1]) ? commentFemale : commentMale);
        }
        collidersSphere.Clear();
    }

    /// <summary>Whoever sits in the open.</summary>
    bool TakeRider(SceneObject vehicle)
    {
        if (!vehicle.TryFind(out VehicleComponents? components)
            || !components.IsOpen
            || components.GetCurrentDriver().OrNull() is not { } driver || !CanAddTarget(driver.Object))
            return false;
        // A driver grows angry at once, while a walker does so only after a random delay.
        driver.Stop();
        SetAggresionImmediately(driver.Object);
        targets.Add(driver.Object);
        return true;
    }

    bool TakeWalker(SceneObject? person)
    {
        if (!person.Exists() || !CanAddTarget(person))
            return false;
        StartRoutine(SetAggresion(person));
        targets.Add(person);
        TryStopCharacter(person);
        return true;
    }

    void RemoveTargetsOutOfRadius()
    {
        // Runs backwards so that removing an entry doesn't shift those still to be looked at.
        for (var i = targets.Count - 1; i >= 0; i--)
        {
            if (targets[i].Exists() && Vector3.Distance(targets[i].Whereabouts, Center) <= Reach)
                continue;
            // Below 101 the choke ends with the cloud; from 101 on he is dying and keeps his value
            // outside it, too.
            if (targets[i].Exists() && targets[i].TryFind(out PlayerAnimatorHandler? animator) && animator.Choke < FirstDying)
                animator.Choke = 0;
            targets.RemoveAt(i);
        }
    }

    void SetChokeToEnemyAnimators(bool active)
    {
        // Starting skips whoever chokes already. The longest delay, 0.33 seconds, is shorter than
        // the second between scans, so a routine is done before the next scan could start another.
        foreach (var target in targets)
            if (!target.Exists() || !target.TryFind(out PlayerAnimatorHandler? animator))
                continue;
            else if (active && animator.Choke == 0)
                StartRoutine(SetChokeDellayed(target, animator, 0.33f));
            else if (!active && animator.Choke < FirstDying)
                animator.Choke = 0;
    }

    /// <summary>Not all at the same moment, and nobody who got away meanwhile.</summary>
    IEnumerator SetChokeDellayed(SceneObject target, PlayerAnimatorHandler animator, float most)
    {
        yield return new WaitSeconds(Chance.Range(0, most));
        // Checked again after the wait: a choke set once the list has been emptied would have
        // nobody left to end it.
        if (IsRunning && targets.Contains(target) && animator.Choke == 0)
            animator.Choke = Choking;
    }

    void DecreaseHealth()
    {
        for (var i = targets.Count - 1; i >= 0; i--)
            if (targets[i].Exists() && targets[i].TryFind(out Health? health) && !health.Dead())
                Poison(targets[i], health);
    }

    void Poison(SceneObject target, Health health)
    {
        // Both must hold: more than a fifth of his health left, and less than 7.5 seconds since
        // the cloud began, whenever he came in.
        if (health.GetCurrentHealth() > TooWeak && Time.PhysicsNow - activationTime < SickFor)
            Vomit(target);
        // More power makes them smaller: its victims choke for longer.
        var bite = health.MaxHealth / Bites / DamageMultiplier;
        // With a full health of 100 and a multiplier of 1 a bite is 4; a multiplier of 2 makes it
        // 2. Somebody with 3 left and a bite of 4 goes on to the dying choke below, but without an
        // animator handler he is simply bitten again.
        if (health.GetCurrentHealthNumeric() >= bite || !target.TryFind(out PlayerAnimatorHandler? animator))
        {
            health.ApplyNamelessDamage(bite, 0);
            return;
        }
        // Chosen once: later bites find a value of 101 or more and leave it.
        if (animator.Choke < FirstDying)
            animator.Choke = Chance.Range(FirstDying, LastDying + 1);
        // DanceDieBehaviour takes its screams from this container when its state begins. Whoever
        // has one already keeps his own clips.
        if (!target.TryFind(out AudioClipsChokeContainer? _))
            target.Add<AudioClipsChokeContainer>().clips = PainOf(target);
        // Repeated with further bites, because a delayed SetAggresion may still anger him after he
        // began to die.
        ClearAggresion(target);
    }

    void Vomit(SceneObject target)
    {
        // Nobody gets a second effect while one hangs below him; AbilityToxicFartVomit takes it
        // back after its time.
        if (!target.FindBelow<AbilityToxicFartVomit>().Exists() && target.TryFind(out PlayerAnimatorHandler? animator)
            && animator.Animator.GetBone(HumanBone.Head).OrNull() is { } head)
            foreach (var vomit in particleEffectVomit)
                if (vomit.Exists() && !vomit.Active)
                {
                    vomit.Transform.SetPose(head.Position + mouth, target.Transform.Rotation);
                    vomit.SetParent(head.Object);
                    // Switched on last, at the head already, since enabling it starts the
                    // countdown to its return.
                    vomit.Active = true;
                    break;
                }
        PlayRandomSound(target, PainOf(target));
    }

    AudioClip[] PainOf(SceneObject target) => IsEnemyFemale(target) ? painFemale : painMale;

    bool CanAddTarget(SceneObject person) => person != Owner && !targets.Contains(person);

    IEnumerator SetAggresion(SceneObject person)
    {
        yield return new WaitSeconds(Chance.Range(0.5f, 3));
        // He may have been destroyed during the wait. Having left the cloud doesn't spare him the
        // anger.
        if (person.Exists())
            SetAggresionImmediately(person);
    }

    static void SetAggresionImmediately(SceneObject person) => person.FindBelow<AggressionTracker>().OrNull()?.SetAggresion();

    static void ClearAggresion(SceneObject person) => person.FindBelow<AggressionTracker>().OrNull()?.ClearAggresion();

    static void TryStopCharacter(SceneObject person) => person.Find<CharacterModesHandler>().OrNull()?.TryStopAll();

    /// <summary>Told by her scream.</summary>
    static bool IsEnemyFemale(SceneObject person)
    {
        if (person.TryFind(out RagdollInteractor? interactor))
            foreach (var clip in interactor.deathSoundClips)
                if (clip.Name.Contains("female", StringComparison.OrdinalIgnoreCase))
                    return true;
        // Without an interactor or a clip so named, the male sounds are used.
        return false;
    }

    static void PlayRandomSound(SceneObject person, AudioClip[] clips)
    {
        // Whoever is still making a sound isn't interrupted, and an empty set of clips means
        // silence.
        if (clips.Length > 0 && person.TryFind(out AudioSource? voice) && !voice.IsPlaying)
            voice.PlayOneShot(Chance.Of(clips));
    }
}
