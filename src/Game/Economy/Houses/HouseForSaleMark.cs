namespace App.Houses;

/// <summary>The board before a house. Its words are painted on it.</summary>
public sealed class HouseForSaleMark : Component
{
    public SceneObject? imageForSale, imageSold;

    [Authored] bool isSold;

    public bool IsSold
    {
        get => isSold;
        set => SetIsSold(value);
    }

    protected override void OnCreated() => SetIsSold(isSold);

    void SetIsSold(bool sold)
    {
        isSold = sold;
        imageForSale.OrNull()?.Active = !sold;
        imageSold.OrNull()?.Active = sold;
    }
}
