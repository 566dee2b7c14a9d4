namespace App.GUI;

/// <summary>The base of every screen's view. Widgets that a scene leaves out are skipped.</summary>
public abstract class BaseView : AbstractView<GlobalVars, SharedGui>
{
    protected void Bind(Label? label, StringVar text)
    {
        if (label.Exists())
            Bind(text, value => label.text = value ?? "");
    }

    /// <summary>Shows and hides what belongs to a state.</summary>
    protected void Bind(EngineObject? part, BoolVar isVisible) => Bind(isVisible, part.SetActiveSafe);

    protected void Bind(Slider slider, FloatVar place, Func<Action<float>?> slot)
    {
        Bind(place, value => slider.value = value);
        Bind(slider.ValueChanged, slot);
    }

    protected void Bind(Toggle toggle, BoolVar isOn, Func<Action<bool>?> slot)
    {
        Bind(isOn, value => toggle.isOn = value);
        Bind(toggle.ValueChanged, slot);
    }
}
