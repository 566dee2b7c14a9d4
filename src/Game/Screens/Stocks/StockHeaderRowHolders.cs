namespace App.GUI;

/// <summary>The head of a table: its words stand there from the beginning.</summary>
public abstract class StockHeaderRowHolder : RowViewHolderBase
{
    protected override void OnInitialize(IDataHolder? item) { }

    protected override void OnRefresh() { }

    protected override void OnSetBackgroudColor(Color color) => Find<Image>()!.color = color;
}

public sealed class StockMarketHeaderRowHolder : StockHeaderRowHolder;

public sealed class StockTransactionHeaderRowHolder : StockHeaderRowHolder;
