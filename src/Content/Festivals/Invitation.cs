namespace Content.Festivals;

/// <summary>Tells whoever hasn't been there yet that there is something to celebrate.</summary>
sealed class Invitation : Component
{
    const float SecondsAfterArrival = 25, SecondsBetweenTries = 2;

    public string eventID = "";
    public int textID;

    protected override void OnFirstFrame() => Invoke(Invite, SecondsAfterArrival);

    /// <summary>
    /// Nobody wants to read it before a mirror, where it would lie across his face, at the wheel, where it hides the next crossing, or in
    /// the middle of a story.
    /// </summary>
    void Invite()
    {
        if (ServiceLocator.Get<CameraManager>().OrNull() is { IsInShop: true }
            || ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.IsSittingInAnyVehicle() == true
            || (ServiceLocator.Get<QuestManager>().OrNull()?.CurrentQuest).OrNull() is { HasBegun: true })
        {
            Invoke(Invite, SecondsBetweenTries);
            return;
        }
        var record = new GameEventsSaveEntityManager().FindGameEventsSettingsData(eventID);
        if (SettingsManager.GameEventItemsSetting[eventID] is { IsActive: true } && record is not { RepeatedCount: > 0 })
            ServiceLocator.SendMessage(MessageID.GUI.ShowStaticText, this, LocalizationManager.GetLocalizedText(textID));
    }
}
