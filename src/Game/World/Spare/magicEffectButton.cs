namespace App.Showpieces;

/// <summary>Plays its effect when a key is pressed and the last one is over.</summary>
public sealed class magicEffectButton : Component
{
    public Key button;

    ParticleSystem? ps;

    protected override void OnFirstFrame()
    {
        ps = Find<ParticleSystem>();
        ps.OrNull()?.Stop();
        ps.OrNull()?.Clear();
    }

    protected override void OnFrame()
    {
        if (!Input.Pressed(button) || !ps.Exists() || ps.IsAlive())
            return;
        Object.Active = false;
        Object.Active = true;
    }
}
