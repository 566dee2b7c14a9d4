namespace App.Dancing;

/// <summary>A word of praise across the screen.</summary>
public readonly record struct AnnouncerEffect(UiPanelAnimation effectObject, TextBoomEffect boomEffect, AudioSource effectSound);
