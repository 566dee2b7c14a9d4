namespace Content.Places.RingHall.Crowd;

/// <summary>One of many who watch.</summary>
/// <param name="Calm">What he does as long as nothing happens.</param>
/// <param name="Wild">And when it does.</param>
sealed record Onlooker(Extra Look, Vector3 At, float Yaw, Gesture Calm, Gesture Wild);
