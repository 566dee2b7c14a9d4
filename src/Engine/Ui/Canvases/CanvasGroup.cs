namespace Engine.Ui;

/// <summary>Fades and switches everything below it at once.</summary>
public sealed class CanvasGroup : UiPart
{
    [Authored] public float alpha { get; set => Set(ref field, value); } = 1;

    /// <summary>Off: the controls below look and are disabled.</summary>
    [Authored] public bool interactable { get; set => Set(ref field, value); } = true;

    /// <summary>Off: fingers reach what lies beneath.</summary>
    public bool blocksPointer = true;

    /// <summary>A passing part of the alpha that belongs to an animation.</summary>
    internal float Fade { get; set => Set(ref field, value); } = 1;

    internal float ShownAlpha => alpha * Fade;

    internal bool CatchesPointer => blocksPointer && Fade > 0;
}
