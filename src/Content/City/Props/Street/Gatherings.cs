using Content.Bystanders;
using Content.City.Plan;
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>
/// Where somebody is worth a look: people who talk, play, read or feed the birds. A gathering stands on the ground before a wall
/// and looks towards -z, to the street.
/// </summary>
static class Gatherings
{
    /// <summary>Metres between two of them, from a corner to the first, and their share of the places that are there.</summary>
    const float Step = 9, Corner = 2.5f, Share = 0.9f;

    /// <summary>Metres from the end of a pavement to those who stand at its corner. Walkers cut it.</summary>
    const float BeyondCorner = 1.4f;

    static readonly Func<SceneObject>[] anywhere = [Chat, Reader, Photographer, Sweeper],
        shops = [Leaner, Date, Chat, Musician, Friends, Birds, Photographer, Caller, Reader, Leaner, Chat, Sweeper],
        homes = [Chat, Jogger, Sweeper, Birds, Chat, Photographer, Reader],
        work = [Workers, Chat, Workers, Sweeper, Reader],
        views = [Photographer, Jogger, Chat, Birds, Musician, Reader, Joggers],
        corners = [Friends, Date, Chat, Friends, Reader];

    /// <summary>In the frame of the pavement.</summary>
    public static IEnumerable<SceneObject> Along(Pavement pavement)
    {
        var (kinds, random) = (KindsOf(pavement), new Random(pavement.Seed ^ 7));
        var slots = (int)((pavement.Length - 2 * Corner) / Step) + 1;
        var next = random.Next(kinds.Length);
        for (var slot = 0; slot < slots; slot++)
        {
            var x = (slot - (slots - 1) / 2f) * Step + random.Between(-1, 1);
            if (random.NextSingle() < Share && pavement.IsFree(x, pavement.Width - 1, 1.5f))
                yield return kinds[next++ % kinds.Length]().At(x, 0, pavement.Width);
        }
        // From a corner one sees four streets, and is seen from them.
        var corner = pavement.Length / 2 + BeyondCorner;
        if (pavement.IsFree(corner, pavement.Width - 1, 1))
            yield return random.Pick(corners)().At(corner, 0, pavement.Width);
    }

    static Func<SceneObject>[] KindsOf(Pavement pavement) => pavement.Borders switch
    {
        District.Downtown or District.OldTown => shops,
        District.Housing or District.Villas => homes,
        District.Warehouses or District.Landfill => work,
        District.Park or District.Beach or District.Casino or District.Stadium or District.SkatePark or District.Harbour => views,
        _ => anywhere,
    };

    /// <summary>For places with a view, one kind after the other.</summary>
    public static SceneObject Outing(int number) => views[number % views.Length]();

    public static SceneObject Chat() =>
        Group("Chat", Companion(Occupations.Talk, -0.62f, -1, 94), Companion(Occupations.Talk, 0.62f, -0.95f, -89));

    /// <summary>Three in a ring.</summary>
    public static SceneObject Friends() =>
        Group("Friends", Companion(Occupations.Talk, -0.6f, -1.3f, 70), Companion(Occupations.Talk, 0.6f, -1.25f, -75),
        Companion(Occupations.Talk, 0, -0.4f, 180));

    /// <summary>Was asked to be here at this hour, and is.</summary>
    public static SceneObject Date() => Group("Date", Spot(Occupations.Wait, 0.1f, -0.9f, 200), Spot(Occupations.Type, 1, -0.6f, 160));

    /// <summary>Wait to be let in by a door on their left.</summary>
    public static SceneObject Queue() => Group("Queue", Spot(Occupations.Wait, -0.9f, -0.8f, -90), Spot(Occupations.Type, 0, -0.75f, -84),
        Spot(Occupations.Wait, 0.9f, -0.85f, -95));

    static SceneObject Leaner() => Group("Leaner", Spot(Occupations.Phone, 0, -0.3f, 180, wall: -0.3f));

    static SceneObject Caller() => Group("Caller", Spot(Occupations.Call, 0, -0.3f, 180, wall: -0.3f));

    /// <summary>Only before a shop window.</summary>
    public static SceneObject Shopper() => Group("Shopper", Spot(Occupations.Browse, 0, -0.8f, 0, wall: 0.8f));

    public static SceneObject Shoppers() => Group("Shoppers",
        Spot(Occupations.Browse, -0.45f, -0.8f, 12, wall: 0.8f), Spot(Occupations.Browse, 0.45f, -0.85f, -14, wall: 0.85f));

