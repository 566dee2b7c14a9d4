namespace App.Player;

/// <summary>Shows one thing or person as if of glass.</summary>
sealed class Glass
{
    readonly List<Renderer> renderers = new(256);
    readonly MaterialOverrides look = new();

    /// <summary>For lamps, plates and letters. They lie in layers on the rest, and would still be seen when that is clear.</summary>
    readonly MaterialOverrides details = new();

    public bool IsOn { get; private set; }

    /// <summary>0 is clear, 1 whole.</summary>
    public float Cover
    {
        get => look.color.A;
        set => (look.color, details.color) = (Color.White with { A = value }, Color.White with { A = value * value });
    }

    /// <summary>What has a look of its own at the moment keeps it, and the signs over heads and roofs stay whole.</summary>
    /// <param name="spared">Somebody in it who stays as he is.</param>
    public void Begin(SceneObject thing, SceneObject? spared = null)
    {
        (IsOn, Cover) = (true, 1);
        thing.FindAllBelow(renderers);
        for (var i = renderers.Count - 1; i >= 0; i--)
            if (renderers[i].Overrides is not null || spared.Exists() && renderers[i].Object.IsBelow(spared)
                || renderers[i].Object.TryFindAbove<GameplayEffect>(out _))
                renderers.RemoveAt(i);
        foreach (var renderer in renderers)
            // What lies flat on something else is built without a shadow of its own.
            renderer.Overrides = renderer.castsShadow ? look : details;
    }

    public void End()
    {
        foreach (var renderer in renderers)
            if (renderer.Exists())
                renderer.Overrides = null;
        renderers.Clear();
        IsOn = false;
    }
}
