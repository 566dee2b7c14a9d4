/*
 * Draws random positions in the loaded city for tests that need real surroundings. Draw repeats
 * two steps until it has enough: Try picks a street, crossing, block or lot and casts a ray down
 * to find the surface, then HasRoom rejects spots where a standing body would touch something. All
 * drawing goes through one seeded Random, so the order of its calls decides which places come out.
 */
using Content.City.Plan;

namespace Game.Tests.City;

public enum Terrain { Pavement, Corner, Yard, Slope, Roof }

/// <summary>
/// Places of the real city, drawn by lot: what works on an empty square may fail between houses. The city must be loaded.
/// </summary>
public static class DrawnPlaces
{
    /// <summary>
    /// Rays for yards and houses start here, so it must stay above the highest roof.
    /// </summary>
    const float SkyHeight = 400;

    /// <summary>On the ground, with room for somebody to stand; always the same ones for the same number.</summary>
    public static Vector3[] Draw(Terrain terrain, int count, int lot = 1)
    {
        // Rejected tries use up random numbers too, so a changed condition moves the places that
        // follow.
        var (random, places) = (new Random(lot), new List<Vector3>());
        for (var tries = 0; places.Count < count; tries++)
        {
            // Ends the search with a failure instead of looping for ever when the city has too few
            // such places.
            Assert.True(tries < 20_000, $"The city has no {count} places of the kind {terrain}.");
            if (Try(terrain, random, out var place) && HasRoom(place))
                places.Add(place);
        }
        return [.. places];
    }

    /// <summary>
    /// The height of the normal is the cosine of the slope: 0.7 to 0.98 means about 46 down to 11
    /// degrees, and above 0.999 is flatter than 3 degrees. The 5 m keep the ground from passing as
    /// a roof.
    /// </summary>
    static bool Try(Terrain terrain, Random random, out Vector3 place) => terrain switch
    {
        Terrain.Pavement => OnPavement(random, out place),
        Terrain.Corner => AtCorner(random, out place),
        Terrain.Yard => InYard(random, out place),
        Terrain.Slope => OnHouse(random, out place, out var normal) && normal.Y is > 0.7f and < 0.98f,
        _ => OnHouse(random, out place, out var normal) && normal.Y > 0.999f && place.Y > 5,
    };

    /// <summary>
    /// The ray starts only 3 m up, and a hit at 1 m or higher is something standing on the
    /// pavement, so it is rejected.
    /// </summary>
    static bool OnPavement(Random random, out Vector3 place)
    {
        var pavement = Pick(CityLayout.Pavements, random);
        var along = (random.NextSingle() - 0.5f) * pavement.Length;
        return Lands(pavement.Strip.Point(along, pavement.Width / 2), 3, out place, out _) && place.Y < 1;
    }

    static bool AtCorner(Random random, out Vector3 place)
    {
        var crossing = Pick(CityLayout.Crossings, random);
        var (aside, along) = (crossing.Northward, crossing.Eastward);
        // Roadway is used as the distance from the middle of the street to the kerb: with 6 and a
        // pavement of 4 the corner lies 8 m out.
        var corner = new Vector3(aside.Roadway + aside.Pavement / 2, 0, along.Roadway + along.Pavement / 2);
        // Each factor is -1 or 1, which picks one of the four corners.
        corner *= new Vector3(random.Next(2) * 2 - 1, 0, random.Next(2) * 2 - 1);
        return Lands(crossing.Position + corner, 3, out place, out _) && place.Y < 1;
    }

    /// <summary>Behind the houses of a block, with walls on three sides at least.</summary>
    static bool InYard(Random random, out Vector3 place)
    {
        const float FromStreet = 8, Widest = 25;
        var block = Pick([.. CityLayout.Blocks.Where(static block => block.HasLots)], random).Ground.Shrunk(FromStreet);
        // Whatever is hit above 1 m is a roof or a thing, not the yard.
        if (!Lands(Within(block, random), SkyHeight, out place, out _) || place.Y > 1)
            return false;
        var eye = place + Vector3.UnitY;
        // Four level rays at 1 m above the ground; three must meet something climbable within 25
        // m.
        return new[] { Vector3.UnitX, -Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitZ }.Count(side =>
            PhysicsQuery.Ray(eye, side, out _, Widest, Layers.Mask(Layers.Climbable), Triggers.Ignore)) >= 3;
    }

    /// <summary>
    /// Width is measured from the middle of the lot, depth from its edge, hence the different
    /// random ranges.
    /// </summary>
    static bool OnHouse(Random random, out Vector3 place, out Vector3 normal)
    {
        var lot = Pick(CityLayout.Lots, random);
        var point = lot.Ground.Point((random.NextSingle() - 0.5f) * lot.Width, random.NextSingle() * lot.Depth);
        return Lands(point, SkyHeight, out place, out normal);
    }

    static bool Lands(Vector3 point, float from, out Vector3 place, out Vector3 normal)
    {
        // Reaches 5 m below zero. After a miss the point and normal mean nothing, so callers test
        // the result first.
        var isGround = PhysicsQuery.Ray(point with { Y = from }, -Vector3.UnitY, out var hit, from + 5, triggers: Triggers.Ignore);
        (place, normal) = (hit.Point, hit.Normal);
        return isGround;
    }

    static bool HasRoom(Vector3 place)
    {
        // The capsule spans 0.3 to 1.9 m above the place; the gap below keeps kerbs and slopes
        // from counting. One slot is enough, as only none or some matters.
        const float Radius = 0.35f, Step = 0.3f, Height = 1.9f;
        return PhysicsQuery.OverlapCapsule(place + Vector3.UnitY * (Radius + Step), place + Vector3.UnitY * (Height - Radius), Radius,
            new Collider[1], triggers: Triggers.Ignore) == 0;
    }

    static Vector3 Within(Area area, Random random) =>
        new(area.West + random.NextSingle() * area.Width, 0, area.South + random.NextSingle() * area.Depth);

    static T Pick<T>(T[] from, Random random) => from[random.Next(from.Length)];
}
