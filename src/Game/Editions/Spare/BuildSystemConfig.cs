namespace App.Core;

/// <summary>Which edition is built next, and what goes into it. Only build tools read it.</summary>
public sealed class BuildSystemConfig : Asset
{
    public const string SETTINGS_PATH = "Settings/BuildSystemConfig";

    public GameTitle buildGameTitle;
    public GameBuildConfig[] gamesBuildConfigs = [];

    /// <summary>That of the edition that is built; null when there is none.</summary>
    public GameBuildConfig? GetGameBuildConfig() => Array.Find(gamesBuildConfigs, config => config.game == buildGameTitle);
}

public sealed class GameBuildConfig
{
    public GameTitle game;
    public string[] requiredResourceDirectories = [];
}
