/*
 * Holds the boss entries; a lookup scans for the first matching id, else null.
 */
namespace App.Bosses;

public sealed class BossSettings : Asset
{
    public BossSettingsItem[] items = [];

    public BossSettingsItem? this[string id] => GetItem(id);

    public BossSettingsItem? GetItem(string id) => Array.Find(items, item => item.id == id);
}
