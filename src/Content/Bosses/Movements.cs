namespace Content.Bosses;

/// <summary>
/// The states that every boss's animator has: he stands and walks, roars, strikes, and dies. Special attacks join them as states with
/// a gesture before, so that nobody is hit who has not seen it coming.
/// </summary>
static class Movements
{
    /// <summary>A plain blow; its place in the list is its number.</summary>
    /// <param name="HitsAt">Seconds from its beginning.</param>
    public sealed record Blow(AnimationClip Clip, float HitsAt, HitType Hit);

    /// <summary>A gesture, and then what it announces.</summary>
    /// <param name="While">The animator's parameter that is true as long as the attack goes on.</param>
    public sealed record Special(string Name, string While, int Number, AnimationClip Gesture, AnimationClip Movement,
        Func<StateScript> Timing)
    {
        /// <summary>A part of the body that is there only meanwhile.</summary>
        public string Shows { get; init; } = "";
    }

    public static AnimatorController Build(string name, AnimationClip stand, AnimationClip walk, AnimationClip roar, float roarsAt,
        AnimationClip die,
        Blow[] blows, params Special[] specials)
    {
        var layer = new AnimatorLayer("Base Layer")
        {
            States =
            {
                new("Grounded", new Blend("Speed") { { 0, stand }, { 1, walk } }),
                new("Roar", roar) { scripts = [() => new BossRoarBehaviour { roarTime = roarsAt }] },
                new("Dead", die) { scripts = [() => new ShowWhilePlaying { part = "Dying" }] },
            },
            // He roars until that state is left; a cross-fade would find him roaring still.
            Transitions = { new("*", "Dead", "IsDead", 0.25f), new("Grounded", "Roar", "Roar", 0.2f), new("Roar", "Grounded", "end", 0) },
        };
        for (var i = 0; i < blows.Length; i++)
            Add(layer, i, blows[i]);
        foreach (var special in specials)
            Add(layer, special);
        return new(name)
        {
            floats = ["Speed"], ints = ["AnimID"], bools = ["IsDead", "Attack", "Roar", "Magic", "Charge", "MagicCasting", "TailAttack"],
            Layers = { layer },
        };
    }

    static void Add(AnimatorLayer layer, int number, Blow blow)
    {
        layer.States.Add(new($"Blow{number}", blow.Clip)
        {
            scripts =
            [
                () => new BossAttackBehaviour { id = number, attackTime = blow.HitsAt, hitType = blow.Hit },
                () => new ShowWhilePlaying { part = "Warning", seconds = blow.HitsAt },
            ],
        });
        layer.Transitions.Add(new("Grounded", $"Blow{number}", $"Attack & AnimID = {number}", 0.12f));
        layer.Transitions.Add(new($"Blow{number}", "Grounded", "end", 0.25f));
    }

    static void Add(AnimatorLayer layer, Special special)
    {
        layer.States.Add(new($"{special.Name}.Gesture", special.Gesture)
        {
            scripts = [() => new BossMagicCastingBehaviour { Id = special.Number, CastingTime = special.Gesture.Length }],
        });
        layer.States.Add(new(special.Name + ".Doing",
            special.Movement) { scripts = [special.Timing, () => new ShowWhilePlaying { part = special.Shows }] });
        layer.Transitions.Add(new("Grounded", $"{special.Name}.Gesture", $"{special.While} & AnimID = {special.Number}", 0.15f));
        layer.Transitions.Add(new($"{special.Name}.Gesture", special.Name + ".Doing", "end", 0.1f));
        layer.Transitions.Add(new(special.Name + ".Doing", "Grounded", $"!{special.While}", 0.25f));
    }
}
