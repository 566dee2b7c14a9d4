namespace App.Quests;

/// <summary>A vest that the player can be given. It is like any other, so there is nothing more to know.</summary>
public interface ICollectableArmor : ICollectableItem;
