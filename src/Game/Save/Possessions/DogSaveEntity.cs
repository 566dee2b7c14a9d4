/*
 * Keeps one dog's progress, ownership and death. The text reviveTime is what gets saved and what
 * decides IsDead, while ReviveTime holds the same moment as a date for callers. SetReviveTime
 * writes both, LoadData rebuilds the date from the text, and a merge copies the two together, so
 * they have to change as a pair.
 */
using System.Globalization;

namespace App.Save;

/// <summary>One companion dog.</summary>
public sealed class DogSaveEntity(string parentKey, string id) : ItemSaveEntity<DogSaveEntity>(parentKey, id)
{
    public int experience;
    public int level;
    public bool isOwned;
    public string name = "";

    int slot;
    string reviveTime = "";

    public int Slot
    {
        get => slot;
        set => slot = value;
    }

    /// <summary>When a dead dog comes back, UTC.</summary>
    public DateTime ReviveTime { get; set; }

    /// <summary>
    /// Setting ReviveTime alone doesn't change this; only the saved text counts, even once its
    /// moment has passed.
    /// </summary>
    public bool IsDead => reviveTime != "";

    /// <summary>The dog is dead for so many seconds from now; 0 brings it back. The caller saves.</summary>
    public void SetReviveTime(float duration)
    {
        ReviveTime = Clock.UtcNow.AddSeconds(duration);
        // The "u" format keeps whole seconds and ends in Z, so a reloaded time can be a fraction
        // of a second earlier.
        reviveTime = duration > 0 ? ReviveTime.ToString("u", CultureInfo.InvariantCulture) : "";
    }

    public override void LoadData()
    {
        base.LoadData();
        // A saved level of 0 or less becomes 1.
        level = Math.Max(1, level);
        const DateTimeStyles Utc = DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal;
        // Empty text doesn't parse and leaves ReviveTime as it was.
        if (DateTime.TryParse(reviveTime, CultureInfo.InvariantCulture, Utc, out var time))
            ReviveTime = time;
    }

    public override void Delete()
    {
        base.Delete();
        ReviveTime = default;
    }

    protected override void Exchange(ValueExchange values)
    {
        values.Value("experience", ref experience);
        values.Value("level", ref level);
        values.Value("isOwned", ref isOwned);
        values.Value("name", ref name);
        values.Value("slot", ref slot);
        values.Value("reviveTime", ref reviveTime);
    }

    protected override string Describe() =>
        $"Entity Key: {EntityKey} SettingsID {SettingsID} experience: {experience}, Level: {level}, IsOwned: {isOwned}, "
        + $"Name: {name}, Slot: {slot}, ReviveTime: {reviveTime}";

    protected override void OnSameItemMerge(DogSaveEntity cloudData)
    {
        if (!isOwned && !cloudData.isOwned)
            return;
        isOwned = true;
        slot = cloudData.slot;
        name = cloudData.name;
        reviveTime = cloudData.reviveTime;
        ReviveTime = cloudData.ReviveTime;
        // Progress takes the higher side: levels 4 and 7 give 7.
        experience = Math.Max(experience, cloudData.experience);
        level = Math.Max(level, cloudData.level);
    }
}
