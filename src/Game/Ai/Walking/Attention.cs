namespace App.AI;

/// <summary>Whoever is near the player looks where he goes in every frame, all others now and then.</summary>
sealed class Attention(Transform person)
{
    /// <summary>Metres.</summary>
    const float NearDistance = 40;

    /// <summary>Frames from one look to the next for those who are far.</summary>
    const int FarFrames = 30;

    /// <summary>Seconds, also where few pictures are to be had.</summary>
    const float LongestSpan = 0.6f;

    Transform? player;
    int frame, interval = FarFrames;
    float waited;

    /// <summary>Seconds from one look to the next.</summary>
    public float Span => MathF.Min(interval * Time.Delta, LongestSpan);

    public bool IsDue()
    {
        waited += Time.Delta;
        if (++frame % interval != 0 && waited < LongestSpan)
            return false;
        waited = 0;
        return true;
    }

    /// <param name="factor">How many times as often as others he looks from afar.</param>
    public void Measure(int factor)
    {
        // Whoever stood in the scene before the player came finds him later.
        if (!player.Exists())
            player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        if (player.Exists())
            interval = Vector3.Distance(person.Position, player.Position) < NearDistance ? 1 : FarFrames / Math.Clamp(factor, 1, FarFrames);
    }
}
