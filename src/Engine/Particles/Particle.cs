namespace Engine.Particles;

struct Particle
{
    public Vector3 Position;
    public Vector3 Velocity;
    public float Age;
    /// <summary>Seconds from birth to death.</summary>
    public float Life;
    public float Size;
    /// <summary>Degrees about the line of sight.</summary>
    public float Turn;
    /// <summary>Degrees a second.</summary>
    public float Spin;
    public Color Color;
    /// <summary>Which of the pictures in its texture it shows.</summary>
    public int Picture;
}
