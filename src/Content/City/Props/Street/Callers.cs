using Content.City.Plan;
using static Content.City.Plan.PlaceKind;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>Who stands about on both sides of the doors that people come to the city for, in the frame of the pavement.</summary>
static class Callers
{
    /// <summary>Metres from the way to the door to the first of them, between two, and to the end of the front.</summary>
    const float Beside = 2, Step = 7.5f, End = 1.5f;

    /// <summary>Metres from the pavement to the middle of the deepest forecourt.</summary>
    const float Deepest = 6.5f;

    static readonly Func<SceneObject>[] none = [],
        hospital = [Gatherings.Chat, Gatherings.Date, Gatherings.Reader, Gatherings.Friends, Gatherings.Birds],
        station = [Gatherings.Friends, Gatherings.Chat, Gatherings.Reader],
        club = [Gatherings.Friends, Gatherings.Queue, Gatherings.Date, Gatherings.Chat],
        shop = [Gatherings.Shopper, Gatherings.Chat];

    public static IEnumerable<SceneObject> Before(Pavement pavement)
    {
        foreach (var place in CityLayout.Places)
        {
            var door = Vector3.Transform(place.Position - pavement.Strip.Origin, Maths.Euler(0, -pavement.Strip.Yaw));
            if (MathF.Abs(door.X) > pavement.Length / 2 || door.Z < pavement.Width - 0.1f || door.Z > pavement.Width + Deepest)
                continue;
            var (kinds, first) = (KindsFor(place.Kind), CityPlaces.Approach(place.Kind) + Beside);
            for (var number = 0; number < kinds.Length; number++)
            {
                var aside = first + number / 2 * Step;
                var x = door.X + (number % 2 == 0 ? -aside : aside);
                if (aside < place.Free.X / 2 - End && MathF.Abs(x) < pavement.Length / 2
                    && RailwayLayout.IsFree(pavement.Strip.Point(x, pavement.Width - 1), 1))
                    yield return kinds[number]().At(x, 0, pavement.Width);
            }
        }
    }

    static Func<SceneObject>[] KindsFor(PlaceKind kind) => kind switch
    {
        Hospital => hospital,
        PoliceStation => station,
        DanceClub => club,
        WeaponShop or ClothesShop or SkateboardShop or AeroplaneShop or HairSalon => shop,
        _ => none,
    };
}
