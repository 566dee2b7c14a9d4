/*
 * Builds a dog's animator: one layer in which Speed blends the gaits, and the bools Attack and
 * IsDead break in from any state. A dog left standing runs through a chain of rests, sniffing,
 * sitting, scratching, sitting again and lying, and then returns to Moving, where the wait starts
 * over. Speed above 0.02 ends any rest early.
 */
using static Content.Dogs.DogFights;
using static Content.Dogs.DogGaits;
using static Content.Dogs.DogRests;

namespace Content.Dogs;

/// <summary>When dogs do what.</summary>
static class DogMoves
{
    /// <summary>Of the animator's speed, under which a dog stands.</summary>
    const string Standing = "Speed < 0.02", Going = "Speed > 0.02";

    public static AnimatorController Build(DogBuild dog) => new(dog.Name)
    {
        floats = ["Speed"], bools = ["Attack", "IsDead"],
        Layers =
        {
            new("Base Layer")
            {
                // Transitions refer to these states by name, and "Rest.*" catches them by prefix:
                // a new rest without it would not be broken off when the dog starts to move.
                // Rest.Beg plays the sitting clip a second time.
                States =
                {
                    new("Moving", new Blend("Speed") { { 0, Stand(dog) }, { dog.Trot, Trot(dog) }, { 1, Gallop(dog) } }),
                    new("Rest.Sniff", Sniff(dog)), new("Rest.Sit", Sit(dog)), new("Rest.Scratch", Scratch(dog)),
                    new("Rest.Beg", Sit(dog)), new("Rest.Lie", Lie(dog)),
                    new("Bite", Bite(dog)) { scripts = [() => new DogAttackBehaviour()] },
                    new("Dead", Die(dog)),
                },
                Transitions =
                {
                    new("*", "Dead", "IsDead", 0.15f), new("Dead", "Moving", "!IsDead", 0.4f),
                    new("*", "Bite", "Attack", 0.05f), new("Bite", "Moving", "end", 0.15f),
                    new("Rest.*", "Moving", Going, 0.25f), new("Moving", "Rest.Sniff", $"after 0.9 & {Standing}", 0.4f),
                    new("Rest.Sniff", "Rest.Sit", "end", 0.5f), new("Rest.Sit", "Rest.Scratch", "end", 0.3f),
                    new("Rest.Scratch", "Rest.Beg", "end", 0.3f), new("Rest.Beg", "Rest.Lie", "end", 0.7f),
                    new("Rest.Lie", "Moving", "end", 0.6f),
                },
            },
        },
    };
}
