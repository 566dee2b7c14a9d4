using App.GUI.Controls.Buttons;

namespace App.GUI.Controls;

/// <summary>Picks a number: one step a click, faster and faster while a button is held, or at once the least or the most.</summary>
public sealed class QuantityControl : Component
{
    public Button? minButton, maxButton;
    public ButtonWithStateIndicator minusButton = null!, plusButton = null!;
    public Label quantityText = null!;
    public int increment = 10;

    /// <summary>Steps before it gets faster.</summary>
    public int stepRepeat = 5;

    /// <summary>Real seconds from step to step, at first and at last, and what each step takes off.</summary>
    public float maxStepDuration = 0.8f, minStepDuration = 0.1f, stepDurationDecrement = 0.1f;
    public int minValue, maxValue = 2;
    public AudioClip? clickSound;

    int quantity = 1, stepCount;
    float decrement, nextStep;
    bool isBound, isTouched;
    AudioSource? audioSource;

    public int Quantity
    {
        get => quantity;
        set
        {
            quantity = Math.Clamp(value, minValue, Math.Max(minValue, maxValue));
            quantityText.text = quantity.ToString("N0");
            if (!audioSource.Exists())
                audioSource = Find<AudioSource>();
            // Many steps a second would rattle.
            if (clickSound is not null && audioSource.OrNull() is { IsPlaying: false } source)
                source.PlayOneShot(clickSound);
        }
    }

    public void Initialize(int min, int max, int increment)
    {
        (minValue, maxValue, this.increment) = (min, max, increment);
        Quantity = max;
    }

    public void Show()
    {
        ResetRepeat();
        if (isBound)
            return;
        isBound = true;
        Bind(plusButton, 1);
        Bind(minusButton, -1);
        minButton.AddClickListener(() => Quantity = minValue);
        maxButton.AddClickListener(() => Quantity = maxValue);
    }

    public void Hide()
    {
        isBound = false;
        plusButton.RemoveAllListeners();
        minusButton.RemoveAllListeners();
        minButton.RemoveAllListeners();
        maxButton.RemoveAllListeners();
    }

    /// <summary>As many steps as the time since the last one holds: a slow computer counts as fast as others.</summary>
    public void Refresh()
    {
        isTouched = plusButton.IsPressedButton || minusButton.IsPressedButton;
        if (!isTouched)
            return;
        var steps = 0;
        for (; nextStep <= Time.RealNow; steps++)
        {
            if (++stepCount > stepRepeat)
                decrement += stepDurationDecrement;
            nextStep += Math.Max(minStepDuration, maxStepDuration - decrement);
        }
        if (steps > 0)
            Quantity += (plusButton.IsPressedButton ? steps : -steps) * increment;
    }

    protected override void OnFirstFrame() => Show();

    protected override void OnFrame() => Refresh();

    protected override void OnDestroyed() => Hide();

    /// <summary>The first step comes with the touch. What is clicked without one was chosen by keys.</summary>
    void Bind(ButtonWithStateIndicator button, int direction)
    {
        button.OnPointerDownAction = () =>
        {
            isTouched = true;
            ResetRepeat();
            Quantity += increment * direction;
        };
        button.AddClickListener(() =>
        {
            if (!isTouched)
                Quantity += increment * direction;
        });
    }

    void ResetRepeat() => (stepCount, decrement, nextStep) = (0, 0, Time.RealNow + maxStepDuration);
}
