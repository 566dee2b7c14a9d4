namespace Engine.Physics;

/// <summary>The spring between a wheel and its vehicle. Whatever its strength, the vehicle stands at the target height.</summary>
public record struct WheelSpring()
{
    /// <summary>Newtons a metre.</summary>
    public float force = 35000;

    /// <summary>Newtons a metre a second.</summary>
    public float damper = 4500;

    /// <summary>Where it rests: 0 hangs down fully, 1 is pressed in fully.</summary>
    public float target = 0.5f;
}
