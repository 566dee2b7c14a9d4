namespace App.Core;

/// <summary>Sounds shared by the screens.</summary>
public sealed class SoundSettings : Asset
{
    public Shop ShopSettings = new();

    /// <summary>Counts for nothing yet.</summary>
    public Booster BoosterSettings = new();

    public sealed class Shop
    {
        public AudioClip? Buy;
        public AudioClip? NoMoney;

        /// <summary>Counts for nothing yet.</summary>
        public AudioClip? Slide;
    }

    public sealed class Booster
    {
        public AudioClip? Activate;
        public AudioClip? Deactivate;
    }
}
