namespace App.Core;

/// <summary>Marks a field that holds a text id.</summary>
[System.AttributeUsage(AttributeTargets.Field)]
public sealed class LocalizeIDAttribute : System.Attribute;
