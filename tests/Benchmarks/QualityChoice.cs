namespace Benchmarks;

static class QualityChoice
{
    /// <summary>As a player does in the options; else the game chooses what suits this machine.</summary>
    public static void Make(int quality)
    {
        Preferences.DeleteAll();
        SceneLoader.Load(SceneNames.GameScene);
        Loop.Frame(Time.PhysicsStep);
        var saves = World.Find<SaveEntities>()!;
        (saves.SettingsSave.graphicQuality, saves.HistorySave.optionsViewDisplayed) = (quality, true);
        saves.SettingsSave.Save();
        saves.HistorySave.Save();
        World.Reset();
    }
}
