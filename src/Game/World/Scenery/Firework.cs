namespace App.Scenery;

/// <summary>Climbs, slower and slower, and bursts at the top.</summary>
public sealed class Firework : GameplayEffect
{
    /// <summary>Metres.</summary>
    public float leastHeight = 18, mostHeight = 36;

    public float secondsToTop = 1.7f;

    /// <summary>Everything that is to be seen and heard at the top.</summary>
    public SceneObject burst = null!;

    readonly DurationTimer climb = new();
    Vector3 start;
    float height;

    protected override void OnActivate()
    {
        (start, height) = (Transform.Position, Chance.Range(leastHeight, mostHeight));
        burst.Active = false;
        climb.Run(secondsToTop);
    }

    protected override void OnUpdate()
    {
        if (burst.Active)
            return;
        var left = 1 - climb.GetProgress();
        Transform.Position = start + Vector3.UnitY * (height * (1 - left * left));
        burst.Active = left <= 0;
    }
}
