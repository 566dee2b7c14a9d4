/*
 * Puts up a closed, dark block with a double door, a canopy with the name on it, strips of light
 * on the front and a meteor on the roof. All of it is placed from the middle of the front wall.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Plan;

namespace Content.City.Buildings.Purposes;

/// <summary>A dark box with lines of light; a meteor has struck its roof.</summary>
static class DanceClub
{
    const float Top = 11;

    static readonly Color dark = Palette.Violet.Darker(0.72f);
    static readonly Color[] lights = [Palette.Violet.Lighter(0.35f), Palette.Rose, Palette.Orange, Palette.Teal.Lighter(0.4f)];

    public static SceneObject Build(Lot lot)
    {
        var house = new Construction(lot.Site!.Name, lot.Seed);
        var walls = lot.Building();
        var front = walls.Wall(0);
        house.Shell.Walls(walls, 0, Top, dark);
        house.Shell.Parapet(walls, Top, 0.8f, Palette.Gold, Palette.Slate);
        house.Solid(walls, 0, Top);
        house.Forecourt(lot, Palette.Slate.Lighter(0.15f));

        var middle = front.Length / 2;
        house.Fronts.Panel(front, middle - 4, middle, 0, Bay.Height, Bays.ClubDoor.Swatch, 0.1f);
        house.Fronts.Panel(front, middle, middle + 4, 0, Bay.Height, Bays.ClubDoor.Swatch, 0.1f);
        house.Shell.Ledge(front, middle - 5, middle + 5, Bay.Height, Bay.Height + 0.5f, 2.4f, Palette.Gold);
        // Standing out by 2 m makes Board build a free box on the canopy instead of a ledge on the
        // wall.
        house.Board(front, lot.Site.Name, middle, Bay.Height + 0.7f, 2, 13, 2);
        for (var line = 0; line < 14; line++)
        {
            var x = 1 + line * (front.Length - 2) / 13;
            // Strips within 6.5 m of the middle, half the longest name, start above it at 7.2 m.
            // The remainder gives heights of 2, 7, 5, 3, 8, 6 and 4 m before repeating; 7.2 + 7
            // would pass the roof and is cut at 10.6.
            var (bottom, height) = (MathF.Abs(x - middle) < 6.5f ? 7.2f : 0.6f, 2 + line * 5 % 7);
            house.Lights.Ledge(front, x - 0.09f, x + 0.09f, bottom, MathF.Min(Top - 0.4f, bottom + height), 0.12f,
                lights[line % lights.Length]);
        }
        house.Crown(Emblems.Meteor, front.Pose(middle, Top + 0.8f, -2.5f), isShining: true);
        return house.Finish();
    }
}
