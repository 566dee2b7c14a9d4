namespace App.Quests;

public interface ICollectableArmor : ICollectableItem;
