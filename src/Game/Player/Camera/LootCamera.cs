namespace App.Player;

/// <summary>Shows a loot box.</summary>
public sealed class LootCamera : Component
{
    public void SetFov(float fov) { } // open

    public void SetPosition(Transform position) { } // open
}
