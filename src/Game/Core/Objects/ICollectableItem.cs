namespace App.Core;

/// <summary>A thing the player can receive: a pickup in the world or a catalogue entry.</summary>
public interface ICollectableItem
{
    /// <summary>What the player is told, written when the thing is booked.</summary>
    string CollectResultMessage { get; set; }
}
