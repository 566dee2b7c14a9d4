namespace App.Core;

/// <summary>The pictures by which the editions show themselves on a device. Only build tools read them.</summary>
public sealed class ProductsSettings : Asset
{
    public const string SETTINGS_PATH = "Settings/ProductsSettings";

    public ProductTitleSettings[] productNameSettings = [];
}

public sealed class ProductTitleSettings
{
    public GameTitle gameTitle;
    public AndroidSettings androidSettings = new();
}

public sealed class AndroidSettings
{
    public Picture? defaultIcon;
    public IconTypeSettings[] iconTypeSettings = [];
    public Picture? virtualRealitySplashImage, staticSplashImage;
}
