/*
 * Puts together everything in the salon that is there for its looks: the sign, plants, posters,
 * lamps, the fan and a sleeping cat. Build places the parts by hand in the room's coordinates,
 * with its middle at 0. What touches a wall or the ceiling is derived from the size of SalonRoom
 * and moves along when that changes; the rest has fixed positions.
 */
using Content.Plants;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>What makes people come back.</summary>
static class Decoration
{
    /// <summary>
    /// The posters hang 4 cm inside the left wall, which is at minus half the width.
    /// </summary>
    const float Wall = SalonRoom.Depth / 2, PostersAt = 0.04f - SalonRoom.Width / 2;

    /// <summary>
    /// The name stands 10 cm nearer to the room than its board, so that the board is a dark ground
    /// behind it.
    /// </summary>
    public static SceneObject Build() => new("Decoration")
    {
        Children =
        {
            Scenery("Board", board).At(0, 3.73f, Wall - 0.1f), Shining("Name", NeonName.Mesh).At(0, 3.43f, Wall - 0.2f),
            Island.Build().At(0, 0, 0.4f), CeilingFan.Build().At(0, SalonRoom.Height - 0.1f, 0.4f),
            Posters.Build(1).At(PostersAt, 2.5f, -2.2f, yaw: -90), Posters.Build(2).At(PostersAt, 2.5f, -0.3f, yaw: -90),
            Posters.Build(3).At(PostersAt, 2.5f, 1.6f, yaw: -90),
            GardenPlants.LemonTree().At(-7.2f, 0, 5.7f), GardenPlants.LemonTree().At(7.2f, 0, 5.7f),
            GardenPlants.FlowerPot(Palette.Yellow).At(-1.9f, 0, -6), BarberPole.Build().At(1.9f, 0, -6),
            SleepingCat.Build().At(3.4f, 0.6f, -6.2f, yaw: 10),
            Shining("Globe", globe).At(-5, 3.5f, -3.5f), Shining("Globe", globe).At(5, 3.5f, -3.5f),
            Shining("Globe", globe).At(-5, 3.5f, 2), Shining("Globe", globe).At(5, 3.5f, 2),
            Lamp("Ceiling lamp", Palette.LampLight.color, range: 11, intensity: 0.5f).At(0, 3.6f, -1),
        },
    };

    static readonly Mesh board = Shapes.Block(6.2f, 0.95f, 0.1f, 0.04f).Tinted(Palette.Violet.Darker(0.55f));

    /// <summary>
    /// One mesh for all four globes, with the rod they hang from as part of it. The ball has the
    /// colour of the ceiling lamp's light.
    /// </summary>
    static readonly Mesh globe = Shapes.Combine(
        Shapes.Sphere(0.24f, 14).Tinted(Palette.LampLight.color), Post(Palette.Gold, 0.012f, 1, 0, 0.2f, sides: 4)).Vanishing();
}
