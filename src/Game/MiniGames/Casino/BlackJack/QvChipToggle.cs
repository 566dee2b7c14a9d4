/*
 * Hands one switch to six chips, so that they take taps or ignore them together; each field must
 * be set beforehand.
 */
namespace BlackJackMiniGame;

/// <summary>Switches all the chips before the player.</summary>
public sealed class QvChipToggle : Component
{
    public QvChipOnClick pinkChip = null!, blueSkyChip = null!, redChip = null!, orangeChip = null!, greenChip = null!, blueChip = null!;

    public void ToggleChips(bool areEnabled)
    {
        foreach (var chip in new[] { pinkChip, blueSkyChip, redChip, orangeChip, greenChip, blueChip })
            chip.ToggleChip(areEnabled);
    }
}
