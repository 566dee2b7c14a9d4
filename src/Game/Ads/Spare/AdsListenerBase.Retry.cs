namespace App.Util;

/// <summary>Asks a network again some time after it had nothing.</summary>
public abstract partial class AdsListenerBase
{
    /// <summary>Seconds.</summary>
    const float LoadAdAttemptDelay = 60;

    /// <summary>Until the next attempt; 0 when there is none.</summary>
    public float Timer { get; private set; }

    public void SetLoadAdAttempt() => Timer = LoadAdAttemptDelay;

    public void Update(float delta)
    {
        if (Timer == 0 || (Timer -= delta) >= 0)
            return;
        Timer = 0;
        LoadAds();
    }
}
