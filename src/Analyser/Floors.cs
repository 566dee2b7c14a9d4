using System;
using System.Linq;

namespace Analyser;

/// <summary>The areas of the game, from the ground up. Each knows its own floor and those below.</summary>
static class Floors
{
    public const string Ground = "Core";
    const string Areas = "/src/Game/";

    static readonly string[][] table =
    [
        [Ground],
        ["Save", "Editions", "Catalogues", "Controls", "Music", "Quality", "Loading", "Ads"],
        ["World", "Player", "Combat", "Vehicles", "Clothing", "Powers"],
        ["Ai", "Traffic", "Bosses"],
        ["Economy", "Quests", "MiniGames"],
        ["Gui", "Screens", "Dancing", "Boot"],
    ];

    /// <summary>Each has one entry a topic, and so it knows them all.</summary>
    static readonly string[] lists = ["SettingsManager", "GameSettings", "PlayerSaveEntity", "VehicleComponents"];

    public static bool ListsEverything(string name) => lists.Contains(name);

    public static bool IsAbove(string area, string other) => FloorOf(area) > FloorOf(other);

    public static bool IsOnTop(string area) => FloorOf(area) == table.Length - 1;

    /// <summary>Null for what is no part of the game's rules.</summary>
    public static string? AreaOf(string file)
    {
        file = file.Replace('\\', '/');
        var start = file.LastIndexOf(Areas, StringComparison.Ordinal) + Areas.Length;
        return start >= Areas.Length && file.IndexOf('/', start) is > 0 and var end ? file.Substring(start, end - start) : null;
    }

    static int FloorOf(string area) => Array.FindIndex(table, floor => floor.Contains(area)) is >= 0 and var floor
        ? floor
        : throw new InvalidOperationException($"The area {area} stands on no floor yet: give it one in the table.");
}
