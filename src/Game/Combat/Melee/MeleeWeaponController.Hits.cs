namespace App.Weapons;

/// <summary>The part of a hit that all swung weapons share, and what they can do to a victim.</summary>
public sealed partial class MeleeWeaponController
{
    /// <summary>Seconds in which a second blade adds no sound and no blood to the first. It hurts all the same.</summary>
    const float SameHit = 0.5f;

    /// <summary>Stays down for good.</summary>
    const float Forever = 1e9f;

    /// <summary>What the running attack has touched, with which blade.</summary>
    readonly List<(SceneObject Target, Collider Blade, float At)> targetList = [];

    public static bool IsEnemy(SceneObject target) => target.Layer == Layers.Enemy;

    public static bool IsRagdolled(SceneObject target) => target.TryFind(out RagdollHelper? ragdoll) && ragdoll.Ragdolled;

    public bool IsTargetInTargetList(SceneObject target, Collider blade)
    {
        foreach (var hit in targetList)
            if (hit.Target == target && hit.Blade == blade)
                return true;
        return false;
    }

    public void AddNewTarget(SceneObject target, Collider blade) => targetList.Add((target, blade, Time.PhysicsNow));

    public void ResetTargetList() => targetList.Clear();

    public void DoHitBaseEffect(SceneObject target, Collider blade, bool displayBlood) =>
        DoHitBaseEffect(target, blade, null, [], displayBlood);

    public void DoHitBaseEffect(SceneObject target, Collider blade, AudioSource? audioSource, AudioClip[] audioClip,
        bool displayBlood = false)
    {
        if (target == Object || IsTargetInTargetList(target, blade) || IsTargetHitInOtherCollider(target))
            return;
        AddNewTarget(target, blade);
        if (audioClip.Length > 0)
            audioSource.OrNull()?.PlayOneShot(audioClip.GetRandom());
        if (displayBlood)
            DisplayBlood(target);
        if (IsRagdolled(target))
            TossBody(target);
        else if (IsEnemy(target))
            LetReact(target);
        else if (target.TryFind(out Body? body))
            body.AddForce(Maths.SafeNormalize(target.Transform.Position - Transform.Position) * GetWeaponRigidBodyForce(),
                ForceMode.Impulse);
    }

    public void TryDoScream(Health victim)
    {
        if (victim.GetCurrentHealth() != 0)
            victim.Find<ThrowOutVictimSounds>().OrNull()?.Play();
    }

    public void TryDoLongScream(Health victim, AudioSource? audioSource)
    {
        if (victim.TryFind(out HumanFireManager? fire) && fire.GetYellClips() is { Length: > 0 } yells)
            audioSource.OrNull()?.PlayOneShot(yells.GetRandom());
    }

    /// <summary>Knocks the victim out for a while. Whoever is out cold already, or just gets up, doesn't fall once more later.</summary>
    public void TryDoKOFall(PlayerAnimatorHandler? victim)
    {
        if (!victim.Exists() || victim.KOMachine.RunningNowOrNext || victim.StandUpMachine.RunningNowOrNext)
            return;
        victim.Find<AdvancedFightController>().OrNull()?.Stop();
        victim.KOAnimationID = Chance.Range(0, koAnimationCount);
        victim.TriggerKOHit();
    }

    public void CrawlTarget(SceneObject target)
    {
        if (target.Find<PlayerAnimatorHandler>().Exists() && target.AddUniqueComponent<CrawlController>() is var crawl
            && !crawl.Running())
            crawl.Run();
    }

    public void TryDoRagdoll(SceneObject enemy, bool Infinity)
    {
        if (!enemy.TryFind(out RagdollInteractor? interactor) || !enemy.TryFind(out RagdollHelper? ragdoll))
            return;
        ragdoll.Ragdolled = true;
        if (Infinity)
            interactor.SetStandUpTimer(Forever);
    }

    bool IsTargetHitInOtherCollider(SceneObject target)
    {
        foreach (var hit in targetList)
            if (hit.Target == target && Time.PhysicsNow - hit.At < SameHit)
                return true;
        return false;
    }

    /// <summary>To a holder who crawls himself, everybody does.</summary>
    bool DoesTargetLie(Transform target) =>
        target.TryFind(out Health? victim) && victim.Dead() || IsRagdolled(target.Object) || IsCrawling;

    static Vector3 GetTargetPosition(Transform target) =>
        target.Find<Animator>().OrNull()?.GetBone(HumanBone.Hips).OrNull()?.Position ?? target.Position;

    void DisplayBlood(SceneObject target)
    {
        if (SettingsManager.GameSettings.Effects.HumanLargeBloodEffect is not { } blood)
            return;
        ServiceLocator.Get<AddressableAssetsManager>().OrNull()?.GetPrefab(blood, cacheResult: true, (_, template) =>
        {
            // The victim may be gone by the time the effect is there.
            if (target.Exists() && (template.OrNull()?.Find<GameplayEffect>()).OrNull() is { } effect)
                ServiceLocator.Get<EffectsManager>().OrNull()?.GetEffect(effect)!
                    .Activate(GetTargetPosition(target.Transform), Object);
        });
    }

    /// <summary>The person goes where the body flies.</summary>
    void TossBody(SceneObject target)
    {
        if ((target.Find<Animator>().OrNull()?.GetBone(HumanBone.Hips)).OrNull() is not { } hips)
            return;
        hips.Find<Body>().OrNull()?.AddForce(Vector3.UnitY * GetWeaponRigidBodyForce(), ForceMode.Impulse);
        var (position, rotation) = (hips.Position, hips.Rotation);
        target.Transform.Position = position;
        hips.SetPose(position, rotation);
    }

    /// <summary>A fighter reels as if from a blow of his own. When the holder crawls, only he moves.</summary>
    void LetReact(SceneObject target)
    {
        if (IsCrawling)
            animatorHandler.TriggerCrawlHit();
        else if (target.TryFind(out AdvancedFightController? fighter) && fighter.GetMovementHandler.Definition is { } movement
            && target.TryFind(out HitHandler? handler) && movement.hits.GetRandomElement() is { } hit)
            handler.HandleHit(hit, Transform);
    }
}
