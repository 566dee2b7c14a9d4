namespace App.Vehicles;

/// <summary>Shows new players for a moment where a tank is. Whoever has seen it twice knows.</summary>
public sealed class FindTank : Component
{
    const string Key = "FindTank";

    const int MostShowings = 2;

    /// <summary>Seconds.</summary>
    const float Shown = 6;

    protected override void OnCreated()
    {
        if (Preferences.GetInt(Key) >= MostShowings)
            Object.Active = false;
    }

    /// <summary>Nobody sees it under the loading screen.</summary>
    protected override void OnFrame()
    {
        if (LoadingScreen.CoversWorld)
            return;
        Enabled = false;
        Invoke(findTankHide, Shown);
    }

    void findTankHide()
    {
        Preferences.SetInt(Key, Preferences.GetInt(Key) + 1);
        Object.Active = false;
    }
}
