namespace Engine.Scenes;

/// <summary>A scene of the build by name and place in its order.</summary>
public sealed record SceneInfo(string Name, int Index);
