namespace Content.Screens.Money;

/// <summary>What one hears at banks and counters; buttons click by themselves.</summary>
static class MoneySounds
{
    public static AudioClip? Cash => Resources.Load<AudioClip>("Sounds/Interface/Coin");

    public static AudioClip? Failed => Resources.Load<AudioClip>("Sounds/Interface/Back");
}
