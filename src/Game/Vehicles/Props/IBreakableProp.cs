namespace App.Vehicles;

/// <summary>Street furniture that blasts, blades and heavy feet break.</summary>
public interface IBreakableProp : IEngineObject
{
    /// <param name="massModifier">Above 0, the force counts for each kilogram, times this.</param>
    void DestroyByForce(Vector3 force, float massModifier);
}
