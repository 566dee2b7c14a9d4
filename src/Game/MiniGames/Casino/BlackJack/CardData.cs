namespace BlackJackMiniGame;

/// <summary>A card as the rules see it.</summary>
public sealed record CardData(CardData.Suit suit, CardData.Rank rank)
{
    const int FaceValue = 10;

    public enum Suit { Hearts, Diamonds, Spades, Clubs }

    public enum Rank { Ace, Two, Three, Four, Five, Six, Seven, Eight, Nine, Ten, Jack, Queen, King }

    public string DebugName => $"{rank} of {suit}, {GetValue()}";

    /// <summary>An ace is 1 here; a hand may count it as 11.</summary>
    public int GetValue() => Math.Min((int)rank + 1, FaceValue);

    public string GetAssetName() => $"{rank}{suit}".ToLowerInvariant();

    public Mesh? GetMesh() => Resources.Load<Mesh>("Cards/" + GetAssetName());
}
