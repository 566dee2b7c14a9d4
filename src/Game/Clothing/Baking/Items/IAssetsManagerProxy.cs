namespace App.Clothing;

public interface IAssetsManagerProxy
{
    IReadOnlyList<ICustomItem> GetCustomItems();
}
