namespace Content.Gallery;

/// <summary>Shows what is below it again and again.</summary>
sealed class Encore : Component
{
    /// <summary>Seconds from one beginning to the next.</summary>
    public float every = 3;

    float next;

    protected override void OnEnabled() => next = Time.Now + every;

    protected override void OnFrame()
    {
        if (Time.Now < next)
            return;
        next += every;
        foreach (var piece in Object.Children)
        {
            // Whatever wakes begins anew.
            piece.Active = false;
            piece.Active = true;
        }
    }
}
