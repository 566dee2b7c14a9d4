namespace App.Player;

/// <summary>What the hero hears of the player's keys: nothing while he can't obey, and no press that was meant for a moment ago.</summary>
sealed class HeroKeys
{
    readonly DurationTimer lastClick = new(TimeType.Unscaled), lastSwitch = new();

    /// <summary>He obeys in this frame.</summary>
    public bool AreHeard { get; private set; }

    /// <summary>One press too many on a screen strikes nobody, and throws nobody off a wall.</summary>
    public bool MayStrike => AreHeard && !lastClick.InProgress();

    /// <summary>Every frame, before the first question.</summary>
    public void Listen(bool areHeard)
    {
        AreHeard = areHeard;
        if (InputUtils.GetIsGamePaused() && (Input.Pressed(Key.MouseLeft) || Input.Pressed(Key.Space)))
            lastClick.Run(InputUtils.DoubleClick);
    }

    public bool IsDown(InputButton key) => AreHeard && key.IsDown;

    public bool IsHeld(InputButton key) => AreHeard && key.IsPressed;

    /// <summary>
    /// The key for the rope or for flight takes him up, or ends it. Nobody falls because he hammers on the one that took him up, or takes
    /// one for the other.
    /// </summary>
    /// <param name="isOn">The press would end what he does.</param>
    public bool Switches(InputButton key, bool isOn)
    {
        if (!IsDown(key))
            return false;
        var isHasty = lastSwitch.InProgress();
        lastSwitch.Run(InputUtils.DoubleClick);
        return !isOn || !isHasty;
    }
}
