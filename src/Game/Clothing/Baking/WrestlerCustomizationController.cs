namespace App.Clothing;

/// <summary>Owns the catalogue of a hero who is put together, knows what he is made of at the moment, and builds him anew.</summary>
public sealed class WrestlerCustomizationController : Component
{
    /// <summary>Bare; everything is hung on it.</summary>
    public SceneObject skeleton = null!;

    /// <summary>The folder of his catalogue.</summary>
    public string assetsPath = "";

    AssetsManager assetsManager = null!;
    CustomDressedWrestlerBuilder builderWrestler = null!;

    /// <summary>What the next build makes.</summary>
    public CustomInfo CurrentInfo { get; set; } = null!;

    public void Build() => builderWrestler.Build(CurrentInfo);

    public IReadOnlyList<ICustomItem> GetCustomItems() => assetsManager.GetCustomItems();

    protected override void OnCreated()
    {
        assetsManager = new(assetsPath);
        builderWrestler = new(skeleton, assetsManager);
        CurrentInfo = new(assetsManager)
        {
            BodyType = CustomizationItem.BodyTypes.Normal, StatureType = CustomizationItem.StatureType.Normal,
        };
    }
}
