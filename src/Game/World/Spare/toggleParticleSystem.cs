/*
 * Follows the toggle's state instead of flipping its own, so a missing toggle counts as off and
 * stops the particles.
 */
namespace App.Showpieces;

/// <summary>For a switch that plays particles.</summary>
public sealed class toggleParticleSystem : Component
{
    public Toggle? toggleButton;

    ParticleSystem? ps;

    protected override void OnEnabled() => ps = Find<ParticleSystem>();

    public void onOff()
    {
        if (toggleButton.OrNull()?.isOn == true)
            ps.OrNull()?.Play();
        else
            ps.OrNull()?.Stop();
    }
}
