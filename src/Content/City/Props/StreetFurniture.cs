using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Props;

/// <summary>What stands along the kerbs, by street and district.</summary>
static class StreetFurniture
{
    /// <summary>From the kerb to the middle of lamps, trees and things, in metres.</summary>
    const float Row = 0.85f;

    /// <summary>Between two trees or lamps, and from a corner to the first.</summary>
    const float Step = 9, Corner = 6;

    /// <summary>Metres around a shelter, a kiosk or a board.</summary>
    const float StandRoom = 2.5f;

    /// <summary>Degrees: boards there look at those who drive towards them.</summary>
    const float AcrossAvenue = 90;

    /// <summary>Open soil in the pavement, framed by stones.</summary>
    static readonly Mesh pit = Shapes.Combine(
        Shapes.Plane(1.5f, 1.3f).Moved(0, 0.02f, 0).Tinted(Palette.Concrete.Darker(0.25f)),
        Shapes.Plane(1.26f, 1.06f).Moved(0, 0.032f, 0).Tinted(Palette.Soil.Darker(0.25f)));

    /// <summary>Everything in the frame of the pavement.</summary>
    public static IEnumerable<SceneObject> Along(Pavement pavement) =>
        PlaceFurniture.On(pavement).Concat(CornerSigns.Of(pavement)).Concat(Kerbside(pavement)).Select(Crafting.Trimmed)
            .Concat(Gatherings.Along(pavement)).Concat(Callers.Before(pavement));

    /// <summary>The middles of all shelters of the city's buses.</summary>
    public static IEnumerable<(Pavement Pavement, float X)> BusStops() => All(Stands.BusStopName);

    /// <summary>Where the large boards stand, and which way they look.</summary>
    public static IEnumerable<(Vector3 Place, float Yaw)> Billboards() =>
        All(Stands.BillboardName).Select(static board => (board.Pavement.Strip.Point(board.X, Row), board.Pavement.Strip.Yaw));

    /// <summary>The same for the boards in the middle of the avenue.</summary>
    public static IEnumerable<(Vector3 Place, float Yaw)> AvenueBoards() =>
        from street in CityLayout.Streets
        where street.Kind.Median > 0
        let strip = street.Median
        from slot in Enumerable.Range(0, Slots(strip) - 1)
        where HasBoard(slot)
        select (strip.Point(Along(strip, slot) + Step / 2, strip.Depth / 2), strip.Yaw + AcrossAvenue);

    static IEnumerable<(Pavement Pavement, float X)> All(string stand)
    {
        foreach (var pavement in CityLayout.Pavements)
        {
            var plan = Plan(pavement, new Random(pavement.Seed));
            var x = plan.First + plan.StandsAt * Step;
            if (plan.Stand is [{ } standing] && standing.Name == stand && pavement.IsFree(x, Row, StandRoom))
                yield return (pavement, x);
        }
    }

    /// <summary>What is decided before anything is set down.</summary>
    static (Func<SceneObject> Tree, SceneObject[] Stand, int Slots, float First, int StandsAt) Plan(Pavement pavement, Random random)
    {
        var trees = Streetscape.Of(pavement).Trees;
        var tree = trees[random.Next(trees.Length)];
        var (slots, stand) = ((int)((pavement.Length - 2 * Corner) / Step) + 1, StandOn(pavement, random));
        return (tree, stand, slots, -(slots - 1) * Step / 2, stand is [] ? -1 : random.Next(1, slots - 1));
    }

    static IEnumerable<SceneObject> Kerbside(Pavement pavement)
    {
        var (look, random) = (Streetscape.Of(pavement), new Random(pavement.Seed));
        var (tree, stand, slots, first, standsAt) = Plan(pavement, random);
        var pits = new MeshBuilder();
        for (var slot = 0; slot < slots; slot++)
        {
            var x = first + slot * Step;
            if (slot == standsAt)
            {
                if (pavement.IsFree(x, Row, StandRoom))
                    yield return stand[0].At(x, 0, Row);
                continue;
            }
            var isLamp = slot % 3 == 1;
            if (pavement.IsFree(x, Row))
            {
                // Even what a gate keeps away is made, so that the rest of the street doesn't depend on it.
                var thing = isLamp ? look.Lamp().At(x, 0, Row - 0.2f) : tree().Sized(random.Between(0.85f, 1.1f))
                    .At(x, 0, Row, random.Next(360));
                if (!pavement.LeadsToGate(x))
                {
                    yield return thing;
                    if (!isLamp)
                        pits.Add(pit, Matrix4x4.CreateTranslation(x, 0, Row));
                }
            }
            var between = x + Step / 2;
            if (slot < slots - 1 && slot + 1 != standsAt && random.NextSingle() < look.Furnished
                && pavement.IsFree(between, Row, 1.3f))
            {
                var kind = random.Pick(look.Things);
                if (!pavement.LeadsToGate(between))
                    yield return kind().At(between, 0, Row);
            }
        }
        if (pits.VertexCount > 0)
            yield return new SceneObject("Tree pits").Detailed(pits.Build("Tree pits"));
    }

    /// <summary>One in a few pavements has a bus stop, a kiosk or a large board.</summary>
    static SceneObject[] StandOn(Pavement pavement, Random random) => (pavement.Borders, random.Next(6)) switch
    {
        (null, 0 or 1) or (District.Warehouses, 0) => [Stands.Billboard()],
        (null, _) => [],
        (_, 1) => [Stands.BusStop()],
        (District.Downtown or District.OldTown or District.Park or District.Beach, 2) => [Stands.Kiosk()],
        _ => [],
    };

    /// <summary>On the green strip in the middle of the avenue, in the strip's frame.</summary>
    public static IEnumerable<SceneObject> OnMedian(Frontage strip)
    {
        var (random, middle) = (new Random(CityLayout.Seed(strip.Origin)), strip.Depth / 2);
        var slots = Slots(strip);
        for (var slot = 0; slot < slots; slot++)
        {
            var x = Along(strip, slot);
            yield return (slot % 3 == 1 ? Lamps.Double() : HasBoard(slot) || HasBoard(slot - 1) ? Greenery.FlowerBush()
                : Trees.Palm().Sized(random.Between(0.9f, 1.15f))).At(x, 0, middle, random.Next(360));
            if (slot < slots - 1 && HasBoard(slot))
                yield return Stands.AvenueBoard().At(x + Step / 2, 0, middle, AcrossAvenue);
            else if (slot < slots - 1)
                yield return (slot % 2 == 0 ? Greenery.FlowerBed() : Greenery.LavenderBed()).At(x + Step / 2, 0, middle);
        }
    }

    static int Slots(Frontage strip) => (int)(strip.Width / Step);

    static float Along(Frontage strip, int slot) => (slot - (Slots(strip) - 1) / 2f) * Step;

    /// <summary>Between two bushes, so that all who drive there see it.</summary>
    static bool HasBoard(int slot) => slot % 6 == 2;
}
