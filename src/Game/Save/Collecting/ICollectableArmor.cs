/*
 * Adds no members; it only lets code recognise armour by type.
 */
namespace App.Save;

public interface ICollectableArmor : ICollectableItem;
