namespace App.Quests;

/// <summary>Chooses the camera's places for the shape of the screen, once for each visit.</summary>
public sealed class RatioCameraSettingsProvider : Component
{
    public RatioCameraSettingsProviderSettings settings = null!;

    public RatioSpawningCameraSettings? RatioCameraSettings { get; private set; }

    protected override void OnFirstFrame()
    {
        var ratio = new RatioSettingsProvider().GetRatio(ServiceLocator.GetCamera().OrNull()?.Aspect ?? 0);
        RatioCameraSettings = Array.Find(settings.spawningCameraPositionSettings, entry => entry.ratio == ratio);
    }
}

public sealed class RatioCameraSettingsProviderSettings : Asset
{
    public RatioSpawningCameraSettings[] spawningCameraPositionSettings = [];
}

/// <summary>Where the camera stands on a screen of that shape.</summary>
public sealed class RatioSpawningCameraSettings
{
    public Ratio ratio;
    public CameraPositionByItemsCount[] cameraPositionByLootCount = [], cameraPositionByLootBoxCount = [];

    public CameraPositionByItemsCount? GetCameraPositionByLootBoxCount(int count) =>
        Array.Find(cameraPositionByLootBoxCount, entry => entry.lootCount == count);

    /// <summary>For more things than anybody thought of, the place for the most.</summary>
    public CameraPositionByItemsCount? FindCameraPositionByLootCount(int count) =>
        Array.Find(cameraPositionByLootCount, entry => entry.lootCount == count)
        ?? cameraPositionByLootCount.MaxBy(static entry => entry.lootCount);
}

public sealed class CameraPositionByItemsCount
{
    public byte lootCount;
    public Vector3 cameraPosition;
}
