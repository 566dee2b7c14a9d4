namespace App.Scenery;

/// <summary>Which places a network knows, by game. Nothing is sent to it.</summary>
public sealed class GadsmeConfig : Asset
{
    public int currentGame;
    public List<GadsmeGameConfig> configs = [];
}

/// <summary>An id for each size of a banner.</summary>
public sealed record GadsmeGameConfig
{
    public string gameName = "", _4_3 = "", _16_9 = "", _300_250 = "", _728_90 = "", _160_600 = "", _300_600 = "", _970_250 = "",
        _320_50 = "", _320_320 = "";
}

public sealed class GadsmePlacementCustomId : Component
{
    public GadsmeConfig? config;
    public string key = "";
    public int adChannelNum;
}
