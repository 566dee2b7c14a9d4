namespace Engine.Assets;

/// <summary>Makes copies share instances of this class, like <see cref="Asset"/>, where it cannot be the base class.</summary>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Interface)]
public sealed class SharedAssetAttribute : Attribute;
