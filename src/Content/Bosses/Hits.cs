namespace Content.Bosses;

/// <summary>
/// How attacks push and what else they break. Forces are small: each kilogram of a person feels a half of them, of a vehicle three times
/// as much.
/// </summary>
static class Hits
{
    public static HitType Blow((float Least, float Most) damage) => Hit("Blow", damage);

    public static HitType Rush((float Least, float Most) damage) => Hit("Rush", damage);

    public static HitType Snap((float Least, float Most) damage) => Hit("Snap", damage);

    static HitType Hit(string kind, (float Least, float Most) damage) =>
        new()
        {
            areaDamage = Resources.Load<SceneObject>("Bosses/Hits/" + kind)!.Find<BossAreaDamage>(),
            DamageMin = damage.Least, DamageMax = damage.Most
        };

    [Template("Bosses/Hits/Blow")]
    static SceneObject BlowTemplate() =>
        Template(new() { Force = 9, HitDirection = new(0, 0.5f, 1), IsAllowedDetectVegetation = true,
            IsAllowedDetectFragmentablePart = true });

    [Template("Bosses/Hits/Rush")]
    static SceneObject RushTemplate() =>
        Template(new() { Force = 11, HitDirection = new(0, 0.7f, 1), IsAllowedDetectVegetation = true,
            IsAllowedDetectFragmentablePart = true });

    [Template("Bosses/Hits/Snap")]
    static SceneObject SnapTemplate() =>
        Template(new() { Force = 2, HitDirection = Vector3.UnitY, NPCDamageMultiplier = 0.5f, VehicleDamageMultiplier = 1 });

    static SceneObject Template(BossAreaDamage hit) => new("Hit") { Components = { hit } };
}
