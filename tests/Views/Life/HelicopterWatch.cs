using App;
using App.AI;

namespace Views.Life;

/// <summary>Stands at the hero's back and keeps both him and the helicopter in the picture, to the end of its wreck.</summary>
sealed class HelicopterWatch : Component
{
    /// <summary>Metres behind the hero's feet and above them.</summary>
    const float Behind = 5, Above = 1.6f;

    Transform? helicopter;
    Vector3 target;

    protected override void OnLateFrame()
    {
        helicopter = helicopter.OrNull() ?? World.Find<HelicopterAI>().OrNull()?.Transform;
        if (helicopter.Exists())
            target = helicopter.Position;
        var hero = World.FindByTag(Tags.Player)!.Transform.Position;
        var ahead = Maths.SafeNormalize(Maths.Flat(target - hero));
        Transform.Position = hero - ahead * Behind + Vector3.UnitY * Above;
        var up = Maths.SafeNormalize(target - Transform.Position);
        // Half way between the horizon, where he stands, and the sky.
        Transform.LookAt(Transform.Position + Maths.SafeNormalize(ahead + up));
    }
}
