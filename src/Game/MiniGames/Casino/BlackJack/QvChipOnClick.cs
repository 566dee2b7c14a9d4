/*
 * Passes a tap on to the chip manager, which raises the bet and redraws the stacks; no money is
 * taken until the deal. ToggleChip decides whether taps count and greys the chip when they do not.
 */
using App.Minigames.CasinoMiniGames.BlackJackMiniGame;

namespace BlackJackMiniGame;

/// <summary>A chip before the player: a tap puts one of its value on the bet.</summary>
public sealed class QvChipOnClick : Component, IPointerClick
{
    static readonly Color grey = new(0.5f, 0.5f, 0.5f);

    public QvChipManager chipManager = null!;
    public int chipValue = 1;

    BlackJackManager manager = null!;

    public bool clickEnabled { get; private set; }

    public void OnPointerClick(PointerEvent pointer)
    {
        // False until ToggleChip enables the chip, and tested first, so manager is not read before
        // then.
        if (!clickEnabled || manager.IsCurrencyExchangeViewActive)
            return;
        Find<AudioSource>().OrNull()?.Play();
        chipManager.ChipClicked(chipValue);
    }

    public void ToggleChip(bool isEnabled)
    {
        clickEnabled = isEnabled;
        Find<MeshRenderer>()!.Overrides = new() { color = isEnabled ? Color.White : grey };
    }

    protected override void OnFirstFrame() => manager = ServiceLocator.Get<BlackJackManager>(showError: true)!;
}
