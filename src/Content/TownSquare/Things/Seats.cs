using Content.Bystanders;
using Content.Things;
using static Content.Things.Placing;

namespace Content.TownSquare.Things;

/// <summary>Furniture, with places for people to sit down.</summary>
static class Seats
{
    /// <summary>From the middle of a seat to the feet of whoever sits there.</summary>
    const float Knees = 0.36f;

    /// <summary>The way to a bench is free from the front, at a table one comes from the side.</summary>
    static readonly Vector3 ahead = new(0, 0, 0.55f), beside = new(0.75f, 0, -0.4f);

    public static SceneObject Bench()
    {
        var bench = Seating.Bench();
        bench.Children.Add(Seat(-0.5f, 0, yaw: 180, ahead));
        bench.Children.Add(Seat(0.5f, 0, yaw: 180, ahead));
        return bench;
    }

    /// <summary>Two stools at a table, looking at each other.</summary>
    public static SceneObject Cafe(Color stripe)
    {
        var cafe = Seating.Cafe(stripe);
        cafe.Children.Add(Seat(0.95f, -0.2f, yaw: -78, beside));
        cafe.Children.Add(Seat(-0.85f, 0.45f, yaw: 118, beside));
        return cafe;
    }

    static SceneObject Seat(float x, float z, float yaw, Vector3 approach)
    {
        var feet = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * Knees;
        return new SceneObject("Seat")
        {
            Components = { new RestingPlace { isSeat = true, occupations = Occupations.Sitting, approach = approach, shortestStay = 15,
                longestStay = 45 } },
        }
            .At(x + feet.X, 0, z + feet.Z, yaw);
    }
}
