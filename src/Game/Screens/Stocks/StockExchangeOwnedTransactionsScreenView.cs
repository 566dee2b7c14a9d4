/*
 * Lists the purchases the player still holds, or a note when there are none. The controller passes
 * the data through SetDataContext, which hands it to the row container; refreshes then go on to
 * that container.
 */
namespace App.GUI;

/// <summary>What the player has bought and not sold yet.</summary>
public sealed class StockExchangeOwnedTransactionsScreenView : BaseView
{
    public Button? buttonCancel;
    public RowsContainerView rowsContainerView = null!;

    /// <summary>In place of the rows while there are none.</summary>
    public SceneObject? nothingNote;

    /// <summary>
    /// Kept so that OnShow can tell whether there is anything to list; null until SetDataContext is
    /// called.
    /// </summary>
    StockExchangeOwnedTransactionsDataContext? dataContext;

    public RowsContainerView RowsContainerView => rowsContainerView;

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.StockExchageOwnedTransactions;

    public override bool IsGameplayView() => false;

    public void SetDataContext(StockExchangeOwnedTransactionsDataContext context)
    {
        dataContext = context;
        rowsContainerView.SetData(context.TransactionsData);
    }

    protected override void OnInitialize() => Bind(buttonCancel, () => Close);

    protected override void OnShow(bool resume)
    {
        rowsContainerView.OnShow();
        // Comparing with true covers both a missing context and an empty one: either way the note
        // appears.
        nothingNote.SetActiveSafe(dataContext?.TransactionsData.Any() != true);
    }

    protected override void OnRefresh(bool force) => rowsContainerView.Refresh();
}
