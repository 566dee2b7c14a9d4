/*
 * Adds a second camera that keeps beside the hero's hips, while his own stays enabled at a lower
 * depth. Begin needs a scene with a main camera; the hero is looked up just once, on the first
 * frame, so whoever swaps heroes must do so before Begin.
 */
using App;

namespace Views.Player;

/// <summary>Looks at the player from his right side, wherever he goes.</summary>
[CreationOrder(1000)]
sealed class Companion : Component
{
    SceneObject hero = null!;
    Animator animator = null!;

    public static void Begin()
    {
        foreach (var screen in World.FindAll<Canvas>())
            screen.Enabled = false;
        // The player's own camera goes on steering him.
        var own = Camera.Main!;
        own.depth = -10;
        World.Place(new SceneObject("Viewer") { Components = { new Camera { depth = 10, fieldOfView = 30 }, new Companion() } });
    }

    protected override void OnFirstFrame()
    {
        hero = World.FindByTag(Tags.Player)!;
        animator = hero.Find<Animator>()!;
        animator.alwaysPosed = true;
    }

    protected override void OnLateFrame()
    {
        var middle = animator.GetBone(HumanBone.Hips)!.Position;
        // Hips below 1 m count as 1 m: when he lies at 0.3, the eye still stands at 1.5.
        middle.Y = MathF.Max(1, middle.Y);
        Transform.Position = middle + new Vector3(5, 0.5f, -1.2f);
        Transform.LookAt(middle - new Vector3(0, 0.1f, 0));
    }
}
