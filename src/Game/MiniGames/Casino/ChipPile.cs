using BlackJackMiniGame;

namespace App.Minigames.CasinoMiniGames;

/// <summary>How an amount lies on the cloth, with the same chips at every table.</summary>
public static class ChipPile
{
    /// <summary>More would not fit under the lamps. What is left out are the small ones on top.</summary>
    const int MostChips = 60;

    /// <summary>The names of its chips from the lowest up, the most valuable ones first.</summary>
    public static List<string> Of(int amount)
    {
        var names = new List<string>();
        foreach (var chip in QvChipManager.CHIPS)
            for (; amount >= chip.value && names.Count < MostChips; amount -= chip.value)
                names.Add(chip.name);
        return names;
    }
}
