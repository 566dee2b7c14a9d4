namespace Content.Places.Club;

/// <summary>Where things are. The door is in the south, the stage in the north. In metres.</summary>
static class ClubPlan
{
    public const float HalfWidth = 13, HalfLength = 12, Height = 6;

    /// <summary>The dance floor; one tile is a metre.</summary>
    public const int FloorWidth = 12, FloorLength = 10;

    public static readonly Vector3 FloorMiddle = new(0, 0, 1);

    /// <summary>The front edge of the stage.</summary>
    public const float StageFront = 8, StageHeight = 0.9f, StageWidth = 13;

    public static readonly Vector3 MirrorBall = FloorMiddle + new Vector3(0, 4.6f, 0);
}
