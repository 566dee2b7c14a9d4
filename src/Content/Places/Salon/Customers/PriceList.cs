using Content.People;
using Content.Wardrobe;
using static App.Minigames.HairDressing.HairLengthType;
using static App.Minigames.HairDressing.HairType;

namespace Content.Places.Salon.Customers;

/// <summary>Everything that can be made of a head here.</summary>
static class PriceList
{
    static readonly Color own = Color.White;

    public static readonly Haircut[] All =
    [
        new("Crop", 1, 0, Short, Straight, null, Hair.Cropped(own)),
        new("Quiff", 1, 60, Short, Straight, null, Hair.Quiff(own)),
        new("Bob", 1, 40, Medium, Straight, null, Hair.Bob(own)),
        new("Curls", 1, 80, Medium, Curly, null, Hair.Curls(own)),
        new("Curtain", 1, 30, Long, Straight, null, Hair.Long(own)),
        new("Mohawk", 1, 200, Short, Straight, Palette.Green, Haircuts.Mohawk(Palette.Green, Palette.Green)),
        new("Cloud", 1, 450, Medium, Curly, Palette.Rose, WildHair.Cloud(Palette.Rose)),
    ];
}
