/*
 * Speaks one line when a haircut begins and another when it is done. Both events come as messages
 * subscribed to in OnStart; their handlers choose a set of sounds by the hero's sex, draw a clip
 * and pass it to Say with its delay.
 */
namespace App.Minigames.HairDressing;

/// <summary>What the hero says while he cuts hair.</summary>
public sealed class BarberSoundsManager : SalonPart
{
    /// <summary>Seconds after the last snip, and after the first.</summary>
    public float barberOnCustomerCuttedDelay = 1, customerOnStartCuttingDelay;

    /// <summary>Without those for a woman she speaks like a man.</summary>
    public ResultSounds? manBarberOnCustomerCuttedSounds, womanBarberOnCustomerCuttedSounds;
    public AudioClipItems? manBarberOnCustomerStartCuttingSounds, womanBarberOnCustomerStartCuttingSounds;

    AudioSource audioSource = null!;
    HeroSceneProvider? heroSceneProvider;

    /// <summary>
    /// Asked anew for each line, so a change of hero counts at once; without a provider or a model
    /// the answer is no.
    /// </summary>
    bool IsWoman => heroSceneProvider.OrNull()?.CurrentHeroModel?.SexType == SexType.Woman;

    /// <summary>
    /// Falls back to the man's set only if hers is null; one that is merely empty is still used.
    /// </summary>
    public ResultSounds? GetOnCustomerCuttedSounds() =>
        IsWoman && womanBarberOnCustomerCuttedSounds is { } hers ? hers : manBarberOnCustomerCuttedSounds;

    public AudioClipItems? GetOnCustomerStartCuttingSounds() =>
        IsWoman && womanBarberOnCustomerStartCuttingSounds is { } hers ? hers : manBarberOnCustomerStartCuttingSounds;

    protected override void OnStart()
    {
        audioSource = Find<AudioSource>()!;
        heroSceneProvider = ServiceLocator.Get<HeroSceneProvider>(showError: true);
        ServiceLocator.SubscribeMessage(MessageID.HairDressing.CustomerCutted, this, OnCustomerCutted);
        ServiceLocator.SubscribeMessage(MessageID.HairDressing.CustomerStartCutting, this, OnCustomerStartCutting);
    }

    void OnCustomerCutted(object? sender, object? data)
    {
        // The stars choose the clip; a message with any other data leaves the source untouched.
        if (data is ResultViewDataContext result)
            Say(GetOnCustomerCuttedSounds()?.GetRandomByStars(result.StarsCount), barberOnCustomerCuttedDelay);
    }

    void OnCustomerStartCutting(object? sender, object? data) =>
        Say(GetOnCustomerStartCuttingSounds()?.audioClips.GetRandomElement(), customerOnStartCuttingDelay);

    /// <summary>
    /// Both lines share one source, so a new one takes the place of the last, even if that is still
    /// waiting or playing.
    /// </summary>
    void Say(AudioClip? line, float delay)
    {
        audioSource.clip = line;
        audioSource.PlayDelayed(delay);
    }
}
