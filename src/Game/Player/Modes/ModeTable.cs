namespace App.Player;

using static CharacterMode;

/// <summary>Which mode may begin from which others. Whatever else a person learns, like a power, gets a line here.</summary>
static class ModeTable
{
    const CharacterMode OnFeet = Default | AdvancedFight | Gun, Loose = Default | Glide | Swim;

    public static CharacterMode From(CharacterMode begins) => begins switch
    {
        AdvancedFight => Default,
        Gun => Default | Glider | Mount,
        Grenade => OnFeet | Fly | Glider | Swim,
        Glide => OnFeet,
        Rope => Loose,
        Fly => Loose,
        _ => throw new ArgumentOutOfRangeException(nameof(begins), begins, "The table has no line for it."),
    };
}
