/*
 * Furnishes the roads with plants, and gives the hero three vehicles to take. The plants share one
 * parent, while each ride is a builder of its own in the scene's list.
 */
using Content.Plants;
using static Content.Things.Placing;

namespace Content.ProvingGround.Roads;

/// <summary>What stands beside the roads.</summary>
static class Roadside
{
    /// <summary>For the hero. Whoever opens a door looks for the vehicle at the root.</summary>
    public static readonly Func<SceneObject>[] Rides =
        [static () => Ride("motorbike", -2, 7), static () => Ride("sportsCar", 3, 6), static () => Ride("pickup", 5, -3)];

    /// <summary>
    /// These spots are written by hand and don't follow when RoadPlan moves a road. The ring's
    /// right side runs at x = 70 and its asphalt ends at 75.5, so the pine at (92, 152) stands 16.5
    /// metres clear of it.
    /// </summary>
    public static SceneObject Greens() => new("Greens")
    {
        Children =
        {
            Trees.Blossom().At(0, 0, 38), Greenery.FlowerBush().At(5, 0, 35), Greenery.FlowerBush().At(-4, 0, 40),
            Greenery.FlowerBush().At(-12, 0, 34), Trees.Linden().At(-18, 0, 74), Trees.Linden().At(16, 0, 82),
            Trees.Birch().At(30, 0, 72), Trees.Birch().At(-34, 0, 84), Trees.Plane().At(24, 0, 146), Trees.Linden().At(42, 0, 162),
            Trees.Birch().At(36, 0, 134), Trees.Blossom().At(22, 0, 168), Trees.Plane().At(-22, 0, 160),
            Trees.Birch().At(-34, 0, 140), Trees.Linden().At(-42, 0, 168), Trees.Blossom().At(-20, 0, 132),
            Trees.Pine().At(86, 0, 120), Trees.Pine().At(92, 0, 152), Trees.Pine().At(84, 0, 186), Trees.Linden().At(60, 0, 204),
            Trees.Birch().At(28, 0, 206), Trees.Pine().At(-86, 0, 186), Trees.Pine().At(-90, 0, 150),
            Trees.Linden().At(-76, 0, 122), Trees.Plane().At(-52, 0, 208), Trees.Linden().At(-14, 0, 210),
            Trees.Plane().At(-56, 0, 40), Trees.Pine().At(-62, 0, 66), Trees.Plane().At(50, 0, 44), Trees.Linden().At(58, 0, 74),
            Trees.Linden().At(-22, 0, 8), Trees.Birch().At(24, 0, 4),
        },
    };

    /// <summary>
    /// A copy is placed, not the loaded object itself; TestDrivers loads the pickup and the sports
    /// car by the same paths.
    /// </summary>
    static SceneObject Ride(string id, float x, float z) => Resources.Load<SceneObject>($"Vehicles/{id}")!.Copy().At(x, 0.05f, z);
}
