namespace Content.Places.Club;

/// <summary>Something that moves with the music of the club.</summary>
abstract class BeatFollower : Component
{
    protected Beat Beat { get; private set; } = null!;

    protected override void OnFirstFrame() => Beat = World.Find<Beat>()!;
}
