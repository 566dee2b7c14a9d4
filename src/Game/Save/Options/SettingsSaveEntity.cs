namespace App.Save;

/// <summary>
/// The player's options and a few facts about the device, shared by all editions. The key words are misspelt for good.
/// </summary>
public sealed class SettingsSaveEntity : CloudSaveEntity<SettingsSaveEntity>
{
    /// <summary>How far the view turns when one drags it, as a share of the most.</summary>
    public float screenSensitivyX;
    public float screenSensitivyY;

    /// <summary>View distance, 0.1 to 1 of the most.</summary>
    public float sightSetting;
    public float soundVolume;
    public float musicVolume;

    /// <summary>0 to 3.</summary>
    public int graphicQuality;

    /// <summary>1 switches the advertising between scenes off.</summary>
    public int reklamy;

    /// <summary>The device's memory in MB.</summary>
    public int memoryRam;
    public bool cloudSaveEnabled;
    public bool cloudDataMerged;
    public bool isPlayersGuideRead;

    /// <summary>Songs that the player took off the playlist.</summary>
    public int[] disabledSongIndexes = [];
    public bool musicEnabled;

    /// <summary>Furniture that the player has used before.</summary>
    public int[] knownFurnitureTypes = [];
    public bool enableShadows;
    public bool enableImageEffecs;

    public SettingsSaveEntity(string parentKey, string key) => GenerateEntityKey(parentKey, key);

    protected override void Exchange(ValueExchange values)
    {
        values.Value("screenSensitivyX", ref screenSensitivyX, absent: 0.38f);
        values.Value("screenSensitivyY", ref screenSensitivyY, absent: 0.38f);
        values.Value("sightSetting", ref sightSetting, absent: 0.3f);
        values.Value("soundVolume", ref soundVolume, absent: 1);
        values.Value("musicVolume", ref musicVolume, absent: 0.35f);
        values.Value("graphicQuality", ref graphicQuality, absent: 1);
        values.Value("reklamy", ref reklamy);
        values.Value("memoryRam", ref memoryRam, absent: 1024);
        values.Value("cloudSaveEnabled", ref cloudSaveEnabled);
        values.Value("cloudDataMerged", ref cloudDataMerged);
        values.Value("isPlayersGuideRead", ref isPlayersGuideRead);
        values.Value("disabledSongIndexes", ref disabledSongIndexes);
        values.Value("musicEnabled", ref musicEnabled, absent: true);
        values.Value("knownFurnitureTypes", ref knownFurnitureTypes);
        values.Value("enableShadows", ref enableShadows);
        values.Value("enableImageEffecs", ref enableImageEffecs);
    }

    protected override void OnCloudDataMerge(SettingsSaveEntity cloudData) => reklamy = Math.Max(reklamy, cloudData.reklamy);
}
