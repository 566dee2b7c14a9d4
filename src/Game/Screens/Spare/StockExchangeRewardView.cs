namespace App.GUI;

/// <summary>Room for a reward that the stock exchange doesn't give.</summary>
public sealed class StockExchangeRewardView;
