namespace App.Util;

#pragma warning disable CS8981 // The compiler warns of names in small letters alone: it may want them for itself one day.

/// <summary>Switches a part of something off while the player is far away from it; that is what its name says in Czech.</summary>
public sealed class vypinanicoiinu : Component
{
    /// <summary>Not the carrier itself.</summary>
    public SceneObject? child;

    /// <summary>Metres.</summary>
    public float hideDistance = 50;

    const float Interval = 2;

    Transform? player;

    protected override void OnFirstFrame()
    {
        player = World.FindByTag(Tags.Player).OrNull()?.Transform;
        vypni();
        Invoke(vypni, Interval, Interval);
    }

    void vypni()
    {
        if (child.Exists() && player.Exists())
            child.Active = Vector3.Distance(Transform.Position, player.Position) <= hideDistance;
    }
}
