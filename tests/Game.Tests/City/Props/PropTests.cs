/*
 * Checks props in two ways: the first tests look with overlap queries at what stands on pavements
 * and at places of the loaded city, the last one measures the prop resources themselves without
 * placing them.
 */
using Content.City.Plan;

namespace Game.Tests.City.Props;

[Collection("city")]
public sealed class PropTests(LoadedCity city)
{
    /// <summary>
    /// Refilled by each query, so its content must be used up before the next one.
    /// </summary>
    readonly List<Collider> found = [];

    [Fact]
    public void Walkers_find_a_free_lane_on_every_pavement()
    {
        Assert.Empty(city.Errors);
        var blocked = new List<string>();
        foreach (var pavement in CityLayout.Pavements)
        {
            // From 1.9 to 3.3 m behind the kerb, and from the knees of walkers to above their heads.
            PhysicsQuery.OverlapBox(
                pavement.Strip.Point(0, 2.6f, 1.3f), new(pavement.Length / 2, 0.8f, 0.7f), Maths.Euler(0, pavement.Strip.Yaw),
                found, triggers: Triggers.Ignore);
            // Only things under the root named "Street furniture" count; others may cross the
            // lane. AddRange reads the list at once, before the next pavement refills it.
            blocked.AddRange(found.Where(thing => thing.Object.Root.Name == "Street furniture")
                .Select(thing => $"{thing.Object.Name} at {thing.Transform.Position}"));
        }
        Assert.Empty(blocked);
    }

    [Theory]
    [InlineData(PlaceKind.Dumpster, "Dumpster")]
    [InlineData(PlaceKind.CashMachine, "Cash machine")]
    public void Things_that_people_look_for_stand_at_their_places(PlaceKind kind, string name)
    {
        foreach (var place in CityLayout.Places.Where(place => place.Kind == kind))
        {
            // A ball around a point 1 m up, so the thing must come within 0.8 m of it; being
            // somewhere near is not enough.
            PhysicsQuery.OverlapSphere(place.Position + Vector3.UnitY, 0.8f, found);
            Assert.Contains(found, thing => thing.Object.Name == name);
        }
    }

    /// <summary>Whoever breaks, burns or lifts one finds its foot at its origin.</summary>
    [Fact]
    public void Every_prop_stands_on_its_origin()
    {
        foreach (var prop in Resources.LoadAll<SceneObject>("City/Props").Concat(Resources.LoadAll<SceneObject>("Plants")))
        {
            // The lowest point of all drawn parts, hidden ones included. A prop without any would
            // throw here.
            var foot = prop.FindAllBelow<MeshRenderer>(includeInactive: true).Min(renderer => renderer.Bounds.Min.Y);
            // Half a metre either way is allowed. The three vessels are exempt, as a hull reaches
            // below the waterline.
            Assert.True(foot is > -0.5f and < 0.5f || prop.Name is "Freighter" or "Launch" or "Sailboat",
                $"{prop.Name} begins {foot} m over the ground.");
        }
    }
}
