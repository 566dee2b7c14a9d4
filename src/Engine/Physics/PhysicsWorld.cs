namespace Engine.Physics;

internal static class PhysicsWorld
{
    public static void Step()
    {
    }

    public static void Reset()
    {
    }
}
