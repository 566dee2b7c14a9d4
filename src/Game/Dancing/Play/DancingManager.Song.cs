namespace App.Dancing;

/// <summary>How a song begins and ends, and what it brings.</summary>
public sealed partial class DancingManager
{
    /// <summary>Points a symbol for the whole hundred percent: a little less than with the highest multiplier all the time.</summary>
    const float PointsForAll = 2.75f;

    const float SecondsWithoutSymbols = 3, SecondsToPrepare = 4, SecondsToAsk = 1.5f, SecondsToConsole = 0.5f, SecondsToGenericMusic = 3;

    public int OneStar_SymbolsPercentageCount = 50, TwoStar_SymbolsPercentageCount = 75, ThreeStar_SymbolsPercentageCount = 90;
    public int OneStar_Money = 10, TwoStar_Money = 25, ThreeStar_Money = 50;

    /// <summary>Seconds at speed 1. The silent track, to which the symbols listen, runs ahead of the one that is heard.</summary>
    public float mainMusicStartDelay = 3, hiddenMusicStartDelay = 1;

    /// <summary>What is heard has begun.</summary>
    bool songStarted;

    public void InitSong(DropboxMusic song)
    {
        songStarted = false;
        rhythm.sensibility = song.RhytmSensibility;
        globalSpeedMultiplier = song.DifficultyMultiplier;
        minDelayBetweenSymbols = song.MinDelayBetweenSymbols;
        baseScoreMultiplier = song.ScoreMultiplier;
        CleanupSymbols();
        (Score, ComboMultiplier, CurrentComboProgress) = (0, 0, 0);
        (SuccessSymbolCount, FailedSymbolCount, TotalSymbolCount) = (0, 0, 0);
        dancingView.UpdateScore(Score);
        dancingView.UpdateComboProgress(CurrentComboProgress);
        dancingView.Invoke(dancingView.ResetComboSigns, 0.1f);
        dancingView.StopScoreOnFireEffect();

        hiddenAudioSource.Stop();
        mainAudioSource.Stop();
        (hiddenAudioSource.clip, mainAudioSource.clip) = (song.hiddenAudioClip, song.mainAudioClip);
        // From now on its samples are made, or kept from listening into it.
        hiddenAudioSource.Play();
        hiddenAudioSource.Pause();
        areYouReadySound.PlayDelayed(SecondsToAsk);
        Invoke(StartPrimarySong, mainMusicStartDelay / globalSpeedMultiplier);
        Invoke(StartHiddenSong, hiddenMusicStartDelay / globalSpeedMultiplier);

        rhythm.MovesCamera = false;
        cameras.Enabled = true;
        cameras.PickCamera();
        dancer.CurrentRhytmType = song.Breakdance ? RhytmType.BreakdanceRhytm : RhytmType.VerySlowRhytm;
        symbolDelayTimer = Time.Now + SecondsWithoutSymbols;
        dancingView.prepareForDanceText.Object.Active = true;
        Invoke(HidePrepareForDance, SecondsToPrepare);
    }

    public void HidePrepareForDance() => dancingView.prepareForDanceText.PlayOutro(
        () => dancingView.prepareForDanceText.Object.Active = false);

    public void StartHiddenSong() => hiddenAudioSource.Play();

    public void StartPrimarySong()
    {
        // One track alone would wait for its samples, and lose its lead over the other.
        if (mainAudioSource.clip is { IsReady: false })
        {
            Invoke(StartPrimarySong, 0.1f);
            return;
        }
        mainAudioSource.Play();
        // A symbol sets out so long before its beat is heard, and less in fast songs. That is right for speeds from 1.6 to 2.1.
        hiddenAudioSource.Time = hiddenMusicStartDelay + mainMusicStartDelay - 1.5f * MathF.Abs(1 - globalSpeedMultiplier);
        songStarted = true;
    }

    public void SongEnded(bool manualEnd, bool failure)
    {
        // Whoever leaves in the first seconds must not hear the song begin in the menu.
        dropboxMusicManager.CancelDancing();
        CancelInvoke(StartPrimarySong);
        CancelInvoke(StartHiddenSong);
        CancelInvoke(HidePrepareForDance);
        areYouReadySound.Stop();
        dancingView.prepareForDanceText.Object.Active = false;
        dancingView.ResetComboSigns();
        dancingView.StopScoreOnFireEffect();
        EndPraise();
        CleanupSymbols();
        songStarted = false;
        dancer.CurrentRhytmType = RhytmType.Idle;
        hiddenAudioSource.Stop();

        var (stars, money) = Rate();
        if (manualEnd && !failure)
            OnExitDancingPressed();
        else if (failure || stars == 0)
        {
            gameOverSound.PlayDelayed(SecondsToConsole);
            dancingPopupManager.ShowSongFailedDialog();
        }
        else
            Reward(stars, money);
        PlayGenericMusic(SecondsToGenericMusic);
    }

    /// <summary>The club's own tune, round and round.</summary>
    internal void PlayGenericMusic(float delay)
    {
        mainAudioSource.Stop();
        (mainAudioSource.clip, mainAudioSource.loop) = (genericDanceMusic, true);
        mainAudioSource.PlayDelayed(delay);
    }

    /// <summary>Writes what the player has achieved in all songs.</summary>
    public void SaveSongInformations()
    {
        foreach (var song in dropboxMusicManager.songs)
            if (Saved.GetSongSave(song.MusicName) is { } saved)
                (saved.isOwned, saved.highScore, saved.stars) = (!song.Locked, song.HighScore, song.Stars);
        Saved.Save();
    }

    public void LoadSongInformations()
    {
        Saved.LoadSongs(dropboxMusicManager.songs);
        foreach (var song in dropboxMusicManager.songs)
            song.saveEntity = Saved.GetSongSave(song.MusicName);
    }

    DancingMinigameSaveEntity Saved => saves.DancingMinigameSave;

    (int Stars, int Money) Rate()
    {
        // Without a symbol this is no number, and no number is above another.
        var percentage = Score / (TotalSymbolCount * PointsForAll) * 100;
        return percentage > ThreeStar_SymbolsPercentageCount ? (3, MoneyFor(ThreeStar_Money))
            : percentage > TwoStar_SymbolsPercentageCount ? (2, MoneyFor(TwoStar_Money))
            : percentage > OneStar_SymbolsPercentageCount ? (1, MoneyFor(OneStar_Money))
            : (0, 0);
    }

    /// <summary>Fast songs and dense ones pay more; one with two seconds from symbol to symbol pays nothing.</summary>
    int MoneyFor(int stars) => (int)(globalSpeedMultiplier * (baseScoreMultiplier * stars * (1 - minDelayBetweenSymbols + 1)));

    void Reward(int stars, int money)
    {
        starsController.ea = stars;
        starsController.Reset();
        winSound.Play();

        var song = dropboxMusicManager.selectedSong!;
        var isBest = Score > song.HighScore;
        (song.Stars, song.HighScore) = (Math.Max(song.Stars, stars), Math.Max(song.HighScore, Score));
        saves.PlayerSave.Earn(money, autoSave: true);
        song.SaveMusicSettings();
        SaveSongInformations();

        dancingPopupManager.ShowSongSuccessDialog(Score, money);
        if (isBest)
            dancingPopupManager.ShowHighScoreDialog(Score);
        dropboxMusicManager.RefreshSongs();
    }
}
