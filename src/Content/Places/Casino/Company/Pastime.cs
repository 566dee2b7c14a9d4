using Content.Bystanders;

namespace Content.Places.Casino.Company;

/// <summary>Somebody who stays and does one thing over and over, each at a moment and a pace of their own.</summary>
sealed class Pastime : Component
{
    /// <summary>Parts of the movement that are over already.</summary>
    public float startsAt;

    public float pace = 1;

    protected override void OnFirstFrame()
    {
        var animator = Find<Animator>()!;
        animator.speed = pace;
        animator.Play(Solo.State, time: startsAt);
    }

    /// <param name="seed">Makes neighbours move differently.</param>
    public static SceneObject Give(SceneObject person, AnimatorController movement, int seed)
    {
        var random = new Random(seed);
        // A full house: the simple bodies begin nearer than in the streets and throw no shadows.
        var detail = person.Find<LodGroup>()!;
        detail.size = 0.7f;
        detail.levels[^1].renderers[0].castsShadow = false;
        return person.With(new Animator { rootMotion = false }).Doing(movement)
            .With(new Pastime { startsAt = random.NextSingle(), pace = random.Between(0.85f, 1.12f) })
            .With(new Glance { distance = 3.2f });
    }
}
