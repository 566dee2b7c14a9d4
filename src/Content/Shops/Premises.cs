using App.Player.PlayerActionResolvers;
using Content.City.Ground;
using Content.City.Plan;

namespace Content.Shops;

/// <summary>Puts things into the frame of a building: x to the right along the street, z inwards, the floor at height 0.</summary>
static class Premises
{
    /// <summary>In the order of the places, which saves rely on.</summary>
    public static IEnumerable<Lot> Of(PlaceKind kind) =>
        CityPlaces.Sites.Where(site => site.Kind == kind).Select(site => CityLayout.Lots.First(lot => lot.Site == site));

    /// <summary>Metres around a counter.</summary>
    const float Quiet = 8;

    /// <summary>For what hangs behind goods: lit, so that they stand out.</summary>
    public static readonly Material Lit = new() { Name = "Lit wall", glow = 0.75f };

    public static SceneObject In(this SceneObject thing, Lot lot)
    {
        thing.Transform.SetLocalPose(lot.Ground.Origin with { Y = BlockSlab.Height }, Maths.Euler(0, lot.Ground.Yaw));
        return thing;
    }

    /// <summary>The floor before a counter, with peace around it for as long as somebody chooses.</summary>
    public static SceneObject Counter(string name, Vector3 size, ShoppingZone zone) =>
        Volume(name, size, zone, new PlayerActionZone { m_Bounds = new(new(-Quiet), new(Quiet)) });

    /// <summary>
    /// About the spot before a door, as far as the building's front. Whoever runs on when he is there would climb the wall beside it.
    /// </summary>
    /// <param name="width">Of the door, and as much beside it as one misses it by.</param>
    public static SceneObject Threshold(float width = 10, float depth = 10)
    {
        var threshold = Volume("Threshold", new(width, 2.5f, depth));
        threshold.Tag = Tags.NotClimb;
        return threshold;
    }

    /// <summary>A volume that feels who stands in it, from the floor up.</summary>
    public static SceneObject Volume(string name, Vector3 size, params Component[] components)
    {
        var volume = new SceneObject(name)
        {
            Layer = Layers.IgnoreRaycast,
            Components = { new BoxCollider { center = new(0, size.Y / 2, 0), size = size, isTrigger = true } },
        };
        foreach (var component in components)
            volume.Components.Add(component);
        return volume;
    }
}
