/*
 * Shows one row for each song in Data and passes the clicks in the rows on to the controller.
 * MusicSelectionViewController sets Data and raises DataChanged; the next OnRefresh then makes
 * missing rows, fills them all and lowers the flag. Rows are kept in list and used again, so a row
 * belongs to a position and not to a song.
 */
namespace App.GUI;

/// <summary>All songs, to choose those that play, and to try them.</summary>
public sealed class MusicSelectionView : BaseView
{
    public readonly BoolVar IsMusicEnabled = new(true);

    public Button? buttonClose, buttonMusicEnabled;
    public SceneObject listRect = null!;
    public SongListItemControl rowTemplate = null!;

    readonly List<SongListItemControl> list = new(16);

    public IReadOnlyList<MusicSelectionViewController.ItemData> Data { get; set; } = [];

    /// <summary>
    /// Must be raised after a change inside the items too: they are plain objects that tell nobody,
    /// and OnRefresh leaves the rows alone without it.
    /// </summary>
    public bool DataChanged { get; set; }

    public Action? Close { get; set; }

    public Action? EnableMusicChange { get; set; }

    public Action<MusicSelectionViewController.ItemData>? ItemSelected { get; set; }

    public Action<MusicSelectionViewController.ItemData>? ItemPlay { get; set; }

    public Action<MusicSelectionViewController.ItemData>? ItemStop { get; set; }

    public override PanelType GetViewType() => PanelType.MusicSelection;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonClose, () => Close);
        Bind(buttonMusicEnabled, () => EnableMusicChange);
        Bind(buttonMusicEnabled.GetComponentInChildren<Image>("ImageCheckMark"), IsMusicEnabled);
    }

    protected override void OnShow(bool resume) => MakeRows();

    protected override void OnRefresh(bool force)
    {
        if (DataChanged)
        {
            MakeRows();
            // Goes over the rows, not the songs. With 5 rows and 3 songs, rows 3 and 4 get null,
            // and a row with null hides itself.
            for (var i = 0; i < list.Count; i++)
                list[i].Data = i < Data.Count ? Data[i] : null;
        }
        DataChanged = false;
    }

    /// <summary>Rows that are not needed any more are hidden, not thrown away.</summary>
    void MakeRows()
    {
        while (list.Count < Data.Count)
        {
            var row = rowTemplate.Instantiate(listRect);
            row.Initialize();
            // The view's property is read at the click, so the controller may set or replace it
            // after the row is made.
            row.Selected = song => ItemSelected?.Invoke(song);
            row.Play = song => ItemPlay?.Invoke(song);
            row.Stop = song => ItemStop?.Invoke(song);
            list.Add(row);
        }
    }
}
