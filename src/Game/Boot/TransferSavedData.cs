namespace App.Save;

/// <summary>
/// Copies the progress of an edition that was saved under another root to the edition's own, once a device. The old values
/// stay where they are.
/// </summary>
[CreationOrder(WakeOrder.Saves + 1)]
public sealed class TransferSavedData : Component
{
    const string RootKeyPrefix = "SaveRoot";
    const string SolvedKey = "TransferSavedData_Solved_1";

    /// <summary>Noted when it is settled; either keeps it from running again.</summary>
    const int NothingToMove = 99, Moved = 1;

    static readonly string[] movedEntities =
        ["playerSave", "historySave", "dancingMinigameSave", "airTracksMinigameSave", "prisonFight"];

    /// <summary>The word behind the old root; the oldest saves have none.</summary>
    public string rootKey = "";

    /// <summary>The only edition that moves.</summary>
    public GameTitle gameTitleSet = GameTitle.Vexmoor;

    /// <summary>The word behind the new root, for editions that don't bring their own.</summary>
    public string rootKeyNew = "";

    protected override void OnCreated()
    {
        // Whoever never passed the first screen cannot have played either.
        if (!Preferences.HasKey(InitialGameControl.ConsentKey))
            Preferences.SetInt(SolvedKey, NothingToMove);
        if (Preferences.HasKey(SolvedKey))
            return;

        var edition = GameConfigProvider.Instance.GameConfig.GameTitle;
        if (edition is >= GameTitle.Pellmark and <= GameTitle.Vexmoor)
            rootKeyNew = edition.ToString();
        var saves = ServiceLocator.Get<SaveEntities>(showError: true);
        if (!saves.Exists())
            return;
        if (edition != gameTitleSet || SaveEntities.GetRootKey(edition) != RootKeyPrefix + gameTitleSet)
        {
            Log.Info("gameTitle se neschoduje s gameTitleSet nebo rootKey v SaveEntities se neschoduje s gameTitleSet");
            return;
        }
        if (NeedsMove())
            Move(saves);
    }

    bool NeedsMove()
    {
        var (hasOld, hasNew) = (HasScore(rootKey), HasScore(rootKeyNew));
        // Options belong to all editions. Only a move that went wrong has ever left some below the root of one.
        if (hasOld && hasNew && Preferences.HasKey($"{RootKeyPrefix}{rootKeyNew}>settingsSave|Param:reklamy"))
        {
            Log.Info($"DATA PROŠLA CHYBNOU OPRAVOU, PŘENÁŠÍ SE ZNOVU Z '{rootKey}' DO '{rootKeyNew}'");
            return true;
        }
        if (hasNew)
            Log.Info($"Data v '{rootKeyNew}' jsou přenesena správně");
        if (!hasOld || hasNew)
            return false;
        Log.Info($"Přenos dat z '{rootKey}' do '{rootKeyNew}'");
        return true;
    }

    static bool HasScore(string root)
    {
        var key = $"{RootKeyPrefix}{root}>playerSave|Param:score";
        var exists = Preferences.HasKey(key);
        Log.Info($"{key} existuje: {exists}");
        return exists;
    }

    /// <summary>All that lies below an entity goes along, songs and tracks too that only their games know.</summary>
    void Move(SaveEntities saves)
    {
        foreach (var entity in movedEntities)
        {
            var (from, to) = ($"{RootKeyPrefix}{rootKey}>{entity}", $"{RootKeyPrefix}{rootKeyNew}>{entity}");
            foreach (var key in Preferences.KeysWithPrefix(from))
                Preferences.Copy(key, to + key[from.Length..]);
        }
        saves.PlayerSave.Load();
        saves.SettingsSave.Load();
        saves.HistorySave.Load();
        saves.DancingMinigameSave.Load();
        saves.AirTracksMinigameSaveEntity.Load();
        saves.PrisonFightMinigameSaveEntity.Load();
        Preferences.SetInt(SolvedKey, Moved);
    }
}
