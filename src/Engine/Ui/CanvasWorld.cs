/*
 * Offers three static entry points; calling them has no effect.
 */
namespace Engine.Ui;

internal static class CanvasWorld
{
    public static void DispatchPointers()
    {
    }

    public static void Update()
    {
    }

    public static void Reset()
    {
    }
}
