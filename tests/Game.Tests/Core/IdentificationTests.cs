/*
 * Checks how WhoIs tells what a collider belongs to, by comparing its tag and the tags above it
 * with a set of definitions. The tests build small trees of tagged objects and resolve colliders
 * in them. WhoIs keeps its tables in static state, which a test that replaces them has to put
 * back.
 */
namespace Game.Tests.Core;

public sealed class IdentificationTests : GameTest
{
    /// <summary>
    /// The mask decides which object is returned: the same ragdoll part gives the enemy under one
    /// and the part itself under another. Both tags have to fit, so a bicycle with a wrong collider
    /// tag, or a root without a tag, gives null.
    /// </summary>
    [Theory]
    [InlineData(Tags.Enemy, Tags.RagdollPart, nameof(WhoIsMasks.AllRagdollableHumans), Tags.Enemy)]
    [InlineData(Tags.Enemy, Tags.RagdollPart, nameof(WhoIsMasks.BulletImpactResolving), Tags.RagdollPart)]
    [InlineData(Tags.Bicycle, Tags.BicycleCollider, nameof(WhoIsMasks.AllVehicles), Tags.Bicycle)]
    [InlineData(Tags.Bicycle, Tags.Bicycle, nameof(WhoIsMasks.AllVehicles), null)]
    [InlineData("", Tags.BicycleCollider, nameof(WhoIsMasks.AllVehicles), null)]
    public void A_collider_is_told_by_its_own_tag_and_those_above(string rootTag, string colliderTag, string mask, string? found)
    {
        var collider = new SphereCollider();
        // An untagged object stands between root and collider, so the search has to go on past the
        // direct parent.
        World.Place(new SceneObject
        {
            Tag = rootTag,
            Children = { new SceneObject { Children = { new SceneObject { Tag = colliderTag, Components = { collider } } } } },
        });
        // Attributes cannot carry arrays of definitions, so the mask arrives as a property name
        // and is read by reflection.
        var definitions = (WhoIsItemDefinition[])typeof(WhoIsMasks).GetProperty(mask)!.GetValue(WhoIs.Masks)!;

        Assert.Equal(found, WhoIs.Resolve(collider, definitions).GameObject.OrNull()?.Tag);
    }

    [Fact]
    public void An_explosion_finds_each_car_once()
    {
        var (door, roof) = (new SphereCollider(), new SphereCollider());
        var car = World.Place(new SceneObject
        {
            Tag = Tags.Vehicle,
            Children =
            {
                new SceneObject { Tag = Tags.VehicleCollider, Components = { door } },
                new SceneObject { Tag = Tags.VehicleCollider, Components = { roof } },
            },
        });
        // Both calls share this set. Once the door has led to the car, the roof gives an empty
        // result marked as skipped, which differs from finding nothing.
        HashSet<Transform> used = [];

        Assert.Same(car, WhoIs.Resolve(door, WhoIs.Entities.Vehicle, used).GameObject);
        Assert.True(WhoIs.Resolve(roof, WhoIs.Entities.Vehicle, used) is { IsEmpty: true, Skipped: true });
    }

    [Fact]
    public void A_scene_may_have_new_tables_with_the_same_kinds_in_them()
    {
        var (entities, masks) = (WhoIs.Entities, WhoIs.Masks);
        try
        {
            Place(new WhoIsInitializer());
            Assert.NotSame(entities.Dog, WhoIs.Entities.Dog);
            // The definitions are new objects, so the masks are compared by root tag and in order.
            Assert.Equal(masks.AIScanner.Select(static kind => kind.RootTag), WhoIs.Masks.AIScanner.Select(static kind => kind.RootTag));
            Assert.Contains(WhoIs.Entities.Dog, WhoIs.Masks.AIScanner);
        }
        finally
        {
            // The powers hold on to these.
            (WhoIs.Entities, WhoIs.Masks) = (entities, masks);
        }
    }
}
