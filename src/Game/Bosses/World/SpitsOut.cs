using System.Collections;

namespace App.Bosses;

/// <summary>The bottom of a hole. Whoever lies there is thrown back into the street after a moment.</summary>
public sealed class SpitsOut : Component
{
    public float seconds = 1.2f;

    /// <summary>What the fall costs.</summary>
    public float damage = 30;

    /// <summary>Metres a second.</summary>
    public float up = 15, aside = 6;

    readonly List<Health> caught = new(4);
    FallThroughHoleTrigger? mouth;

    protected override void OnCreated() =>
        mouth = FindAbove<GameplayEffect>(includeInactive: true).OrNull()?.FindBelow<FallThroughHoleTrigger>(includeInactive: true);

    protected override void OnTriggerEnter(Contact contact)
    {
        if (!contact.Other.isTrigger && contact.Other.FindAbove<Health>().OrNull() is { Object.Tag: Tags.Player or Tags.Enemy } person
            && caught.AddUnique(person))
            StartRoutine(Hold(person));
    }

    protected override void OnDisabled() => caught.Clear();

    IEnumerator Hold(Health person)
    {
        yield return new WaitSeconds(seconds);
        caught.Remove(person);
        if (!person.Exists() || !person.Object.ActiveInHierarchy)
            yield break;
        var velocity = Vector3.UnitY * up + Transform.Forward * aside;
        // Only the player jumps; others would cling to the ground.
        if (person.Object.Tag == Tags.Player && person.TryFind(out CharacterControl? walker)
            && person.Find<RagdollHelper>().OrNull()?.VeryRagdolled != true)
            walker.Leap(velocity);
        else
            mouth.OrNull()?.ThrowOut(person, velocity);
        person.ApplyDamage(damage, 0, null);
    }
}
