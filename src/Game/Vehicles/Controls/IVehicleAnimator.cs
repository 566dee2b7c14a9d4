namespace App.Vehicles;

/// <summary>Lets the visible wheels follow the real ones.</summary>
public interface IVehicleAnimator : IEngineObject
{
    void Animate(float deltaTime);

    bool Animated();

    void SetAnimated(bool isAnimated);
}
