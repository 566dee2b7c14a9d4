/*
 * Ties the radio panel to the RadioPlayer service: buttons call the player, and its Changed event
 * brings the new state back through UpdateControl. Initialize must come first, as it fetches the
 * player.
 */
namespace App.GUI;

/// <summary>The car's radio: its station, and buttons to change it.</summary>
public sealed class RadioPlayerControl : Component
{
    public Label textName = null!;
    public Button? buttonPrev, buttonNext, buttonPlay, buttonStop;

    RadioPlayer? radio;

    public void Initialize()
    {
        radio = ServiceLocator.Get<RadioPlayer>();
        if (!radio.Exists())
            return;
        // Call this once per control, as a second call would subscribe again.
        radio.Changed += UpdateControl;
        buttonPrev.AddClickListener(radio.SetPreviousStation);
        buttonNext.AddClickListener(radio.SetNextStation);
        buttonPlay.AddClickListener(() => radio.StarRadio(0, randomStation: false));
        buttonStop.AddClickListener(radio.Stop);
    }

    public void UpdateControl()
    {
        if (!radio.Exists())
            return;
        textName.text = radio.Name;
        buttonPlay.SetActiveSafe(radio.IsStopped);
        buttonStop.SetActiveSafe(!radio.IsStopped);
    }
}
