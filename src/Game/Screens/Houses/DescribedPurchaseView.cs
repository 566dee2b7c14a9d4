namespace App.GUI;

/// <summary>With a name and a few words about it.</summary>
public abstract class DescribedPurchaseView : PurchaseView
{
    public readonly StringVar furnitureName = new(), furnitureDescription = new();

    public Label? textName, textDescription;

    protected override void OnInitialize()
    {
        base.OnInitialize();
        Bind(textName, furnitureName);
        Bind(textDescription, furnitureDescription);
    }
}
