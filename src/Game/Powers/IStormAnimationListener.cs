namespace App.Powers;

public interface IStormAnimationListener : IEngineObject
{
    void AnimationReady();
}
