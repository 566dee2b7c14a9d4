namespace App.Clothing;

/// <summary>Owns the catalogue of a hero who is put together, knows what he is made of at the moment, and builds him anew.</summary>
public sealed class WrestlerCustomizationController : Component
{
    /// <summary>Bare; everything is hung on it.</summary>
    public SceneObject skeleton = null!;

    /// <summary>The folder of his catalogue.</summary>
    public string assetsPath = "";

    CustomDressedWrestlerBuilder builderWrestler = null!;

    /// <summary>What the next build makes.</summary>
    public CustomInfo CurrentInfo { get; set; } = null!;

    public AssetsManager Catalogue { get; private set; } = null!;

    public void Build() => builderWrestler.Build(CurrentInfo);

    public IReadOnlyList<ICustomItem> GetCustomItems() => Catalogue.GetCustomItems();

    /// <summary>On which parts of him items of that type lie.</summary>
    public List<SceneObject> FindBodyParts(CustomizationItemTypes type) => builderWrestler.FindBodyParts(type);

    protected override void OnCreated()
    {
        Catalogue = new(assetsPath);
        builderWrestler = new(skeleton, Catalogue);
        CurrentInfo = new(Catalogue)
        {
            BodyType = CustomizationItem.BodyTypes.Normal, StatureType = CustomizationItem.StatureType.Normal,
        };
    }
}
