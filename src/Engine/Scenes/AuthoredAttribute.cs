namespace Engine.Scenes;

/// <summary>Marks a private field, or a property with a backing field, as a designer's value that copies take over.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class AuthoredAttribute : Attribute;
