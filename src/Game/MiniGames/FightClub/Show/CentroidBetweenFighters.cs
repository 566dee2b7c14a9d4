namespace App.Minigames;

/// <summary>Stays over the middle of those who still fight.</summary>
public sealed class CentroidBetweenFighters : Component
{
    /// <summary>Metres above their feet.</summary>
    const float Height = 1.5f;

    public IReadOnlyList<BaseFighter> fighters = [];

    protected override void OnFrame()
    {
        var (sum, alive) = (Vector3.Zero, 0);
        for (var i = 0; i < fighters.Count; i++)
            if (!fighters[i].Health.Dead())
                (sum, alive) = (sum + fighters[i].Transform.Position, alive + 1);
        if (alive > 0)
            Transform.Position = sum / alive + Vector3.UnitY * Height;
    }
}
