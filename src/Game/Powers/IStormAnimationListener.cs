namespace App.Powers;

/// <summary>A power that waits for a moment in the hero's gesture.</summary>
public interface IStormAnimationListener : IEngineObject
{
    void AnimationReady();
}
