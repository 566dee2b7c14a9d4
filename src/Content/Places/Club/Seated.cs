/*
 * Puts a club guest on a seat from the start: Build adds Seated and Glance to a guest, and
 * OnCreated takes the guest's Animator straight into the sitting state.
 */
using Content.Bystanders;

namespace Content.Places.Club;

/// <summary>Sits all evening and looks up when somebody comes by.</summary>
sealed class Seated : Component
{
    static readonly NameHash sitDown = "SitDown", sitting = "Base Layer.RestMachine.Sit";

    public static SceneObject Build(string person) => Crowd.Guest(person).With(new Seated()).With(new Glance());

    protected override void OnCreated()
    {
        var animator = Find<Animator>()!;
        animator.rootMotion = false;
        animator.SetBool("OnGround", true);
        animator.SetBool(sitDown, true);
        // A random start time keeps several sitters from moving in step.
        animator.Play(sitting, time: Chance.Value);
    }
}
