namespace App.GUI.HUD;

/// <summary>One of the rows that rise over the HUD; without a label its place is free.</summary>
readonly record struct HUDRow(Label? Text, float StartTime, Color Color);
