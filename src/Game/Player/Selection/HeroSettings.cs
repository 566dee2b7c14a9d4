/*
 * Looks up the heroes of a game title; the first matching entry wins, and without one an error is
 * logged and null returned.
 */
namespace App.Player;

/// <summary>Which heroes each edition has.</summary>
public sealed class HeroSettings : Asset
{
    public HeroSettingItem[] heroSettings = [new()];

    public HeroSettingItem? GetHeroSetting(GameTitle heroType)
    {
        var found = Array.Find(heroSettings, item => item.heroType == heroType);
        if (found is null)
            Log.Error("HeroSettings not found.");
        return found;
    }
}
