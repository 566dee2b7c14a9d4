namespace App.GUI;

/// <summary>What ties the screens of a scene to the game.</summary>
public interface IMvcApp : IEngineObject
{
    object GetVars();
}
