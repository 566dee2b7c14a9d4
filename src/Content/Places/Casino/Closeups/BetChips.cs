using Content.Places.Casino.Gaming;
using RouletteGame;

namespace Content.Places.Casino.Closeups;

/// <summary>What is put on the fields of a roulette table that one looks at from near.</summary>
static class BetChips
{
    /// <summary>To be seen across the table.</summary>
    const float Size = 1.35f;

    [Template("chipstack")]
    static SceneObject Stack() => new("chipstack") { Transform = { LocalScale = new(Size) }, Components = { new ChipStack() } };

    [Template("bluechip")]
    static SceneObject One() => Chip(0);

    [Template("greenchip")]
    static SceneObject Five() => Chip(1);

    [Template("orangechip")]
    static SceneObject Ten() => Chip(2);

    [Template("redchip")]
    static SceneObject TwentyFive() => Chip(3);

    [Template("blueskychip")]
    static SceneObject Fifty() => Chip(4);

    [Template("pinkchip")]
    static SceneObject Hundred() => Chip(5);

    static SceneObject Chip(int kind) => new(Chips.Looks[kind].Name)
    {
        Components = { new MeshRenderer { mesh = Chips.Disc, material = Chips.Looks[kind].Material } },
    };
}
