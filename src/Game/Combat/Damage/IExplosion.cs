namespace App.Weapons;

public interface IExplosion : IEngineObject
{
    void Explode();
}
