/*
 * Adds the spin to the common table behaviour: a click clears the old result, hides the betting
 * controls, sends Spin and plays a sound. SetActiveButtons lets code outside show the controls
 * again.
 */
using RouletteGame;
using AudioManager = RouletteGame.AudioManager;

namespace App.GUI;

/// <summary>At the roulette table. Nobody leaves while the wheel turns.</summary>
public sealed class RouletteCasinoMiniGameViewController : CasinoTableControllerBase<RouletteCasinoMiniGameView>
{
    public void SetActiveButtons(bool areActive) => view.buttons.Active = areActive;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        view.onSpinClick = OnSpinClick;
    }

    protected override void OnShow(bool resume)
    {
        base.OnShow(resume);
        view.resultText.text = "";
    }

    void OnSpinClick()
    {
        view.resultText.text = "";
        // Hidden before Spin goes out, so a listener that shows the buttons again is not
        // overruled.
        SetActiveButtons(false);
        ServiceLocator.SendMessage(MessageID.Roulette.Spin, this);
        AudioManager.instance.PlayButtonSound(0.3f);
    }
}
