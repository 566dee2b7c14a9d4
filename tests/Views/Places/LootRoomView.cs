/*
 * Gives the player boxes, then opens one of each rarity. GiveBoxes has to run first, as the Open
 * steps only press keys in a row that is already filled.
 */
using App.Quests;
using App.Save;

namespace Views.Places;

/// <summary>The row, what a box can hold, and the opening of each of the four boxes.</summary>
public sealed class LootRoomView : View
{
    public override string Scene => "LootScene";

    public override IReadOnlyList<Step> Steps =>
    [
        Do(GiveBoxes), Wait(1.5f), Film("row", frames: 4, secondsBetween: 0.3f), Wait(3), Picture("contents"),
        .. Enum.GetValues<RarityType>().SelectMany(Open),
    ];

    /// <summary>
    /// The rarity's number is the count of presses on D: 0 presses none, 2 presses twice. This
    /// counts from the first box, so the row has to stand there again when each opening starts.
    /// </summary>
    static Step[] Open(RarityType rarity) =>
    [
        .. Enumerable.Repeat(Press(Key.D), (int)rarity), Wait(1), Press(Key.Enter),
        Film($"{rarity}-opens", frames: 8, secondsBetween: 0.35f),
        Wait(2), Film($"{rarity}-gives", frames: 4, secondsBetween: 0.8f), Wait(3), Picture($"{rarity}-things"), Press(Key.Enter), Wait(5),
    ];

    static void GiveBoxes()
    {
        foreach (var box in SettingsManager.LootBoxSettings.items.Where(static box => box.boxByUse == BoxByUse.Shop))
            LootSystemManager.Instance.Add(new() { lootBoxID = box.id, rarityType = box.rarity });
    }
}
