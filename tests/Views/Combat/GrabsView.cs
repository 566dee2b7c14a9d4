/*
 * Makes one film for each grab in the movement settings. Play sets up both people through Meet,
 * films them from the side and removes them at once, so that the next grab starts on an empty
 * stage.
 */
using App.Fighting;

namespace Views.Combat;

/// <summary>Every grab with both people in it, as a film from the side.</summary>
public sealed class GrabsView : View
{
    const int Pictures = 12;

    public override string Scene => "Studio";

    public override IReadOnlyList<Step> Steps =>
        [Wait(0.1f), Picture("studio"),
            .. Resources.Load<FightMovementDefinitions>("Settings/FightMovements")!.grabDefinitions.Select(Play)];

    static Step Play(FightMovementDefinition grab) => stage =>
    {
        var attacker = Meet("Hero", 0, grab.animations[0].name);
        // Both sides play matching states, told apart by the ending "Victim". An offset of 0.2
        // puts the victim 0.8 m from the attacker.
        var victim = Meet("Man01", 1 - grab.positionZoffset, grab.animations[0].name + "Victim");
        victim.Transform.Rotation = Maths.Euler(0, 180);
        var camera = Camera.Main!;
        camera.Transform.SetPose(new(-4.9f, 1.1f, 0.3f), Maths.Euler(2, 90));
        // The camera is there with the next frame.
        stage.Play(Time.PhysicsStep);
        // Twelve pictures have eleven gaps, so a state of 2.2 s is taken every 0.2 s.
        stage.TakeFilm(grab.tid.ToLowerInvariant(), Pictures, attacker.GetState().Length / (Pictures - 1));
        attacker.Object.DestroyNow();
        victim.Object.DestroyNow();
    };

    static Animator Meet(string person, float at, string state)
    {
        var animator = Resources.Load<SceneObject>($"People/{person}")!.Instantiate(new(0, 0, at), Quaternion.Identity).Find<Animator>()!;
        // Kinematic, so that forces and collisions don't push the pair apart.
        animator.Object.Find<Body>()!.isKinematic = true;
        animator.SetBool("OnGround", true);
        animator.Play(FightMovementHandler.AnimationStatesPrefix + state);
        return animator;
    }
}
