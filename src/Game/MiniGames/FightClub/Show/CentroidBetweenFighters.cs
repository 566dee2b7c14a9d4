namespace App.Minigames;

/// <summary>Stays over the middle of those who still fight.</summary>
public sealed class CentroidBetweenFighters : Component
{
    /// <summary>Metres above their feet, and from somebody who lies there while the others cheer.</summary>
    const float Height = 1.5f, FromBeaten = 1.2f;

    /// <summary>Degrees by which the picture looks past him.</summary>
    const float PastBeaten = 25;

    public IReadOnlyList<BaseFighter> fighters = [];

    BaseFighter? beaten;

    /// <summary>From now on he lies before the winners, as seen from here.</summary>
    public void ShowBeaten(BaseFighter? fighter)
    {
        beaten = fighter;
        if (!fighter.Exists())
            return;
        OnFrame();
        Transform.Rotation = Maths.LookRotation(Maths.Flat(Transform.Position - fighter.Whereabouts)) * Maths.Euler(0, PastBeaten);
    }

    protected override void OnFrame()
    {
        var (sum, alive) = (Vector3.Zero, 0);
        for (var i = 0; i < fighters.Count; i++)
            if (!fighters[i].Health.Dead())
                (sum, alive) = (sum + fighters[i].Transform.Position, alive + 1);
        if (alive == 0)
            return;
        var middle = sum / alive;
        if (beaten.Exists())
            middle = Maths.MoveTowards(beaten.Whereabouts with { Y = middle.Y }, middle, FromBeaten);
        Transform.Position = middle + Vector3.UnitY * Height;
    }
}
