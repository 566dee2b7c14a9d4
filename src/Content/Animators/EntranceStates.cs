using Content.Clips.Fighting;

namespace Content.Animators;

/// <summary>
/// For those who come into the ring. "FightClubEntranceID" chooses a show, from 1 on; -1 holds the guard for a picture. The shows
/// are one fewer than "FightClubEntranceCount".
/// </summary>
static class EntranceStates
{
    public static readonly Dictionary<string, float> Counts = new() { ["FightClubEntranceCount"] = Showing.All.Length + 1 };

    public static StateGroup Group => new(
        [
            new("FightClub.Picture", Blows.Guard),
            .. Showing.All.Select(show =>
                new AnimatedState($"FightClub.{show.Name}", show) { scripts = [static () => new FightEntranceBehavior()] }),
        ],
        [
            new("Grounded", "FightClub.Picture", "FightClubEntranceID = -1", 0),
            new("FightClub.*", "Grounded", "FightClubEntranceID = 0", 0.25f),
            .. Showing.All.Select((show, i) =>
                new AnimatorTransition("Grounded", $"FightClub.{show.Name}", $"FightClubEntranceID = {i + 1}", 0.2f)),
            .. Showing.All.Select(show => new AnimatorTransition($"FightClub.{show.Name}", "Grounded", "end", 0.25f)),
        ]);
}
