/*
 * Gives tests of people a ground to stand on, a way to fetch a person, and the short name of his
 * state.
 */
namespace Game.Tests.People;

/// <summary>People on flat ground, moved by their animator alone.</summary>
public abstract class PeopleTest : GameTest
{
    /// <summary>
    /// One metre thick with its middle at -0.5, so its top is at height 0.
    /// </summary>
    protected PeopleTest() =>
        World.Place(new SceneObject("Ground") { Components = { new BoxCollider { center = new(0, -0.5f, 0),
            size = new(200, 1, 200) } } });

    protected static Animator Meet(string person)
    {
        var animator = Resources.Load<SceneObject>($"People/{person}")!.Instantiate().Find<Animator>()!;
        animator.SetBool("OnGround", true);
        return animator;
    }

    /// <summary>
    /// During a blend the coming state counts, not the one he leaves.
    /// </summary>
    protected static string State(Animator animator) =>
        (animator.IsInTransition() ? animator.GetNextState() : animator.GetState()).Path.Replace("Base Layer.", "");
}
