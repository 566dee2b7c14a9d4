namespace App.Quests;

/// <summary>Carries a gift to its place under the tree, as another carries what was in a box.</summary>
public sealed class ChristmansGiftSupport : LootItemSupport;
