namespace App.Weapons;

/// <summary>Something that blows up when it is told to.</summary>
public interface IExplosion : IEngineObject
{
    void Explode();
}
