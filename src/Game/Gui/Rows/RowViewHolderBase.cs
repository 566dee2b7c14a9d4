namespace App.GUI;

/// <summary>A row of a table.</summary>
public abstract class RowViewHolderBase : HorizontalLayoutGroupControl
{
    /// <summary>The head of the table shows no item.</summary>
    public void Initialize(IDataHolder? item) => OnInitialize(item);

    public void Refresh() => OnRefresh();

    public void SetBackgroudColor(Color color) => OnSetBackgroudColor(color);

    protected abstract void OnInitialize(IDataHolder? item);

    protected abstract void OnRefresh();

    protected virtual void OnSetBackgroudColor(Color color) { }
}

/// <summary>A row for items of one kind.</summary>
public abstract class RowViewHolderBase<THolderItem> : RowViewHolderBase where THolderItem : class, IDataHolder
{
    public THolderItem? HolderItem { get; private set; }

    protected override void OnInitialize(IDataHolder? item) => HolderItem = item as THolderItem;
}
