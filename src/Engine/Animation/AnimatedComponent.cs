namespace Engine.Animation;

/// <summary>A component that moves parts of its object in the animation's turn of the frame.</summary>
public abstract class AnimatedComponent : Component
{
    protected override void OnEnabled() => AnimationWorld.Add(this);

    protected override void OnDisabled() => AnimationWorld.Remove(this);

    internal abstract void Animate();
}
