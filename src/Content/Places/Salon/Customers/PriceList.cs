/*
 * Lists every haircut of the salon with its level, price, kind, dye and the method that models it.
 * Haircut turns each line into an object for a given head and derives the price class and the look
 * from price and dye. Customers get all lines at once, so the list also decides what hangs under
 * each head. Models are passed as methods, not meshes, and nothing is built when the list is
 * created.
 */
using static App.Minigames.HairDressing.HairLengthType;
using static App.Minigames.HairDressing.HairType;

namespace Content.Places.Salon.Customers;

/// <summary>Everything that can be made of a head here. No two lines fit the same wish.</summary>
static class PriceList
{
    /// <summary>
    /// Length, type, price class and dye or no dye must together be unique. Composer at 300 is in a
    /// dearer class than Cloud; below 150 both would answer the same wish. Names must be unique
    /// too, as they serve as ids and pick the haircut a customer arrives with.
    /// </summary>
    public static readonly Haircut[] All =
    [
        new("Crop", 1, 0, Short, Straight, null, ShortHair.Crop),
        new("Quiff", 1, 60, Short, Straight, null, ShortHair.Quiff),
        new("Hedgehog", 1, 90, Short, Straight, Palette.Blue, ShortHair.Hedgehog),
        new("Lamb", 1, 20, Short, Curly, null, ShortHair.Lamb),
        new("Flip", 1, 30, Medium, Straight, null, MediumHair.Flip),
        new("Bob", 1, 80, Medium, Straight, null, MediumHair.Bob),
        new("Cloud", 1, 100, Medium, Curly, null, MediumHair.Cloud),
        new("Curtain", 1, 35, Long, Straight, null, LongHair.Curtain),

        new("Mohawk", 2, 180, Short, Straight, Palette.Green, ShortHair.Mohawk),
        new("Raspberry", 2, 40, Short, Curly, ShortHair.berry, ShortHair.Raspberry),
        new("Clown", 2, 25, Medium, Curly, Palette.Red, MediumHair.Clown),
        new("Plaits", 2, 120, Long, Straight, null, LongHair.Plaits),
        new("Mane", 2, 75, Long, Curly, null, LongHair.Mane),
        new("Flames", 2, 200, Long, Curly, Palette.Red, LongHair.Flames),

        new("Muffin", 3, 220, Short, Curly, null, ShortHair.Muffin),
        new("Rainbow", 3, 450, Medium, Straight, Palette.Violet, MediumHair.Rainbow),
        new("Composer", 3, 300, Medium, Curly, null, MediumHair.Composer),
        new("Mermaid", 3, 350, Long, Straight, Palette.Teal, LongHair.Mermaid),
        new("Corkscrews", 3, 240, Long, Curly, null, LongHair.Corkscrews),

        new("Bear", 4, 480, Short, Curly, Palette.Violet, ShortHair.Bear),
        new("Pyramid", 4, 260, Medium, Straight, Palette.Orange, MediumHair.Pyramid),
        new("Candy floss", 4, 500, Medium, Curly, Palette.Rose, MediumHair.CandyFloss),
        new("Fountain", 4, 420, Long, Straight, Palette.Blue, LongHair.Fountain),
        new("Tower", 4, 800, Long, Curly, Palette.Lilac, LongHair.Tower),
    ];
}
