using Content.People;

namespace Content.Bystanders;

/// <summary>Words for the people who are around, whatever the player does.</summary>
static class Bystander
{
    /// <summary>One of the city's people.</summary>
    public static SceneObject Person(string name) => Resources.Load<SceneObject>("People/" + name)!.Copy().Staying();

    /// <summary>
    /// Stays where he is, but for a step aside, falls when he is run over or struck, and looks at who comes by. While nobody is near he
    /// rests, unseen.
    /// </summary>
    public static SceneObject Staying(this SceneObject person) => person.Seated().With(new GivesWay()).With(new TurnsToListener());

    /// <summary>The same without the step aside.</summary>
    public static SceneObject Seated(this SceneObject person) =>
        // Looked at in every frame: whoever flies would be there before him.
        person.Vulnerable().Flammable(person.Find<AudioSource>()!).Firm().With(new FallsWhenStruck()).With(new Glance())
            .With(new FreezesInPlace()).With(new hideDistance { interval = 0 });

    /// <summary>Is heard from where the person stands.</summary>
    /// <param name="near">Metres up to which it is as loud as can be, and from <paramref name="far"/> on silent.</param>
    public static SceneObject Sounding(this SceneObject person, string clip, float near, float far, float volume = 1, bool endless = false)
    {
        var voice = person.Find<AudioSource>()!;
        (voice.clip, voice.loop, voice.playOnEnable) = (Resources.Load<AudioClip>(clip), endless, endless);
        (voice.minDistance, voice.maxDistance, voice.volume) = (near, far, volume);
        return person;
    }

    /// <summary>Stays in place whoever bumps into it.</summary>
    public static SceneObject Firm(this SceneObject person)
    {
        person.Find<Body>()!.isKinematic = true;
        return person;
    }

    /// <summary>Knows these movements only. They are worked out at once, not when they are first seen.</summary>
    public static SceneObject Doing(this SceneObject person, AnimatorController movements)
    {
        var animator = person.Find<Animator>()!;
        animator.controller = movements;
        animator.Prepare();
        return person;
    }

    /// <summary>Does one thing over and over, at a pace of their own.</summary>
    /// <param name="pastime">A <see cref="Solo"/>.</param>
    public static SceneObject Busy(this SceneObject person, AnimatorController pastime) =>
        person.Doing(pastime).With(new OwnPace());

    /// <summary>
    /// The thing moves along with a part of the body and is placed in the space of that bone. It rests when the person does.
    /// </summary>
    public static SceneObject Holding(this SceneObject person, SceneObject thing, HumanBone bone = HumanBone.RightHand)
    {
        HumanSkeleton.BonesBelow(person)[(int)bone].Children.Add(
            new SceneObject("Held") { Components = { new hideDistance { interval = 0 } }, Children = { thing } });
        return person;
    }
}
