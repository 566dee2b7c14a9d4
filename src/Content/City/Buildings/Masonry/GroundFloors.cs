using Content.City.Buildings.Fronts;
using Content.City.Props.Street;
using Content.Things;

namespace Content.City.Buildings.Masonry;

/// <summary>What people pass on the pavement. A ground floor is a row of bays of equal width, from left to right.</summary>
static class GroundFloors
{
    /// <summary>As many as fit along the wall, one of them in the middle of the others.</summary>
    public static Bay[] Bays(this in Wall wall, Bay bay, Bay middle)
    {
        var bays = new Bay[Math.Max(1, (int)MathF.Round(wall.Length / Bay.Width))];
        Array.Fill(bays, bay);
        bays[bays.Length / 2] = middle;
        return bays;
    }

    public static void GroundFloor(this Construction house, in Wall wall, params ReadOnlySpan<Bay> bays)
    {
        var width = wall.Length / bays.Length;
        for (var bay = 0; bay < bays.Length; bay++)
            house.Fronts.Panel(wall, bay * width, (bay + 1) * width, 0, Bay.Height, bays[bay].Swatch);
    }

    /// <summary>Gives some of the bays to a shop, with a door somewhere, and hangs out its awnings.</summary>
    public static void Let(this Construction house, in Wall wall, Span<Bay> bays, int first, int count, Shop shop, bool awnings)
    {
        var width = wall.Length / bays.Length;
        var door = first + house.Random.Next(count);
        for (var bay = first; bay < first + count; bay++)
        {
            bays[bay] = bay == door ? shop.Door : shop.Window;
            if (awnings && (bay != door || count == 1))
                house.Detail.Add(shop.Awning,
                    Matrix4x4.CreateScale(width / Bay.Width, 1, 1) * wall.Pose((bay + 0.5f) * width, 2.95f));
        }
    }

    /// <summary>As the other, with the tenant's name over the windows, and perhaps with people before them.</summary>
    public static void Let(this Construction house, in Wall wall, Span<Bay> bays, int first, int count, Tenant tenant)
    {
        house.Let(wall, bays, first, count, tenant.Shop, awnings: house.Random.Next(4) > 0);
        var width = wall.Length / bays.Length;
        house.Board(wall, tenant.Name, (first + count / 2f) * width, 3.12f, 0.62f,
            count * width - 0.6f);
        // With the door at one end all windows are in a row, and people stop before them.
        if (count == 1 || bays[first + count - 1] != tenant.Shop.Door)
            return;
        house.Add((count == 2 ? Gatherings.Shopper() : Gatherings.Shoppers())
            .At(wall.At((first + (count - 1) / 2f) * width, 0), Maths.EulerOf(Maths.LookRotation(-wall.Outwards)).Y));
    }

    /// <summary>Only the door or gate of a bay, set into a wall that is there already.</summary>
    public static void Door(this Construction house, in Wall wall, Bay bay, float middle, Opening frame)
    {
        var half = (frame.Right - frame.Left) / 2;
        house.Fronts.Panel(wall, middle - half, middle + half, 0, frame.Top,
            bay.Swatch.Part(frame.Left / Bay.Width, frame.Right / Bay.Width, frame.Top / Bay.Height), 0.08f);
    }
}
