/*
 * Merges the chips of a table into one static mesh and its cards into another, each placed by
 * BlackJackCloth.Place and shifted by DealerSide into the table's space.
 */
using BlackJackMiniGame;

namespace Content.Places.Casino.Gaming;

/// <summary>What lies on a blackjack table while others play, for places counted as on its cloth.</summary>
static class OpenGame
{
    public static MeshRenderer Stakes(int seed, params ReadOnlySpan<int> places)
    {
        var chips = new MeshBuilder();
        foreach (var place in places)
        {
            var at = BlackJackCloth.Place(place, BlackJackCloth.BoxDistance);
            chips.Add(Chips.Piles(seed + place, 3, 0.08f, 0.05f)
                .Moved(at.X, BlackJackTable.Height, at.Y + BlackJackCloth.DealerSide));
        }
        return Decor.Polished(chips.Build("Stakes"), castsShadow: false);
    }

    /// <summary>Two cards each.</summary>
    public static MeshRenderer Hands(int seed, params ReadOnlySpan<int> places)
    {
        var (random, cards) = (new Random(seed), new MeshBuilder());
        foreach (var place in places)
            for (var card = 0; card < 2; card++)
            {
                // Nearer to the dealer than the stakes at 0.83, so that cards and chips lie apart.
                var at = BlackJackCloth.Place(place, 0.66f);
                // The left matrix acts first: the card is turned in place to suit its player, then
                // moved. The second card lies 3.5 cm aside and 2 mm higher, so that both show and
                // their faces do not flicker.
                cards.Add(Cards.Card((CardData.Suit)random.Next(4), (CardData.Rank)random.Next(13)),
                    Matrix4x4.CreateFromQuaternion(Maths.Euler(0, -place * BlackJackCloth.BoxStep))
                    * Matrix4x4.CreateTranslation(at.X + card * 0.035f, BlackJackTable.Height + 0.002f + card * 0.002f,
                        at.Y + card * 0.02f + BlackJackCloth.DealerSide));
            }
        return new() { mesh = cards.Build("Hands"), material = Cards.Material, isStatic = true, castsShadow = false };
    }
}
