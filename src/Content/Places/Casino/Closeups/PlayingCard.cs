/*
 * Builds the playing card that lies in the shoe of the close-up blackjack table, together with the
 * animation that turns it over. Build hangs an enlarged sheet with a face and a back under the
 * object that carries the Card component. The clips move the sheet and leave the object itself
 * alone. Card's trigger names serve as trigger, state and clip names alike, so a renamed constant
 * stays in step everywhere.
 */
using BlackJackMiniGame;
using Content.Places.Casino.Gaming;
using static Content.Things.Placing;
using Card = BlackJackMiniGame.Card;

namespace Content.Places.Casino.Closeups;

/// <summary>A card as it lies in the shoe of a table that one looks at from near.</summary>
static class PlayingCard
{
    /// <summary>
    /// Names both the child in Build and the track in Turn; the two must agree for a clip to find
    /// the sheet it moves.
    /// </summary>
    const string Sheet = "Sheet";

    /// <summary>To be read from the stool.</summary>
    const float Size = 1.5f;

    /// <summary>Metres over its place while it turns.</summary>
    const float Lift = 0.07f;

    [Template("Card")]
    static SceneObject Build() => Closeup.Enlarged(new SceneObject("Card")
    {
        Components =
        {
            new Card(), new Animator { controller = turns, rootMotion = false, alwaysPosed = true },
            new AudioSource { clip = Resources.Load<AudioClip>("Places/Casino/Card"), volume = 0.6f },
        },
        Children =
        {
            new SceneObject(Sheet)
            {
                Transform = { LocalScale = new(Size) },
                Components = { new MeshRenderer { material = Cards.Material } },
                Children =
                {
                    new SceneObject("Back")
                    {
                        // Half a turn here and the 180 degrees of the sheet in the shoe add up to
                        // 360, so the back lies the right way up while the card is face down.
                        Components = { new MeshRenderer { mesh = Cards.FaceDown().Turned(roll: 180), material = Cards.Material } },
                    },
                },
            },
        },
    }.At(BlackJackTable.ShoePlace + new Vector3(0, 0.02f, 0)));

    static readonly AnimatorController turns = new("Card")
    {
        triggers = [Card.FLIP_UP, Card.FLIP_DOWN, Card.REVEAL],
        Layers =
        {
            new("Base Layer")
            {
                // Face down is 180 and face up is 360. Flipping up passes 270 at half time, 0.07
                // over its place, and is done at 0.9. Flipping down goes from 180 to 180, so the
                // card only hops by 0.035 and shows its back throughout.
                States =
                {
                    new("InShoe", Turn("InShoe", 180, 180, 0)), new(Card.FLIP_UP, Turn(Card.FLIP_UP, 180, 360, Lift)),
                    new(Card.FLIP_DOWN, Turn(Card.FLIP_DOWN, 180, 180, Lift / 2)), new(Card.REVEAL, Turn(Card.REVEAL, 180, 360, Lift)),
                },
                Transitions =
                {
                    new("*", Card.FLIP_UP, Card.FLIP_UP, 0), new("*", Card.FLIP_DOWN, Card.FLIP_DOWN, 0),
                    new("*", Card.REVEAL, Card.REVEAL, 0),
                },
            },
        },
    };

    /// <summary>Over one second; the card plays it at its own speed.</summary>
    static PartClip Turn(string name, float from, float to, float lift) => new(name, 1)
    {
        Tracks =
        {
            [Sheet] =
            {
                { 0, PartPose.Turned(0, 0, from) }, { 0.5f, new(new(0, lift, 0), new(0, 0, (from + to) / 2)) },
                { 0.9f, PartPose.Turned(0, 0, to) },
            },
        },
    };
}
