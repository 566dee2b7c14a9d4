using Content.Strolling;
using Content.TownSquare.People;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>
/// Where customers come from and go to, out of sight on either side of the shop window, and the passers-by who have a look at
/// the shop in the meantime.
/// </summary>
static class Arrivals
{
    const float OutOfSight = 17;

    public static SceneObject Build() => new("Arrivals")
    {
        Children =
        {
            new SceneObject("Spawn point 1").At(-OutOfSight, 0, SalonStreet.Pavement - 0.7f, yaw: 90),
            new SceneObject("Spawn point 2").At(-OutOfSight, 0, SalonStreet.Pavement + 0.7f, yaw: 90),
            new SceneObject("Leave point").At(OutOfSight, 0, SalonStreet.Pavement, yaw: 90),
            Spot("Corner", -15, SalonStreet.Pavement, 90, 1, 5), Spot("Corner", 15, SalonStreet.Pavement, -90, 1, 5),
            Spot("Corner", -14, SalonStreet.Pavement + 1, 90, 1, 5), Spot("Corner", 14, SalonStreet.Pavement - 1, -90, 1, 5),
            Spot("At the window", -4.5f, SalonStreet.Pavement + 1.3f, 0, 4, 9),
            Spot("At the window", 4.5f, SalonStreet.Pavement + 1.3f, 0, 4, 9),
            Spot("At the till", 3.9f, -3, 90, 5, 12), Spot("At the wash corner", 5, 0.2f, 70, 3, 7),
            Passer("Woman03", -12, 1.1f), Passer("Man02", 3, 1.05f), Passer("Woman05", 12, 0.85f),
        },
    };

    static SceneObject Spot(string name, float x, float z, float yaw, float shortestStay, float longestStay) =>
        new SceneObject(name) { Components = { new Spot { shortestStay = shortestStay, longestStay = longestStay } } }
            .At(x, 0, z, yaw);

    static SceneObject Passer(string person, float x, float pace) => StepSounds.Give(SquarePeople.Person(person),
            new AudioSource { volume = 0.4f, spatialBlend = 1, minDistance = 2, maxDistance = 14 })
        .With(new NavigationAgent { acceleration = 4, angularSpeed = 240 }).With(new PasserBy { pace = pace })
        .At(x, 0, SalonStreet.Pavement, yaw: x < 0 ? 90 : -90);
}
