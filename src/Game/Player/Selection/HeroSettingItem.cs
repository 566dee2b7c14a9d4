/*
 * Ties a game title to its heroes, among whom the saved character index picks.
 */
namespace App.Player;

/// <summary>The heroes of one edition.</summary>
public sealed class HeroSettingItem
{
    public GameTitle heroType;
    public HeroModelItem[] heroModelItems = [];

    public GameTitle HeroType => heroType;

    public HeroModelItem[] HeroModelItems => heroModelItems;
}
