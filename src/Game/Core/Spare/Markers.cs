namespace App.Core;

/// <summary>Marks a place and its direction for designers. Nobody sees it in the game.</summary>
public sealed class ArrowGizmo : Component;

/// <summary>Marks a place with a ball for designers. Nobody sees it in the game.</summary>
public sealed class GizmoTag : Component
{
    public Color color = Color.Blue;

    /// <summary>The radius, in metres.</summary>
    public float size = 0.25f;

    public bool drawForwardArrow;
}

/// <summary>Marks that components draw for designers. In the game they draw nothing.</summary>
public static class GizmoUtils
{
    public static void DrawBounds(Transform transform, Bounds bounds, Color color) { }

    public static void DrawText(Label? guiSkin, string text, Vector3 position, Color color = default, int fontSize = 0,
        float yOffset = 0) { }
}
