namespace Content.Clips.Fighting;

/// <summary>A movement of two people who face each other, made together so that hands find what they hold.</summary>
/// <param name="Level">The level of combat moves that it takes.</param>
/// <param name="Distance">Metres between the two at the start.</param>
/// <param name="Damage">Of each strike.</param>
/// <param name="DropsAt">When (0 to 1) the victim goes limp.</param>
/// <param name="Flight">The speed that he has then, as he sees it; none: that of the movement.</param>
/// <param name="Behind">Metres of room that it takes behind the attacker.</param>
sealed record Duet(int Level, float Distance, AnimationClip Attacker, AnimationClip Victim, float[] Damage, float DropsAt,
    Vector3? Flight = null, float Behind = 0.4f);
