namespace Engine.Navigation;

internal static class NavigationWorld
{
    public static void Update()
    {
    }

    public static void Reset()
    {
    }
}
