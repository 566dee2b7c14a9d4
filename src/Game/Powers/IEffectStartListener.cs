namespace App.Powers;

/// <summary>A movement of the hero has come to the moment of its effect.</summary>
public interface IEffectStartListener : IEngineObject
{
    void OnEffectStart(string data);
}
