namespace App.AI;

/// <summary>Whoever is near the player looks where he goes in every frame, all others now and then.</summary>
sealed class Attention(Transform person, Transform? player)
{
    /// <summary>Metres.</summary>
    const float NearDistance = 40;

    /// <summary>Frames from one look to the next for those who are far.</summary>
    const int FarFrames = 30;

    int frame, interval = FarFrames;

    /// <summary>Seconds from one look to the next.</summary>
    public float Span => interval * Time.Delta;

    public bool IsDue() => ++frame % interval == 0;

    /// <param name="factor">How many times as often as others he looks from afar.</param>
    public void Measure(int factor)
    {
        if (player.Exists())
            interval = Vector3.Distance(person.Position, player.Position) < NearDistance ? 1 : FarFrames / Math.Clamp(factor, 1, FarFrames);
    }
}
