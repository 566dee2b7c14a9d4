namespace App.GUI;

/// <summary>The player tries the songs, and chooses those that play in the city.</summary>
public sealed class MusicSelectionViewController : BaseController<MusicSelectionView>
{
    readonly List<ItemData> dataItems = new(16);
    MusicPlayer? musicPlayer;
    SettingsSaveEntity settingsSave = null!;
    bool goesOn;

    protected override void OnInitialize()
    {
        settingsSave = ServiceLocator.Get<SaveEntities>(showError: true)!.SettingsSave;
        view.Close = OnClose;
        view.EnableMusicChange = OnEnableMusicChange;
        view.ItemSelected = OnItemSelected;
        view.ItemPlay = OnItemPlay;
        view.ItemStop = _ => StopSong();
    }

    protected override void OnShow(bool resume)
    {
        musicPlayer = ServiceLocator.Get<MusicPlayer>();
        dataItems.Clear();
        foreach (var clip in musicPlayer.OrNull()?.Clips ?? [])
            dataItems.Add(new(clip));
        view.Data = dataItems;
        RefreshItems();
        if (!musicPlayer.Exists())
            return;
        // Who has switched music off before may want it now, but not beside the radio.
        goesOn = musicPlayer.IsAutoplay || !settingsSave.musicEnabled && ServiceLocator.Get<RadioPlayer>().OrNull()?.IsStopped != false;
        musicPlayer.IsAutoplay = false;
    }

    protected override void OnRefresh(bool force) => view.IsMusicEnabled.Value = settingsSave.musicEnabled;

    void RefreshItems()
    {
        foreach (var item in dataItems)
        {
            item.IsEnabled = musicPlayer!.Playlist.Contains(item.Clip);
            item.IsPlaying = musicPlayer.IsPlaying(item.Clip);
        }
        view.DataChanged = true;
    }

    void OnItemSelected(ItemData item)
    {
        if (item.IsEnabled)
            musicPlayer!.RemoveFromPlaylist(dataItems.IndexOf(item));
        else
            musicPlayer!.AddToPlaylist(dataItems.IndexOf(item));
        item.IsEnabled = !item.IsEnabled;
        view.DataChanged = true;
    }

    void OnItemPlay(ItemData item)
    {
        StopSong();
        musicPlayer!.Play(item.Clip);
        item.IsPlaying = true;
    }

    void StopSong()
    {
        musicPlayer.OrNull()?.Stop();
        RefreshItems();
    }

    void OnEnableMusicChange()
    {
        settingsSave.musicEnabled = !settingsSave.musicEnabled;
        settingsSave.Save();
        view.IsMusicEnabled.Value = settingsSave.musicEnabled;
        if (!settingsSave.musicEnabled)
            StopSong();
    }

    /// <summary>The playlist goes on if it was on before and the player wants music at all.</summary>
    void OnClose()
    {
        if (musicPlayer.Exists())
        {
            musicPlayer.IsAutoplay = goesOn;
            if (!musicPlayer.IsAutoplay)
                musicPlayer.Stop();
        }
        viewsManager.BackNestedView();
    }

    /// <summary>A song, whether it is in the playlist, and whether it can be heard now.</summary>
    public sealed class ItemData(AudioClip clip)
    {
        public AudioClip Clip => clip;

        public bool IsEnabled { get; set; }

        public bool IsPlaying { get; set; }
    }
}
