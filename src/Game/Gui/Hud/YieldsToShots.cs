namespace App.GUI.HUD;

/// <summary>Leaves the picture to a shot that the camera takes by itself. Its keys work all the while.</summary>
public sealed class YieldsToShots : Component
{
    const float FadeSeconds = 0.25f;

    CanvasGroup group = null!;

    protected override void OnCreated() => group = Find<CanvasGroup>()!;

    protected override void OnFrame() => group.alpha = Maths.MoveTowards(group.alpha,
        Camera.Main.OrNull()?.showsEffects == false ? 0 : 1, Time.RealDelta / FadeSeconds);
}
