/*
 * Shows one song in a row that can be given another song at any time. Setting Data redraws the row
 * at once, and null hides it. Clicks go through Tell, which adds the song the row holds at that
 * moment.
 */
namespace App.GUI;

using ItemData = MusicSelectionViewController.ItemData;

/// <summary>A song in the list.</summary>
public sealed class SongListItemControl : Component
{
    public Image? imageSelected;
    public Label text = null!;
    public Button? buttonPlay, buttonStop, buttonEnable;

    ItemData? data;

    public Action<ItemData>? Selected { get; set; }

    public Action<ItemData>? Play { get; set; }

    public Action<ItemData>? Stop { get; set; }

    public ItemData? Data
    {
        get => data;
        set
        {
            data = value;
            Refresh();
        }
    }

    /// <summary>
    /// Meant to be called once for a new row, as it adds click listeners. The callbacks are looked
    /// up at the click, which is why MusicSelectionView may set them after this call.
    /// </summary>
    public void Initialize()
    {
        buttonPlay.AddClickListener(() => Tell(Play));
        buttonStop.AddClickListener(() => Tell(Stop));
        buttonEnable.AddClickListener(() => Tell(Selected));
    }

    void Tell(Action<ItemData>? listener)
    {
        if (data is not null)
            listener?.Invoke(data);
    }

    void Refresh()
    {
        Object.Active = data is not null;
        text.text = data?.Clip.Name ?? "";
        if (data is null)
            return;
        imageSelected.SetActiveSafe(data.IsEnabled);
        // Only one of the two buttons is there at a time. The new one is shown before the old one
        // is hidden, so that the selection has somewhere to go.
        var (shown, hidden) = data.IsPlaying ? (buttonStop, buttonPlay) : (buttonPlay, buttonStop);
        shown.SetActiveSafe(true);
        // Whoever has just pressed one goes on with the same key.
        if (hidden.Exists() && Selection.Current == hidden.Object)
            Selection.Select(shown.OrNull()?.Object);
        hidden.SetActiveSafe(false);
    }
}
