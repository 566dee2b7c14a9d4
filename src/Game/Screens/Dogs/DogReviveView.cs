/*
 * Shows one dog in each row as revived, to be had for a video, or unavailable. The controller sets
 * Data and then DataChanged; the next refresh fills the rows and clears the flag. A click on a row
 * comes back through Revive with the ID that the row was given.
 */
namespace App.GUI;

/// <summary>The hero is back, and these dogs are not.</summary>
public sealed class DogReviveView : BaseView
{
    public readonly BoolVar isAdAvailable = new();

    public Label? textHeader, textNotAvailable;
    public Button? buttonClose;

    readonly List<DogReviveControl> rows = new(2);

    public IReadOnlyList<DogData> Data { get; set; } = [];

    public bool DataChanged { get; set; }

    /// <summary>With the breed of the dog.</summary>
    public Action<string>? Revive { get; set; }

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.DogRevive;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        FindAllBelow(rows, includeInactive: true);
        // Revive is read at the click, not here, so the controller may set it later.
        foreach (var row in rows)
            row.Initialize(id => Revive?.Invoke(id));
        Bind(buttonClose, () => Close);
        Bind(textHeader, isAdAvailable);
        Bind(isAdAvailable, isThere => textNotAvailable.SetActiveSafe(!isThere));
    }

    protected override void OnRefresh(bool force)
    {
        // A row's state depends on the video as well as on the dog, so a change of either draws
        // the rows again.
        if (DataChanged || VarIsDirty(isAdAvailable))
            for (var i = 0; i < rows.Count; i++)
                Show(rows[i], i < Data.Count ? Data[i] : null);
        DataChanged = false;
    }

    void Show(DogReviveControl row, DogData? dog)
    {
        // With one dog and two rows, the second row gets null and is hidden and cleaned.
        row.Object.Active = dog is not null;
        if (dog is null)
        {
            row.Clean();
            return;
        }
        (row.ID, row.Name) = (dog.ID, dog.Name);
        row.CurrentState = dog.IsAlive ? DogReviveControl.State.Revived
            : isAdAvailable.Value ? DogReviveControl.State.Available : DogReviveControl.State.Unavailable;
    }
}
