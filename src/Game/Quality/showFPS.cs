namespace App.Core;

/// <summary>Writes how many frames a second the game draws.</summary>
public sealed class showFPS : Component
{
    Label m_text = null!;

    protected override void OnFirstFrame() => m_text = Find<Label>()!;

    protected override void OnFrame() => m_text.text = $"FPS: {1 / Time.SmoothDelta}";
}
