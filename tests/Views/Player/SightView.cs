using App.Core;
using App.Player;

namespace Views.Player;

/// <summary>The hero where something comes between him and the player: a wall at his back, a crowd, the pier above him.</summary>
public sealed class SightView : View
{
    static readonly Vector3 wall = new(724.2f, 0.2f, 674.8f);

    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Picture("start"), .. Look(0, 250, "up"), Look(0, -250),
        Hold(Key.W), Hold(Key.LeftShift), Film("sprint", 8, 0.12f), Release(Key.LeftShift), Release(Key.W),
        Press(Key.F), Hold(Key.W), Wait(1.5f), Picture("flight"), Film("scarf", 8, 0.1f), Release(Key.W), Press(Key.F),
        Do(AtWall), Wait(2), Picture("wall"), .. Look(0, 250, "wall-up"), Look(0, -250),
        Put(new(655, -0.5f, 215)), Wait(1.5f), Picture("pier"), .. Look(0, 250, "pier-up"),
    ];

    static Step[] Look(float right, float up, string name) => [Look(right, up), Wait(0.8f), Picture(name)];

    /// <summary>With his back to the next house, and the eyes on the street.</summary>
    static void AtWall()
    {
        var hero = World.FindByTag(Tags.Player)!;
        var nearest = NearestWall(hero.Transform.Position with { Y = 2 });
        hero.Transform.SetPose(nearest.Point + nearest.Normal * 0.35f - Vector3.UnitY * 1.7f, Maths.LookRotation(nearest.Normal));
        World.Find<CameraRigController>()!.LookAhead(hero.Transform);
    }

    /// <summary>Of a house.</summary>
    public static RayHit NearestWall(Vector3 from)
    {
        var nearest = new RayHit();
        for (var yaw = 0; yaw < 360; yaw += 10)
            if (PhysicsQuery.Ray(from, Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)), out var hit, 200, 1 << Layers.Climbable)
                && (!nearest.Collider.Exists() || hit.Distance < nearest.Distance))
                nearest = hit;
        return nearest;
    }
}
