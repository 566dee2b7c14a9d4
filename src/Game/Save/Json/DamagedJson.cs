using System.Text.Json.Nodes;

namespace App.Save;

/// <summary>Finds what a reader stumbled over.</summary>
static class DamagedJson
{
    /// <summary>Removes the innermost list entry on the way to the damage, or else the member itself.</summary>
    /// <param name="path">As readers tell it: "$.boxes[3].rarity".</param>
    public static bool TryTakeOut(JsonNode? whole, string? path)
    {
        Action? takeOut = null;
        var isEntry = false;
        foreach (var step in (path ?? "").Split(['.', '['], StringSplitOptions.RemoveEmptyEntries).Skip(1))
        {
            if (whole is JsonArray list && int.TryParse(step.TrimEnd(']'), out var index) && index < list.Count)
            {
                (takeOut, isEntry) = (() => list.RemoveAt(index), true);
                whole = list[index];
            }
            else if (whole is JsonObject members && members.TryGetPropertyValue(step, out var member))
            {
                if (!isEntry)
                    takeOut = () => members.Remove(step);
                whole = member;
            }
            else
            {
                break;
            }
        }
        takeOut?.Invoke();
        return takeOut is not null;
    }
}
