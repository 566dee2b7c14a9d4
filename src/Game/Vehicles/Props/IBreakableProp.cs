namespace App.Vehicles;

/// <summary>Street furniture that blasts, blades and heavy feet break.</summary>
public interface IBreakableProp : IEngineObject
{
    /// <param name="massModifier">Above 0, the force counts for each kilogram, times this.</param>
    void DestroyByForce(Vector3 force, float massModifier);

    /// <summary>By a blow or a blast from there.</summary>
    /// <param name="speed">Metres a second that it gets.</param>
    sealed void FlyFrom(Vector3 place, float speed) =>
        DestroyByForce(Maths.SafeNormalize(Object.Transform.Position - place) * (speed / Time.PhysicsStep), 1);
}
