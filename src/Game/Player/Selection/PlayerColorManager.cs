namespace App.Player;

/// <summary>Gives the hero one of several looks.</summary>
public sealed class PlayerColorManager : Component
{
    public SkinnedMeshRenderer? _renderer;
    public Material[] materials = [];

    public int ColorIndex { get; private set; }

    /// <summary>A number that has no look changes nothing.</summary>
    public void SetColorIndex(int colorIndex)
    {
        if (colorIndex < 0 || colorIndex >= materials.Length)
            return;
        ColorIndex = colorIndex;
        if (_renderer.Exists())
            _renderer.material = materials[colorIndex];
    }
}
