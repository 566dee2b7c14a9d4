namespace App.Clothing;

/// <summary>Where things to wear are hung that come from a catalogue.</summary>
public sealed class ClothingHolderParent : Component
{
    public ClothesKind[] clothesKinds = [];

    /// <summary>Make room for what hangs here.</summary>
    public Renderer[] disabledRenderersWhenUsed = [];

    public ClothesKind[] ClothesTypes => clothesKinds;

    public void RefreshDisabledRenderers(bool enabled)
    {
        foreach (var renderer in disabledRenderersWhenUsed)
            renderer.Enabled = enabled;
    }
}
