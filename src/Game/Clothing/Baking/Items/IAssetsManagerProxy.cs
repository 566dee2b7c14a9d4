namespace App.Clothing;

/// <summary>Lists everything that a hero can be put together from.</summary>
public interface IAssetsManagerProxy
{
    IReadOnlyList<ICustomItem> GetCustomItems();
}
