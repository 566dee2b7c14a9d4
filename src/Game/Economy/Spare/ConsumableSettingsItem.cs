/*
 * Describes one consumable that can be collected; its result message starts empty and can be set
 * from outside.
 */
namespace App.Settings.Consumables;

public sealed class ConsumableSettingsItem : SettingsItem, ICollectableItem
{
    public ConsumableItemType consumableItemType;
    public TransformSetting transformSetting = new();
    public string path = "";

    public string CollectResultMessage { get; set; } = "";
}
