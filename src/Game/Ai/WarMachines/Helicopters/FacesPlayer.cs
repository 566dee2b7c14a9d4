namespace App.AI;

/// <summary>Keeps a helicopter's nose on the hero, whichever way it flies, until something tears it from that way.</summary>
public sealed class FacesPlayer : Component
{
    /// <summary>Degrees a second.</summary>
    public float speed = 55;

    Transform? player;

    protected override void OnFirstFrame() => player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;

    protected override void OnFrame()
    {
        if (!player.Exists() || Find<HelicopterAI>().OrNull() is { IsTornAway: true })
            return;
        var way = Maths.Flat(player.Position - Transform.Position);
        if (way != Vector3.Zero)
            Transform.Rotation = Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(way), speed * Time.Delta);
    }
}
