namespace App.Core;

/// <summary>Sounds shared by the screens.</summary>
public sealed class SoundSettings : Asset
{
    public Shop ShopSettings = new();
    public Booster BoosterSettings = new();

    public sealed class Shop
    {
        public AudioClip? Buy;
        public AudioClip? NoMoney;
        public AudioClip? Slide;
    }

    public sealed class Booster
    {
        public AudioClip? Activate;
        public AudioClip? Deactivate;
    }
}
