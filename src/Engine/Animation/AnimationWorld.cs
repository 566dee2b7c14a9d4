namespace Engine.Animation;

internal static class AnimationWorld
{
    public static void Update()
    {
    }

    public static void Reset()
    {
    }
}
