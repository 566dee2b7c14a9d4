namespace App.Minigames.HairDressing;

/// <param name="star">What these haircuts would earn.</param>
/// <param name="count">How many of them are offered.</param>
/// <param name="isAdd">More of them may take the place of others that are missing.</param>
public sealed record RequirementByStar(int star, int count, bool isAdd = false);
