namespace App.Core;

/// <summary>Saves what the camera sees as the picture for the map.</summary>
public sealed class MapBaker : Component
{
    public void takeScreenShot() => Screen.Capture("ScreenShots/Map.png");
}
