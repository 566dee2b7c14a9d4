using Content.City.Buildings.Fronts;

namespace Content.City.Buildings.Masonry;

/// <summary>Puts windows, shops and signs on walls.</summary>
static class Fronting
{
    /// <summary>Upper floors with as many windows as fit.</summary>
    public static void Windows(this Construction house, in Wall wall, Storey look, float bottom, int storeys)
    {
        var count = Math.Max(1, (int)MathF.Round(wall.Length / Storey.WindowWidth));
        var width = wall.Length / count;
        for (var storey = 0; storey < storeys; storey++)
            for (var (at, part) = (0, 0); at < count; at += part)
            {
                part = Math.Min(count - at, look.Rhythm > 1 ? look.Rhythm : Storey.Windows);
                var first = house.Random.Next((Storey.Windows - part) / look.Rhythm + 1) * look.Rhythm;
                var y = bottom + storey * Storey.Height;
                house.Fronts.Panel(wall, at * width, (at + part) * width, y, y + Storey.Height, look.From(first, part));
            }
    }

    /// <summary>A ground floor of bays of equal width, from left to right.</summary>
    public static void GroundFloor(this Construction house, in Wall wall, params ReadOnlySpan<Bay> bays)
    {
        var width = wall.Length / bays.Length;
        for (var bay = 0; bay < bays.Length; bay++)
            house.Fronts.Panel(wall, bay * width, (bay + 1) * width, 0, Bay.Height, bays[bay].Swatch);
    }

    /// <summary>How many bays fill a wall.</summary>
    public static int Bays(this Wall wall) => Math.Max(1, (int)MathF.Round(wall.Length / Bay.Width));

    /// <summary>The shining front of a tower.</summary>
    public static void Glazing(this Construction tower, in Wall wall, Glass look, float bottom, float top)
    {
        var count = Math.Max(1, (int)MathF.Round(wall.Length / Glass.WindowWidth));
        for (var y = bottom; y < top - 0.01f; y += Glass.Height)
        {
            var height = MathF.Min(Glass.Height, top - y);
            tower.Glass.Panel(wall, 0, wall.Length, y, y + height, look.Row(tower.Random.Next(8), count, height));
        }
    }

    /// <summary>A board with a name, as long as the name needs, but no longer than told.</summary>
    public static void Board(this Construction house, in Wall wall, string name, float middle, float bottom, float height, float longest, float outwards = 0.15f)
    {
        var (picture, aspect, ground) = Signs.Find(name);
        height = MathF.Min(height, longest / aspect);
        var (left, right) = (middle - height * aspect / 2, middle + height * aspect / 2);
        house.Detail.Ledge(wall, left - 0.06f, right + 0.06f, bottom - 0.06f, bottom + height + 0.06f, outwards, ground);
        house.Boards.Panel(wall, left, right, bottom, bottom + height, picture, outwards + 0.03f);
    }

    /// <summary>A shop between the given bays of a wall, with its sign and awnings.</summary>
    public static void Shopfront(this Construction house, in Wall wall, Shop shop, float left, float right, bool awnings, string? name = null)
    {
        var count = Math.Max(1, (int)MathF.Round((right - left) / Bay.Width));
        var (width, door) = ((right - left) / count, count == 1 ? 0 : house.Random.Next(count));
        for (var bay = 0; bay < count; bay++)
        {
            var x = left + bay * width;
            house.Fronts.Panel(wall, x, x + width, 0, Bay.Height, (bay == door ? shop.Door : shop.Window).Swatch);
            if (awnings && (bay != door || count == 1))
                house.Detail.Add(shop.Awning, Matrix4x4.CreateScale(width / Bay.Width, 1, 1) * wall.Pose(x + width / 2, 2.95f));
        }
        name ??= shop.Names[house.Random.Next(shop.Names.Length)];
        house.Board(wall, name, (left + right) / 2, 3.12f, 0.62f, right - left - 0.6f);
    }
}
