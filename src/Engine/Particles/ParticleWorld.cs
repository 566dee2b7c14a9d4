namespace Engine.Particles;

internal static class ParticleWorld
{
    public static void Update()
    {
    }

    public static void Reset()
    {
    }
}
