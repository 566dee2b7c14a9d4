namespace App.GUI;

/// <summary>What is said before the hero leaves the city: he would have to begin anew what he does for somebody.</summary>
static class LostErrand
{
    const int BehindDoorText = 4115;

    static QuestManager? Quests => ServiceLocator.Get<QuestManager>();

    public static bool IsAtStake => Quests.OrNull()?.IsOnErrand == true;

    /// <summary>With the name of whoever gives it again.</summary>
    public static string Warning(int textID = BehindDoorText) =>
        LocalizationManager.Instance.GetTextWithReplacedNewLine(textID).FormatWith((Quests.OrNull()?.CurrentGiver).OrNull()?.Name);
}
