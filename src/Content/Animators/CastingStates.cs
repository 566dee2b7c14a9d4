using Content.Clips;

namespace Content.Animators;

/// <summary>Powers that are woven with both hands.</summary>
static class CastingStates
{
    public static StateGroup Group => new(
        [new("Magic.Magic1", Casting.Weave), new("Magic.Magic2", Casting.Weave)],
        [
            new("Grounded", "Magic.Magic1", "MagicShield = 1", 0.15f), new("Grounded", "Magic.Magic2", "MagicShield = 2", 0.15f),
            new("Magic.*", "Grounded", "MagicShield = 0", 0.2f),
        ]);
}
