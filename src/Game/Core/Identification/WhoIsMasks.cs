/*
 * Groups the definitions of one WhoIsEntities into ordered arrays that WhoIs tries from first to
 * last. The constructor builds small groups first and spreads them into larger ones. A spread
 * copies the elements, so replacing one mask later leaves the others as they were. MergeMasks and
 * SubtractMask derive new arrays from existing ones.
 */
namespace App.Core;

/// <summary>
/// Kinds of things that are asked for together. A question answers with the first kind that fits, so order counts.
/// </summary>
public sealed class WhoIsMasks
{
    public WhoIsMasks(WhoIsEntities who)
    {
        // Must come before AllVehicles, which spreads it: until it is set the property is null,
        // and spreading null throws.
        AllStreetVehicles = [who.Bicycle, who.Gyroboard, who.Skateboard];
        AllVehicles = [who.Vehicle, .. AllStreetVehicles];
        AllHumans = [who.Player, who.Enemy, who.Boss];
        AllRagdollableHumans = [who.RagdollablePlayer, who.RagdollableEnemy];
        AllAnimals = [who.Dog];
        // A limb tagged RagdollPart is found as the part itself, since the definitions in
        // AllHumans have no child tags.
        BulletImpactResolving =
        [
            .. AllHumans, .. AllVehicles, .. AllAnimals,
            who.RagdollPart, who.Breakable, who.FallenVehiclePart, who.Foliage, who.Water,
        ];
        // With the ragdollable kinds, such a limb leads up to the whole Player or Enemy instead.
        FiretruckWater = [.. AllRagdollableHumans, .. AllVehicles];
        MolotovExplosion = [.. FiretruckWater, who.DestroyableVegetation];
        Flamethrower = [.. MolotovExplosion];
        Weapon = [.. MolotovExplosion];
        GarageInterior = [who.Vehicle, who.Player, who.Skateboard];
        AIScanner = [.. AllVehicles, who.Player, who.Dog, who.Boss];
        PullableByRope = [.. AllVehicles, who.RagdollableEnemy];
        AICarBoxSensor = [.. PullableByRope, who.Player];
        Burnable = [who.DestroyableVegetation, who.Foliage];
        // Player stands before RagdollablePlayer, so a collider on the root gives Player and one
        // on a limb gives RagdollablePlayer, both with the same transform.
        BossVictims = [.. AllHumans, who.Dog, .. AllRagdollableHumans, who.Vehicle];
        AllDestroyable = [who.Breakable, who.Foliage, who.DestroyableVegetation];
        Boss = [who.Boss];
        BlockRope = [who.Water];
        Splashable =
        [
            .. AllHumans, .. AllVehicles, .. AllAnimals,
            who.RagdollPart, who.Breakable, who.FallenVehiclePart, who.Bullet,
        ];
    }

    public WhoIsItemDefinition[] AllVehicles { get; set; }
    public WhoIsItemDefinition[] AllHumans { get; set; }
    public WhoIsItemDefinition[] AllRagdollableHumans { get; set; }
    public WhoIsItemDefinition[] AllAnimals { get; set; }
    public WhoIsItemDefinition[] AllStreetVehicles { get; set; }
    public WhoIsItemDefinition[] BulletImpactResolving { get; set; }
    public WhoIsItemDefinition[] FiretruckWater { get; set; }
    public WhoIsItemDefinition[] MolotovExplosion { get; set; }
    public WhoIsItemDefinition[] Flamethrower { get; set; }
    public WhoIsItemDefinition[] Weapon { get; set; }
    public WhoIsItemDefinition[] GarageInterior { get; set; }
    public WhoIsItemDefinition[] AIScanner { get; set; }
    public WhoIsItemDefinition[] PullableByRope { get; set; }
    public WhoIsItemDefinition[] AICarBoxSensor { get; set; }
    public WhoIsItemDefinition[] Burnable { get; set; }
    public WhoIsItemDefinition[] BossVictims { get; set; }
    public WhoIsItemDefinition[] AllDestroyable { get; set; }
    public WhoIsItemDefinition[] Boss { get; set; }
    public WhoIsItemDefinition[] BlockRope { get; set; }
    public WhoIsItemDefinition[] Splashable { get; set; }

    /// <summary>
    /// Keeps the order of the masks, and duplicates too, so the kinds of the first mask are tried
    /// first.
    /// </summary>
    public static WhoIsItemDefinition[] MergeMasks(params IEnumerable<WhoIsItemDefinition[]> masks) =>
        [.. masks.SelectMany(mask => mask)];

    /// <summary>
    /// Order is kept and kinds match by identity: Player, Enemy, Boss without Enemy gives Player,
    /// Boss. The target array itself stays unchanged.
    /// </summary>
    public static WhoIsItemDefinition[] SubtractMask(WhoIsItemDefinition[] targetMask, WhoIsItemDefinition[] subtracted) =>
        Array.FindAll(targetMask, definition => !subtracted.Contains(definition));
}
