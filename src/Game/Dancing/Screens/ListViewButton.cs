/*
 * Makes the song of its row the chosen one. OnSelected tells the other buttons to drop their
 * chosen look, takes that look itself, stores the song in the library and redraws the screen. The
 * subscription made in OnCreated lasts until UnsubscribeEvent, which must run before the row is
 * destroyed.
 */
namespace App.Dancing;

/// <summary>Chooses the song of its row. The row keeps its chosen look until another one is chosen.</summary>
public sealed class ListViewButton : Button
{
    public static readonly Color ChosenLook = UiStyle.Primary with { A = 0.3f };

    DropboxMusicManager dbMusicManager = null!;
    DancingSongSelectionView dancingSongUIView = null!;
    Image face = null!;
    Color usualLook;

    /// <summary>
    /// Asked of the row at each use, since the row gets its song only after it has been
    /// instantiated.
    /// </summary>
    DropboxMusic music => Find<DancingSongGridRow>()!.music;

    public override void OnSelected()
    {
        base.OnSelected();
        // Goes out before the colour is set, or this button's own Deselect could wipe the new
        // look.
        ServiceLocator.SendMessage(MessageID.DancingMiniGame.MusicSelected, this);
        face.color = ChosenLook;
        // The refresh below reads this.
        dbMusicManager.selectedSong = music;
        // Who comes back from a dance finds his song.
        this.GetComponentInParents<ScreenKeys>()!.first = this;
        dancingSongUIView.ManualRefresh();
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        base.OnPointerClick(pointer);
        dancingSongUIView.OfferWhatComesNext();
    }

    public void DeselectItem() => face.color = usualLook;

    /// <summary>Before the row goes.</summary>
    public void UnsubscribeEvent() => ServiceLocator.UnsubscribeMessage(MessageID.DancingMiniGame.MusicSelected, this, Deselect);

    protected override void OnCreated()
    {
        base.OnCreated();
        dbMusicManager = ServiceLocator.Get<DropboxMusicManager>(showError: true)!;
        dancingSongUIView = ServiceLocator.Get<DancingSongSelectionView>(showError: true)!;
        face = Find<Image>()!;
        usualLook = face.color;
        ServiceLocator.SubscribeMessage(MessageID.DancingMiniGame.MusicSelected, this, Deselect);
    }

    void Deselect(object? sender, object? data) => DeselectItem();
}
