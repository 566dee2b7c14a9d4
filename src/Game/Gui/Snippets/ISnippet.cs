namespace App.GUI;

/// <summary>A small part of the HUD that draws itself while it is switched on.</summary>
public interface ISnippet : IEngineObject
{
    void Initialize(object vars);

    void LateUpdateCall();
}
