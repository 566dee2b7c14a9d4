namespace BlackJackMiniGame;

/// <summary>What a kind of chip looks like.</summary>
public sealed record QvChipMaterial(string Name, Material Material);
