/*
 * Shows a running dance through methods that other code calls: score, combo sign, progress bar and
 * bursts of particles. The state it keeps is memComboSign, which ChangeComboSign sets and
 * UpdateComboProgress reads, so the sign has to change before the progress is shown. The bursts
 * for a combo step and for a failure end by themselves after SecondsOfEffect, while the score fire
 * burns until it is stopped.
 */
namespace App.Dancing;

/// <summary>What is seen while a song plays: points, the combo, and how well it goes.</summary>
public sealed class DancingView : BaseAnimatedView
{
    const float SecondsOfEffect = 1;

    /// <summary>One for each multiplier from 0 on.</summary>
    public UiPanelAnimation[] comboSigns = [];

    /// <summary>One for each multiplier from 1 on.</summary>
    public ParticleSystem[] comboFires = [];
    public ParticleSystem[] scoreOnFireParticles = [], failParticles = [];
    public ParticleSystem comboAddParticle = null!;
    public TextBoomEffect scoreBoomEffect = null!, comboTextBoom = null!;

    /// <summary>One a kind of symbols, on their buttons.</summary>
    public TextBoomEffect[] buttonBooms = [];
    public Label scoreText = null!;
    public UiPanelAnimation prepareForDanceText = null!;
    public ProgressBar comboProgressBar = null!;

    /// <summary>
    /// Index of the sign on show. Its fire lies one place lower, since 0 has none.
    /// </summary>
    int memComboSign;

    public override PanelType GetViewType() => PanelType.DancingMiniGame;

    public override bool IsGameplayView() => true;

    public void ResetComboSigns() => ChangeComboSign(0);

    /// <summary>
    /// Takes 0 up to the last index of comboSigns. Going from 2 to 3 sends sign 2 out, stops fire
    /// 1, plays fire 2 and shows sign 3. The same sign again only replays its fire.
    /// </summary>
    public void ChangeComboSign(int sign)
    {
        if (sign != memComboSign)
        {
            // Kept in a local, because memComboSign has moved on by the time the outro ends.
            var leaving = comboSigns[memComboSign];
            leaving.PlayOutro(() => leaving.Object.Active = false);
            if (memComboSign > 0)
                comboFires[memComboSign - 1].Stop();
        }
        if (sign > 0)
            comboFires[sign - 1].Play();
        // It may still be on its way out.
        if (sign != memComboSign && comboSigns[sign].Object.Active)
            comboSigns[sign].PlayIntro();
        memComboSign = sign;
        comboSigns[sign].Object.Active = true;
    }

    public void UpdateScore(int score)
    {
        scoreText.text = $"{score}";
        scoreBoomEffect.StartBoom();
    }

    /// <summary>
    /// With five signs the bar is there for signs 0 to 3 and goes at 4.
    /// </summary>
    public void UpdateComboProgress(float progress)
    {
        comboProgressBar.SetProgress(progress);
        comboTextBoom.StartBoom();
        // With the highest multiplier there is nothing left to fill.
        comboProgressBar.Object.Active = memComboSign < comboSigns.Length - 1;
    }

    public void StartComboMultiplierEffect()
    {
        comboAddParticle.Play();
        comboTextBoom.StartBoom();
        // A pending stop is not put off: a second burst after 0.5 seconds still ends 1 second
        // after the first.
        if (!IsInvoking(StopAddComboMultiplier))
            Invoke(StopAddComboMultiplier, SecondsOfEffect);
    }

    public void StopAddComboMultiplier() => comboAddParticle.Stop();

    public void StartFailEffect()
    {
        PlayAll(failParticles);
        if (!IsInvoking(StopFailEffect))
            Invoke(StopFailEffect, SecondsOfEffect);
    }

    public void StopFailEffect() => StopAll(failParticles);

    public void StartScoreOnFireEffect() => PlayAll(scoreOnFireParticles);

    public void StopScoreOnFireEffect() => StopAll(scoreOnFireParticles);

    protected override void OnRefresh(bool force) => shared.scoreSnippet.Active = false;

    static void PlayAll(ParticleSystem[] effects)
    {
        foreach (var effect in effects)
            effect.Play();
    }

    static void StopAll(ParticleSystem[] effects)
    {
        foreach (var effect in effects)
            effect.Stop();
    }
}
