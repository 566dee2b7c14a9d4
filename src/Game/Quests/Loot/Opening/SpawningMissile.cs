namespace App.Quests;

/// <summary>Comes straight down and is gone when it has arrived.</summary>
public sealed class SpawningMissile : Component
{
    /// <summary>Only its height counts.</summary>
    public Vector3 targePosition = new(0, -5, 0);

    /// <summary>Metres a second.</summary>
    public float speed = 10;

    protected override void OnFirstFrame() => targePosition = Transform.Position with { Y = targePosition.Y };

    protected override void OnFrame()
    {
        Transform.Position = Maths.MoveTowards(Transform.Position, targePosition, speed * Time.Delta);
        if (Transform.Position == targePosition)
            Object.Active = false;
    }
}
