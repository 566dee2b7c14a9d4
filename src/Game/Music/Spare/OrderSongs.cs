namespace App.Core;

/// <summary>Orders things by their names; capitals make no difference.</summary>
public sealed class OrderSongs : IComparer<Asset>
{
    public int Compare(Asset? x, Asset? y) => string.Compare(x?.Name, y?.Name, StringComparison.CurrentCultureIgnoreCase);
}
