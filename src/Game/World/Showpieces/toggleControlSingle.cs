namespace App.Showpieces;

/// <summary>Leafs through effects, of which one plays at a time.</summary>
public sealed class toggleControlSingle : Component
{
    public SceneObject[] effects = [];
    public Toggle? toggleButton;
    public Label? toggleText;
    public Button? prevButton, nextButton;

    /// <summary>One for each effect; some do without particles of their own.</summary>
    ParticleSystem?[] ps = [];

    /// <summary>The place in the list of the one that plays.</summary>
    int count;

    protected override void OnFirstFrame()
    {
        ps = [.. effects.Select(static effect => effect.Find<ParticleSystem>())];
        prevButton.OrNull()?.AddClickListener(prev);
        nextButton.OrNull()?.AddClickListener(next);
        toggleButton.OrNull()?.ValueChanged.Add(_ => onOff());
        Begin();
    }

    public void onOff()
    {
        if (toggleButton.OrNull()?.isOn == true)
            Begin();
        else
            End();
    }

    public void next() => Leaf(1);

    public void prev() => Leaf(-1);

    void Leaf(int step)
    {
        if (effects.Length == 0)
            return;
        End();
        count = (count + step + effects.Length) % effects.Length;
        Begin();
        toggleButton.OrNull()?.isOn = true;
    }

    void Begin()
    {
        if (effects.Length == 0)
            return;
        toggleText.OrNull()?.text = effects[count].ToString();
        effects[count].Active = true;
        ps[count].OrNull()?.Play();
    }

    void End()
    {
        if (effects.Length == 0)
            return;
        ps[count].OrNull()?.Stop();
        effects[count].Active = false;
    }
}