    public static SceneObject Reader() => Group("Reader", Spot(Occupations.Read, 0, -0.7f, 165));

    static SceneObject Jogger() => Group("Jogger", Spot(Occupations.Stretch, 0, -1, 180));

    static SceneObject Joggers() =>
        Group("Joggers", Spot(Occupations.Stretch, -0.8f, -1, 170), Spot(Occupations.Stretch, 0.8f, -1.1f, -170));

    public static SceneObject Photographer() => Group("Photographer", Spot(Occupations.Photograph, 0, -1.1f, 180, facesPlayer: true));

    static SceneObject Sweeper() => Group("Sweeper", Regular(Occupations.Sweep, 0, -0.9f, 100),
        Scenery("Dust", heap).Unshading().At(0.75f, 0, -1.1f));

    public static SceneObject Birds() => Group("Birds", Spot(Occupations.FeedBirds, 0, -0.7f, 180), Flocks.Pigeons().At(0, 0, -2));

    static SceneObject Workers() =>
        Group("Workers", Companion(Occupations.Pause, -0.62f, -0.9f, 110), Companion(Occupations.Pause, 0.62f, -0.8f, -110),
        Kerbside.Cone().At(-1.3f, 0, -0.35f), Kerbside.Cone().At(1.4f, 0, -0.4f));

    /// <summary>Plays for those who stop.</summary>
    public static SceneObject Musician()
    {
        var musician = Regular(Occupations.Play, 0, -0.6f, 180);
        return Group("Musician", musician, Scenery("Guitar case", guitarCase).Unshading().At(0, 0, -1.3f),
            Listener(musician, -1.35f, -1.9f), Listener(musician, -0.2f, -2.45f), Listener(musician, 1.25f, -2));
    }

    static SceneObject Listener(SceneObject musician, float x, float z)
    {
        var listener = Spot(Occupations.Enjoy, x, z, MathF.Atan2(-x, -0.6f - z) * Maths.RadiansToDegrees);
        listener.Find<RestingPlace>()!.sight = musician.Transform;
        return listener;
    }

    /// <summary>Passers-by may stop here, too.</summary>
    static SceneObject Spot(Occupation occupation, float x, float z, float yaw, float wall = 0, bool facesPlayer = false) =>
        new SceneObject("Spot")
    {
        Components =
        {
            new RestingPlace { occupations = [occupation], wall = wall, facesPlayer = facesPlayer, shortestStay = 12, longestStay = 35 }
        },
    }.At(x, 0, z, yaw);

    static SceneObject Regular(Occupation occupation, float x, float z, float yaw)
    {
        var spot = Spot(occupation, x, z, yaw);
        spot.Find<RestingPlace>()!.isForRegulars = true;
        return spot;
    }

    static SceneObject Companion(Occupation occupation, float x, float z, float yaw)
    {
        var spot = Spot(occupation, x, z, yaw);
        spot.Find<RestingPlace>()!.needsCompany = true;
        return spot;
    }

    static SceneObject Group(string name, params SceneObject[] members) => new(name) { Children = { members } };

    static readonly Mesh heap = Shapes.Combine(
        Shapes.Cone(0.22f, 0.07f, 7).Standing().Tinted(Palette.Soil.Lighter(0.2f)),
        Box(Palette.Leaf, 0.08f, 0.03f, 0.06f, 0.1f, 0.02f, 0.08f),
        Box(Palette.Chalk, 0.07f, 0.02f, 0.1f, -0.12f, 0.02f, -0.04f), Box(Palette.Orange, 0.05f, 0.02f, 0.05f, 0.02f, 0.05f, -0.1f));

    static readonly Mesh guitarCase = Shapes.Combine(
        Box(Palette.Ink, 1.1f, 0.08f, 0.4f), Box(Palette.Red.Darker(0.2f), 1, 0.01f, 0.32f, 0, 0.081f),
        Box(Palette.Ink, 1.1f, 0.4f, 0.06f, 0, 0.04f, 0.24f).Turned(pitch: 8), Box(Palette.Gold, 0.05f, 0.012f, 0.05f, 0.2f, 0.09f, 0.05f),
        Box(Palette.Gold, 0.05f, 0.012f, 0.05f, -0.1f, 0.09f, -0.06f), Box(Palette.Mint, 0.14f, 0.012f, 0.07f, -0.3f, 0.09f, 0.03f));
}
