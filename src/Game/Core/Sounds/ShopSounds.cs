/*
 * Sends the shop's clips through one checked method to the audio source taken at creation.
 */
namespace App.Shop;

/// <summary>What one hears while shopping.</summary>
public sealed class ShopSounds : Component
{
    public AudioClip? slideSound, buySound, NoMoneySound;

    AudioSource? audioSource;

    public void Play(AudioClip? clip)
    {
        // Either gap is only logged, so the caller goes on without a sound; with both missing,
        // only the source is reported.
        if (!audioSource.Exists())
            Log.Error("Audio Source is not Assigned");
        else if (clip is null)
            Log.Error("Audio Clip is null");
        else
            audioSource.PlayOneShot(clip);
    }

    public void PlayClickSound() => Play(slideSound);

    public void PlayBuySound() => Play(buySound);

    public void PlayNoMoneySound() => Play(NoMoneySound);

    protected override void OnCreated() => audioSource = Find<AudioSource>();
}
