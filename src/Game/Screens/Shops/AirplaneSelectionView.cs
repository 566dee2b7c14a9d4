/*
 * Lists the aeroplanes in Data, one row for each, and leaves every decision to the delegates that
 * the controller sets. Rows are made in OnShow and kept; OnRefresh redraws their prices when
 * DataChanged is set. A row's event calls the delegate with the id, and the answer decides whether
 * the row moves on to its next button. Buy, Spawn, CanBuy, IsOwned and GetPrice must be set before
 * they are needed, as they are called without a null check.
 */
namespace App.GUI;

/// <summary>The aeroplanes of a hangar.</summary>
public sealed class AirplaneSelectionView : BaseView
{
    public AirplaneItemControl template = null!;

    /// <summary>Holds nothing but rows.</summary>
    public SceneObject listControl = null!;
    public Button? buttonClose;

    readonly List<AirplaneItemControl> rows = [];

    public IReadOnlyList<AirplaneSettingsItem?> Data { get; set; } = [];

    /// <summary>Prices are drawn anew with the next picture.</summary>
    public bool DataChanged { get; set; }

    public Action? Close { get; set; }

    /// <summary>By id; answers whether it is the player's now.</summary>
    public Func<string, bool>? Buy { get; set; }

    /// <summary>By id; answers whether it came.</summary>
    public Func<string, bool>? Spawn { get; set; }

    public Action<string>? Respawn { get; set; }

    public Func<int, bool>? CanBuy { get; set; }

    public Func<string, bool>? IsOwned { get; set; }

    public Func<AirplaneSettingsItem, int>? GetPrice { get; set; }

    public override PanelType GetViewType() => PanelType.AirplaneSelection;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize() => Bind(buttonClose, () => Close);

    protected override void OnShow(bool resume)
    {
        // Once there are rows, Data is not read again; a list that gave none is tried anew at the
        // next show.
        if (rows.Count > 0)
            return;
        foreach (var item in Data)
            if (item is not null)
                rows.Add(CreateRow(item));
    }

    protected override void OnRefresh(bool force)
    {
        if (!DataChanged)
            return;
        // Cleared here, so whoever changes money or prices has to set it again.
        DataChanged = false;
        foreach (var row in rows)
            row.Refresh(CanBuy!(GetPrice!(row.Settings)), CanBuy(row.Settings.respawnPrice), GetPrice(row.Settings));
    }

    AirplaneItemControl CreateRow(AirplaneSettingsItem item)
    {
        var row = template.Instantiate(listControl);
        row.Initialize(item, GetPrice!(item));
        // Ownership is asked only when the row is made; afterwards the state follows from what Buy
        // and Spawn answer.
        row.State = IsOwned!(item.id) ? AirplaneItemControl.EState.Spawn : AirplaneItemControl.EState.Buy;
        row.ItemBuy += bought =>
        {
            if (Buy!(bought.ID))
                bought.State = AirplaneItemControl.EState.Spawn;
        };
        row.ItemSpawn += called =>
        {
            if (Spawn!(called.ID))
                called.State = AirplaneItemControl.EState.Respawn;
        };
        // No answer is awaited: the row stays at Respawn, so the aeroplane can be called back
        // again.
        row.ItemRespawn += called => Respawn?.Invoke(called.ID);
        return row;
    }
}
