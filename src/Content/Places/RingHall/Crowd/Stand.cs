/*
 * Builds a stepped stand and fills it with onlookers. Build places the people row by row, makes
 * the steps and one collider around the whole, then hangs the people below in the blocks that
 * OnlookerBlock makes of them. People and steps use the same row formulas, so a change to one has
 * to be made to the other or feet will leave the boards.
 */
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall.Crowd;

/// <summary>Three wooden steps with people on them. They look towards -z, where the lowest step is.</summary>
static class Stand
{
    const int Rows = 3;
    const float StepHeight = 0.42f, StepDepth = 0.8f, Elbowroom = 0.78f;

    public static SceneObject Build(int seed, float width)
    {
        // The same seed and width give the same crowd, as long as the draws below keep their
        // order; one more draw changes all that follow.
        var (random, people) = (new Random(seed), new List<Onlooker>());
        // Rounds down, so a stand narrower than 0.78 m stays empty.
        var inRow = (int)(width / Elbowroom);
        for (var row = 0; row < Rows; row++)
            for (var seat = 0; seat < inRow; seat++)
            {
                // Centres the row on 0. A width of 4 gives 5 seats, counted from -2 to 2; with the
                // shift of up to 0.15 nobody stands further out than 2.15 * 0.78, about 1.68 m.
                var x = (seat - (inRow - 1) / 2f + random.Between(-0.15f, 0.15f)) * Elbowroom;
                people.Add(new(random.Pick(Inmates.All), new(x, (row + 1) * StepHeight, (row + 0.5f) * StepDepth),
                    180 + random.Between(-12, 12), Gesture.Wait,
                    random.Pick(Gesture.Jump, Gesture.Jump, Gesture.Fist, Gesture.Fist, Gesture.Wave, Gesture.Clap)));
            }
        // Nobody gets through between them.
        var stand = Flat("Stand", Steps(width))
            .With(new BoxCollider { center = new(0, 1.6f, Rows * StepDepth / 2), size = new(width, 3.2f, Rows * StepDepth) });
        stand.Children.Add(OnlookerBlock.Build(people));
        return stand;
    }

    static Mesh Steps(float width)
    {
        var steps = new Mesh[Rows * 2];
        for (var row = 0; row < Rows; row++)
        {
            // The board's top is where the feet are: in the first row it starts at 0.34 and is
            // 0.08 thick, which makes 0.42.
            steps[row * 2] = Box(Palette.Wood, width, 0.08f, StepDepth, 0, (row + 1) * StepHeight - 0.08f,
                (row + 0.5f) * StepDepth);
            // The darker body reaches from the floor to the underside of the board. It is 0.08
            // less deep and moved back by 0.04, so the backs are flush and the board juts out 0.08
            // in front.
            steps[row * 2 + 1] = Box(Palette.DarkWood, width - 0.1f, (row + 1) * StepHeight - 0.08f, StepDepth - 0.08f,
                0, 0, (row + 0.5f) * StepDepth + 0.04f);
        }
        return Shapes.Combine(steps);
    }
}
