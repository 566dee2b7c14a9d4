/*
 * Builds the hero and adds the parts that raise dust and throw paint.
 */
using Content.Journeys;
using Content.TownSquare.Paint;
using static Content.Things.Placing;

namespace Content.TownSquare.People;

/// <summary>The hero out for a walk.</summary>
static class SquarePlayer
{
    public static SceneObject Build()
    {
        var person = Visit.Hero(new(0, 0, -11.5f), 0);
        // A single copy, both hung on the hero and driven by Runner.
        var dust = Resources.Load<SceneObject>("Effects/DustTrail")!.Copy();
        person.Children.Add(dust.At(0, 0.1f, -0.1f));
        return person
            .With(new Runner { dust = dust.Find<ParticleSystem>()! })
            .With(new PaintThrower { ball = PaintBall.Build() });
    }
}
