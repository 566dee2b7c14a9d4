/*
 * Sets out the places where passers-by may linger, on the pavement and inside the shop, and three
 * people who start out on the pavement. The services they share sit on the parent, above places
 * and people alike.
 */
using Content.Bystanders;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Passers-by who have a look at the shop.</summary>
static class Arrivals
{
    /// <summary>
    /// The corners come in pairs a metre apart at both ends of the street, facing back along it.
    /// Stays are longest at the till and short at the corners.
    /// </summary>
    public static SceneObject Build() => new("Arrivals")
    {
        Components = { new RestingPlaces(), new RandomPositionFinder(), new NavMeshObstaclePlayerService() },
        Children =
        {
            Spot("Corner", -15, SalonStreet.Pavement, 90, 1, 5), Spot("Corner", 15, SalonStreet.Pavement, -90, 1, 5),
            Spot("Corner", -14, SalonStreet.Pavement + 1, 90, 1, 5), Spot("Corner", 14, SalonStreet.Pavement - 1, -90, 1, 5),
            Spot("At the window", -4.5f, SalonStreet.Pavement + 1.3f, 0, 4, 9),
            Spot("At the window", 4.5f, SalonStreet.Pavement + 1.3f, 0, 4, 9),
            Spot("At the till", 3.9f, -3, 90, 5, 12), Spot("At the wash corner", 5, 0.2f, 70, 3, 7),
            Citizens.PasserBy("Woman03").At(-12, 0, SalonStreet.Pavement, yaw: 90),
            Citizens.PasserBy("Man02").At(3, 0, SalonStreet.Pavement, yaw: -90),
            Citizens.PasserBy("Woman05").At(12, 0, SalonStreet.Pavement, yaw: -90),
        },
    };

    /// <summary>
    /// The yaw is the way the place faces; the shorter stay goes before the longer one.
    /// </summary>
    static SceneObject Spot(string name, float x, float z, float yaw, float shortestStay, float longestStay) =>
        new SceneObject(name) { Components = { new RestingPlace { shortestStay = shortestStay, longestStay = longestStay } } }
            .At(x, 0, z, yaw);
}
