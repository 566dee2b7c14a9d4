namespace App.Houses;

/// <summary>A place in which a character counts as hidden.</summary>
public interface IHideout : IEngineObject
{
    bool IsValid(Component agent);
}
