namespace App.Core;

/// <summary>Saves what is on the screen as the next numbered picture when a key is pressed.</summary>
public sealed class takeScreenShot : Component
{
    const string NumberKey = "number";

    public Key key = Key.G;

    /// <summary>A part of the name only: the picture is as large as the window.</summary>
    public string resolution = $"{1280}X{720}";

    protected override void OnFrame()
    {
        if (!Input.Pressed(key))
            return;
        var number = Preferences.GetInt(NumberKey);
        Screen.Capture($"{GameConfigProvider.Instance.GameConfig.TitleName}_ScreenShot-{resolution}-{number}.png");
        Preferences.SetInt(NumberKey, number + 1);
    }
}
