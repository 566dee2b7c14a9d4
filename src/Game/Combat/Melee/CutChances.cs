namespace App.Weapons;

/// <summary>
/// What a katana may do beyond hurting. Each thing happens only to a victim who has less health left than so many hits take.
/// </summary>
public sealed class CutChances
{
    public float chanceToCutHead = 0.25f, cutHeadUnderDamageMultiplier = 2;
    public float chanceToCutHand = 0.33f, cutHandUnderDamageMultiplier = 3;
    public float chanceToCutLeg = 0.33f, cutLegUnderDamageMultiplier = 3;
    public float chanceToCrawl = 0.5f, crawlUnderDamageMultiplier = 3;
    public float chanceToKOFall = 0.15f, KOFallUnderDamageMultiplier = 10;

    public void CutLimb(Health victim, float damage, SceneObject? owner, bool isOneDraw)
    {
        if (victim.TryFind(out LimbController? limbs)
            && DrawLimb(victim.GetCurrentHealthNumeric(), damage, isOneDraw) is { } bone)
            limbs.CutBonePart(bone, owner, playFleshGroundHitSounds: false, displayBoneBlood: true);
    }

    /// <summary>May bring somebody down who lives on.</summary>
    public void Fell(Health victim, PlayerAnimatorHandler person, float damage, MeleeWeaponController holder)
    {
        var left = victim.GetCurrentHealthNumeric();
        if (Happens(left, damage, crawlUnderDamageMultiplier, chanceToCrawl))
            holder.CrawlTarget(victim.Object);
        else if (Happens(left, damage, KOFallUnderDamageMultiplier, chanceToKOFall))
            holder.TryDoKOFall(person);
    }

    /// <summary>The limb that a hit takes off, if any.</summary>
    /// <param name="isOneDraw">One stroke of luck decides about all limbs, so that heads go more often than hands.</param>
    public HumanBone? DrawLimb(float health, float damage, bool isOneDraw)
    {
        var luck = Chance.Value;
        if (IsCut(cutHeadUnderDamageMultiplier, chanceToCutHead))
            return HumanBone.Head;
        // In one draw luck lies below the chance by now, and half of that parts left from right.
        if (IsCut(cutHandUnderDamageMultiplier, chanceToCutHand))
            return luck > chanceToCutHand * 0.5f ? HumanBone.LeftLowerArm : HumanBone.RightLowerArm;
        if (IsCut(cutLegUnderDamageMultiplier, chanceToCutLeg))
            return luck > chanceToCutLeg * 0.5f ? HumanBone.LeftLowerLeg : HumanBone.RightLowerLeg;
        return null;

        bool IsCut(float hits, float chance) => health < hits * damage && (isOneDraw ? luck : Chance.Value) < chance;
    }

    static bool Happens(float health, float damage, float hits, float chance) => health < hits * damage && Chance.Value < chance;
}
