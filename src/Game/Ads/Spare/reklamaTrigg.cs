namespace App.Ads;

/// <summary>Shows advertising to whoever walks in, on computers with enough memory. The first time counts for all such places.</summary>
public sealed class reklamaTrigg : Component
{
    /// <summary>Megabytes, under which name they would be noted, and how many it takes.</summary>
    const string Memory = "ram";
    const int Enough = 1024;

    static readonly Kept<bool> isSpent = new(() => false);

    Reklamaa? reklama;

    public static bool reklamaOn => isSpent.Value;

    protected override void OnFirstFrame() => reklama = ServiceLocator.GetGameObject(Tags.MusicPlayer).OrNull()?.Find<Reklamaa>();

    protected override void OnTriggerStay(Contact contact)
    {
        if (reklamaOn || contact.Other.Object.Tag != Tags.Player)
            return;
        if (Preferences.GetInt(Memory) > Enough)
            reklama.OrNull()?.Reklam();
        isSpent.Value = true;
    }

    protected override void OnFrame()
    {
        if (reklamaOn && !IsInvoking(Leave))
            Invoke(Leave, 1);
    }

    void Leave() => Object.Destroy();
}
