namespace App.GUI;

/// <summary>Marks a column inside a row.</summary>
public sealed class ColumnControl : Component;
