/*
 * Builds the desk where bets are taken: a counter with its grille, back and side walls, two boards
 * and a person behind the bars. The parts are placed as if the desk stood at the origin; the inner
 * object then carries them to their spot in the hall with one move and one turn. The boards show
 * pictures from the sheet that Boards paints.
 */
using Content.Bystanders;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>A counter behind a grille where money changes hands. It looks towards -z.</summary>
static class BettingDesk
{
    const float Width = 3.6f, CounterHeight = 1.05f, Top = 2.7f;

    static readonly Color wood = Palette.DarkWood, brass = Palette.Gold;

    public static SceneObject Build() => new SceneObject("Betting")
    {
        Children =
        {
            new SceneObject("Betting desk")
            {
                // The counter's solid size reaches up to Top and not just to CounterHeight, so it
                // covers the grille as well.
                Children =
                {
                    Solid("Counter", Counter(), new(Width, Top, 0.6f)),
                    Solid("Back", Box(wood.Darker(0.2f), Width, 3.2f, 0.15f), new(Width, 3.2f, 0.15f)).At(0, 0, 2.4f),
                    Solid("Side", Box(wood, 0.12f, Top, 2.2f), new(0.12f, Top, 2.2f)).At(Width / -2, 0, 1.3f),
                    Solid("Side", Box(wood, 0.12f, Top, 2.2f), new(0.12f, Top, 2.2f)).At(Width / 2, 0, 1.3f),
                    Boards.Hang(Print.Odds, 1.5f).At(0, 1.5f, 2.3f), Boards.Hang(Print.Bets, 0.6f).At(0, Top + 0.05f, -0.32f),
                    Bystander.Person("Man05").At(0, 0, 1.1f, yaw: 180),
                },
            }.At(-8.6f, 0, -12, yaw: -90),
        },
    }.InShade();

    static Mesh Counter()
    {
        // Twelve bars have eleven gaps of (3.6 - 0.3) / 11 = 0.3 between them, from x -1.65 to
        // 1.65. They start 0.5 above CounterHeight, which leaves a slot to pass money through, and
        // end 0.1 inside the top beam.
        const int Bars = 12;
        return Shapes.Combine(
            Box(wood, Width, CounterHeight, 0.5f), Box(Palette.Wood, Width + 0.1f, 0.07f, 0.7f, y: CounterHeight),
            Box(Palette.Red.Darker(0.2f), Width - 0.4f, 0.6f, 0.52f, y: 0.22f), Box(wood, Width, 0.2f, 0.4f, y: Top - 0.2f),
            Trunk(brass, 0.022f, Top - CounterHeight - 0.6f, 0.022f).Moved(-Width / 2 + 0.15f, CounterHeight + 0.5f, 0)
                .Row(Bars, (Width - 0.3f) / (Bars - 1)),
            Box(brass, Width, 0.05f, 0.05f, y: CounterHeight + 0.5f),
            // Tonight's takings.
            Box(Palette.Green.Darker(0.2f), 0.16f, 0.09f, 0.08f, -0.9f, CounterHeight + 0.07f),
            Box(Palette.Green.Darker(0.1f), 0.16f, 0.05f, 0.08f, -0.68f, CounterHeight + 0.07f),
            Post(brass, 0.04f, 0.12f, 0.7f, CounterHeight + 0.07f, sides: 8),
            Post(brass, 0.04f, 0.07f, 0.82f, CounterHeight + 0.07f, 0.04f, 8));
    }
}
