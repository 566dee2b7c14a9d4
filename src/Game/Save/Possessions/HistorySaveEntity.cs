namespace App.Save;

/// <summary>What the screens have shown already.</summary>
public sealed class HistorySaveEntity : AbstractSaveEntity
{
    public int findTankDisplayedCount;

    /// <summary>Options that suit the computer have been chosen for the player, which happens once.</summary>
    public bool optionsViewDisplayed;

    public HistorySaveEntity(string parentKey, string key) => GenerateEntityKey(parentKey, key);

    protected override void Exchange(ValueExchange values)
    {
        values.Value("findTankDisplayedCount", ref findTankDisplayedCount);
        values.Value("optionsViewDisplayed", ref optionsViewDisplayed);
    }
}
