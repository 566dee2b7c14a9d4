/*
 * One catalogue entry, whose price counts unless a spawn point overrides it.
 */
namespace App.Houses;

public sealed class FurnitureSettingsItem : SettingsItem
{
    public string templatePath = "";
    public int nameID;
    public int descriptionID;
    public int price;
    public FurnitureSettings.Type type;
}
