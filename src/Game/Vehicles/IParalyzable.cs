namespace App.Vehicles;

/// <summary>A person, vehicle or machine that powers can stop for a while.</summary>
public interface IParalyzable : IEngineObject
{
    void Paralyze(float seconds);
}
