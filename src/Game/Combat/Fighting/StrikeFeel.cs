namespace App.Fighting;

/// <summary>
/// Makes a landed strike felt: both bodies stop for a moment, light flashes where it met, and heavy ones shake the picture.
/// </summary>
public sealed class StrikeFeel : Component
{
    /// <summary>Seconds that both stop, by how hard the strike is.</summary>
    public float weakPause = 0.05f, mediumPause = 0.08f, staggerPause = 0.12f;

    /// <summary>Metres above the feet at which strikes meet.</summary>
    public float highContact = 1.5f, midContact = 1.1f;

    public SceneObject? flash;

    /// <summary>For the hero's own fights: what staggers shakes the picture.</summary>
    public float shakeStrength = 0.06f;

    /// <summary>Answers for how many seconds the two stop.</summary>
    public float Show(FightHitDefinition hit, Transform victim)
    {
        var pause = hit.power switch
        {
            FightHitPower.Stagger => staggerPause,
            FightHitPower.Medium => mediumPause,
            _ => weakPause,
        };
        Object.AddUniqueComponent<HitPause>().Begin(pause);
        // Whoever is only hurt by one of several goes on with what he does.
        if (victim.Find<HitHandler>().OrNull()?.Running != false)
            victim.Object.AddUniqueComponent<HitPause>().Begin(pause);
        if (hit.power == FightHitPower.Stagger && IsHeroInvolved(victim))
            CameraShake.Begin(shakeStrength);
        if (flash.Exists())
            ServiceLocator.Get<SmartPooler>().OrNull()?.Pop(flash, ContactWith(victim, hit.height), Transform.Rotation);
        return pause;
    }

    bool IsHeroInvolved(Transform victim) => Object.Tag == Tags.Player || victim.Object.Tag == Tags.Player;

    /// <summary>On the victim's near side, at the height of the strike.</summary>
    Vector3 ContactWith(Transform victim, FightHitHeight height)
    {
        const float BodyRadius = 0.2f;
        var towards = Maths.SafeNormalize(Maths.Flat(Transform.Position - victim.Position));
        return victim.Position + towards * BodyRadius
            + Vector3.UnitY * (height == FightHitHeight.High ? highContact : midContact);
    }
}
