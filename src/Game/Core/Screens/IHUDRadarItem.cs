namespace App.GUI.Controls;

/// <summary>Somebody in the world over whom the HUD shows a marker.</summary>
public interface IHUDRadarItem : IEngineObject
{
    /// <summary>The point under the marker.</summary>
    Vector3 HUDPosition { get; }

    Transform Target { get; }

    HUDRadarItem? Template { get; }
}
