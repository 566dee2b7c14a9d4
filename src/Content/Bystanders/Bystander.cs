using Content.Clips;

namespace Content.Bystanders;

/// <summary>Words for the people who are around, whatever the player does.</summary>
static class Bystander
{
    /// <summary>One of the city's people, who can be run over and looks at who comes by.</summary>
    public static SceneObject Person(string name) =>
        Resources.Load<SceneObject>("People/" + name)!.Copy().With(new Tumble()).With(new Glance());

    /// <summary>Walks from one <see cref="RestingPlace"/> to the next.</summary>
    /// <param name="pace">Against the common walk.</param>
    public static SceneObject PasserBy(string name, float pace) =>
        Person(name).WithSteps(new AudioSource { volume = 0.5f, spatialBlend = 1, minDistance = 2, maxDistance = 18 })
            .With(new NavigationAgent { acceleration = 4, angularSpeed = 240 }).With(new PasserBy { walkSpeed = Walking.WalkSpeed, pace = pace });

    /// <param name="voice">Where the steps come from and how loud they are.</param>
    public static SceneObject WithSteps(this SceneObject person, AudioSource voice) => person.With(voice)
        .With(new RandomSoundsScript
        {
            audioSources = [Resources.Load<AudioClip>("Sounds/Steps/Stone")!], randomPitchOffset = 0.12f, playOnEnable = false,
        })
        .With(new StepSounds());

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

    /// <summary>The thing moves along with a part of the body and is placed in the space of that bone.</summary>
    public static SceneObject Holding(this SceneObject person, SceneObject thing, HumanBone bone = HumanBone.RightHand)
    {
        HumanSkeleton.BonesBelow(person)[(int)bone].Children.Add(thing);
        return person;
    }
}
