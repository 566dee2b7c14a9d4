namespace App.Core;

/// <summary>Marks a field that holds a text id.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class LocalizeIDAttribute : Attribute;
